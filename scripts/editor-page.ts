import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Plugin } from 'esbuild';
import { root } from './settings.ts';

const FOLDER = join(root, 'apps/mobile/src/components/editor');
/** Git doesn't keep it; `page-code.d.ts` beside it tells what it holds. */
const OUTPUT = join(FOLDER, 'page-code.js');

/** Web views as old as the oldest phones that the application runs on. */
const TARGET = ['chrome100', 'firefox102', 'safari15.4'];

/**
 * The page in which people write runs in a web view, far from the application's own bundle. So its
 * sources become one text, which the application then carries.
 */
export async function provideEditorPage(): Promise<void> {
  const { outputFiles } = await build({
    entryPoints: [join(FOLDER, 'page/index.ts')],
    bundle: true,
    format: 'iife',
    globalName: 'editorPage',
    legalComments: 'none',
    minify: true,
    plugins: [withoutUnused],
    target: TARGET,
    write: false,
  });
  const code = `export const PAGE_CODE = ${JSON.stringify(outputFiles[0]?.text)};\n`;
  if (existsSync(OUTPUT) && readFileSync(OUTPUT, 'utf8') === code) return;
  // Somebody else may be reading it.
  const draft = `${OUTPUT}.${process.pid}`;
  writeFileSync(draft, code);
  renameSync(draft, OUTPUT);
}

/** Our packages are imported as a whole; of what a page doesn't use, nothing has to run. */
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
