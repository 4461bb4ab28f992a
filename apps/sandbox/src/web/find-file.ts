import { realpath, stat } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { contentTypes } from './content-types.ts';

export interface FoundFile {
  changed: number;
  path: string;
}

/** The file for an address; the application's page if the address is a link within it. */
export async function findFile(folder: string, address: string): Promise<FoundFile | undefined> {
  const path = decode(address);
  const file = path && (await findInside(folder, path));
  if (file || path === undefined || extname(path) in contentTypes) {
    return file || undefined;
  }
  return findInside(folder, 'index.html');
}

function decode(address: string): string | undefined {
  try {
    return decodeURIComponent(address);
  } catch {
    return undefined;
  }
}

/** Compares real paths, so that neither dots nor links lead out of the folder. */
async function findInside(folder: string, path: string): Promise<FoundFile | undefined> {
  try {
    const [root, file] = await Promise.all([realpath(folder), realpath(join(folder, path))]);
    const found = await stat(file);
    const inside = file.startsWith(root + sep);
    return inside && found.isFile() ? { changed: found.mtimeMs, path: file } : undefined;
  } catch {
    return undefined;
  }
}
