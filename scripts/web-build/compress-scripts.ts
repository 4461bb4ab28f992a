import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

/**
 * Compresses each script at the highest level of Brotli, which is too slow for a server and makes
 * scripts a tenth smaller than usual levels.
 */
export async function compressScripts(folder: string): Promise<void> {
  await Promise.all(
    globSync('_expo/**/*.js', { cwd: folder }).map(async (name) => {
      const script = join(folder, name);
      writeFileSync(`${script}.br`, await promisify(brotliCompress)(readFileSync(script)));
    }),
  );
}
