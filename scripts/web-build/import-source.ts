import { build, type Plugin } from 'esbuild';
import { withoutUnused } from '../editor-page.ts';

/** Runs a module of the application during the build, and returns its exports. */
export async function importSource(path: string): Promise<Record<string, unknown>> {
  const { outputFiles } = await build({
    entryPoints: [path],
    bundle: true,
    format: 'esm',
    plugins: [withoutStrangers, withoutUnused],
    write: false,
  });
  const code = encodeURIComponent(outputFiles[0]?.text ?? '');
  return import(`data:text/javascript,${code}`);
}

/** Leaves out external packages that our packages import and the page doesn't use. */
export const withoutStrangers: Plugin = {
  name: 'without-strangers',
  setup({ onResolve }) {
    onResolve({ filter: /^[^./]|\.(png|wasm)$/ }, ({ path }) =>
      path.startsWith('@korvane/') ? undefined : { path, external: true, sideEffects: false },
    );
  },
};
