import { existsSync, statSync } from 'node:fs';
import { resolve, sep } from 'node:path';
import { root } from './settings.ts';
import { UserError } from './user-error.ts';

/** The folders and files that `npm test` was given; without any, everything is checked. */
export class Selection {
  readonly paths: string[];

  constructor(names: string[]) {
    // npm runs its scripts in the root folder but remembers where it was called.
    const base = process.env.INIT_CWD ?? process.cwd();
    this.paths = names.map((name) => resolve(base, name));
    const missing = this.paths.find((path) => !existsSync(path));
    if (missing) throw new UserError(`There is no ${missing}.`);
  }

  get isEverything(): boolean {
    return this.paths.length === 0;
  }

  get isOneFile(): boolean {
    return this.paths.length === 1 && this.paths.every((path) => statSync(path).isFile());
  }

  /** Whether a file or folder is part of the selection. */
  covers(name: string): boolean {
    const path = resolve(root, name);
    return this.isEverything || this.paths.some((chosen) => isWithin(path, chosen));
  }

  /** Whether the selection contains anything in this folder. */
  reachesInto(folder: string): boolean {
    const path = resolve(root, folder);
    return this.covers(path) || this.paths.some((chosen) => isWithin(chosen, path));
  }
}

function isWithin(path: string, folder: string): boolean {
  return path === folder || path.startsWith(folder + sep);
}
