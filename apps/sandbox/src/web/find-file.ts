import { realpath, stat } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { contentTypes } from './content-types.ts';

export interface FoundFile {
  changed: number;
  path: string;
}

/** Finds the file of an address, or the application's page for links within it. */
export async function findFile(folder: string, address: string): Promise<FoundFile | undefined> {
  const path = decode(address);
  const file = path && (await findInside(folder, path));
  if (file || path === undefined || isNameOfFile(path)) {
    return file || undefined;
  }
  return findInside(folder, 'index.html');
}

/** Links can end like files, for instance with the user name `node.js`. */
function isNameOfFile(path: string): boolean {
  return extname(path) in contentTypes && !path.startsWith('/u/');
}

function decode(address: string): string | undefined {
  try {
    return decodeURIComponent(address);
  } catch {
    return undefined;
  }
}

/** Compares real paths, so that `..` and symbolic links can't leave the folder. */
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
