import { existsSync } from 'node:fs';
import { resolve, sep } from 'node:path';
import { Complaint } from './complaint.ts';
import { root } from './settings.ts';

/** The folders and files a person wants checked; without any, everything. */
export class Selection {
  readonly paths: string[];

  constructor(names: string[]) {
    // npm runs its scripts in the root folder but remembers where it was called.
    const base = process.env.INIT_CWD ?? process.cwd();
    this.paths = names.map((name) => resolve(base, name));
    const missing = this.paths.find((path) => !existsSync(path));
    if (missing) throw new Complaint(`There is no ${missing}.`);
  }

  get isEverything(): boolean {
    return this.paths.length === 0;
  }

  /** Whether a file or folder of the tree lies in what was chosen. */
  covers(name: string): boolean {
    const path = resolve(root, name);
    return this.isEverything || this.paths.some((chosen) => isWithin(path, chosen));
  }

  /** Whether anything chosen lies in this folder of the tree. */
  reachesInto(folder: string): boolean {
    const path = resolve(root, folder);
    return this.covers(path) || this.paths.some((chosen) => isWithin(chosen, path));
  }
}

function isWithin(path: string, folder: string): boolean {
  return path === folder || path.startsWith(folder + sep);
}
