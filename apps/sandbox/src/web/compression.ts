import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FoundFile } from './find-file.ts';

/** Higher levels would delay the first request after a build by seconds. */
const BROTLI_LEVEL = 5;
const WORTHWHILE_BYTES = 1024;
const COMPRESSIBLE = /^text\/|json|xml|wasm|font\/(ttf|otf)/;

const encoders = {
  br: (content: Buffer) =>
    promisify(brotliCompress)(content, {
      params: { [constants.BROTLI_PARAM_QUALITY]: BROTLI_LEVEL },
    }),
  gzip: promisify<Buffer, Buffer>(gzip),
};

export type Encoding = keyof typeof encoders;

export function chooseEncoding(accepted: string, type: string, size: number) {
  if (size < WORTHWHILE_BYTES || !COMPRESSIBLE.test(type)) {
    return undefined;
  }
  return (['br', 'gzip'] as const).find((name) => new RegExp(`\\b${name}\\b`).test(accepted));
}

/** Compresses each file once, unless the build has done it, and again after a new build. */
export function createCompressor() {
  const kept = new Map<string, { changed: number; content: Promise<Buffer> }>();
  return ({ changed, path }: FoundFile, content: Buffer, encoding: Encoding): Promise<Buffer> => {
    const key = `${encoding} ${path}`;
    const known = kept.get(key);
    if (known?.changed === changed) {
      return known.content;
    }
    const compressed = readFile(`${path}.${encoding}`).catch(() => encoders[encoding](content));
    kept.set(key, { changed, content: compressed });
    return compressed;
  };
}
