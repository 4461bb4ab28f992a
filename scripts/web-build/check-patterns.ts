import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { transform } from 'esbuild';
import { OLD_BROWSERS } from '../editor-page.ts';

/**
 * Fails if an old browser can't read a regular expression of a script, because it would run nothing of
 * that script. Babel replaces other new syntax, also in packages.
 */
export async function checkPatterns(folder: string): Promise<void> {
  const scripts = globSync('_expo/**/*.js', { cwd: folder });
  await Promise.all(
    scripts.map((name) =>
      transform(readFileSync(join(folder, name)), {
        ...OLD_BROWSERS,
        logLevel: 'error',
        sourcefile: name,
      }),
    ),
  );
}
