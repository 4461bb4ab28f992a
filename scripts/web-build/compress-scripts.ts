import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const ENCODERS = {
  br: promisify(brotliCompress),
  // For servers without Brotli, such as nginx without a further module.
  gz: (content: Buffer) => promisify(gzip)(content, { level: constants.Z_BEST_COMPRESSION }),
};

/**
 * Compresses each script at the highest levels, which are too slow for a server and make scripts
 * smaller than usual levels: a tenth with Brotli.
 */
export async function compressScripts(folder: string): Promise<void> {
  const scripts = globSync('_expo/**/*.js', { cwd: folder }).map((name) => join(folder, name));
  await Promise.all(
    scripts.flatMap((script) =>
      Object.entries(ENCODERS).map(async ([ending, encode]) =>
        writeFileSync(`${script}.${ending}`, await encode(readFileSync(script))),
      ),
    ),
  );
}
