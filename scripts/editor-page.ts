import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin } from 'esbuild';
import { root } from './settings.ts';

const FOLDER = join(root, 'apps/mobile/src/components/editor');
/** Not in the repository; `page-code.d.ts` beside it declares its exports. */
const OUTPUT = join(FOLDER, 'page-code.js');

/** The oldest web views on the phones that the application supports. */
const TARGET = ['chrome100', 'firefox102', 'safari15.4'];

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
    target: TARGET,
    write: false,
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
