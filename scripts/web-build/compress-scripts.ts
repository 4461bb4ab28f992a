import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

/**
 * Puts each script of a web build beside itself as Brotli makes it at its best: a tenth smaller than
 * what a server has the time for.
 */
export async function compressScripts(folder: string): Promise<void> {
  await Promise.all(
    globSync('_expo/**/*.js', { cwd: folder }).map(async (name) => {
      const script = join(folder, name);
      writeFileSync(`${script}.br`, await promisify(brotliCompress)(readFileSync(script)));
    }),
  );
}
