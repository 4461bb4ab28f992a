import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin, type TransformOptions } from 'esbuild';
import { root } from './settings.ts';

const FOLDER = join(root, 'apps/mobile/src/components/editor');
/** Not in the repository; `page-code.d.ts` beside it declares its exports. */
const OUTPUT = join(FOLDER, 'page-code.js');

/**
 * The oldest browsers, and web views on phones, that the application supports. If one of them can't read
 * a regular expression, the build fails: esbuild would only put off the error until the script runs.
 */
export const OLD_BROWSERS = {
  target: ['chrome98', 'firefox104', 'safari15.4'],
  logOverride: { 'unsupported-regexp': 'error' },
  // They know `\p{…}`, although esbuild says that no browser does.
  supported: { 'regexp-unicode-property-escapes': true },
} satisfies TransformOptions;

/**
 * Bundles the page of the text editor. It runs in a web view, which can't load the application's
 * modules, so the application contains it as a string.
 */
export async function provideEditorPage(): Promise<void> {
  const { outputFiles } = await build({
    entryPoints: [join(FOLDER, 'page/index.ts')],
    bundle: true,
    format: 'iife',
    legalComments: 'none',
    minify: true,
    plugins: [withoutUnused],
    write: false,
    ...OLD_BROWSERS,
  });
  const code = `export const PAGE_CODE = ${JSON.stringify(outputFiles[0]?.text)};\n`;
  if (existsSync(OUTPUT) && readFileSync(OUTPUT, 'utf8') === code) return;
  // Another process may be reading the file, so it is replaced as a whole.
  const draft = `${OUTPUT}.${process.pid}`;
  writeFileSync(draft, code);
  renameSync(draft, OUTPUT);
}

/** Leaves out what a page imports from our packages and doesn't use. */
export const withoutUnused: Plugin = {
  name: 'without-unused',
  setup({ onResolve, resolve }) {
    onResolve({ filter: /^(@korvane\/|\.)/ }, async ({ path, pluginData, ...place }) => {
      const isOurs = place.importer !== '' && !place.importer.includes('node_modules');
      if (!isOurs || pluginData === withoutUnused) return undefined;
      const found = await resolve(path, { ...place, pluginData: withoutUnused });
      return { ...found, sideEffects: false };
    });
  },
};
