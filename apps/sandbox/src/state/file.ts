import {
  closeSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import type { Clock } from '../clock.ts';
import { readSaved } from './migrations.ts';
import type { State } from './state.ts';

interface StateFile {
  /** Undefined if there is nothing usable; what was there is kept under another name. */
  read(): State | undefined;
  write(state: State): void;
}

export function stateFile(path: string, clock: Clock): StateFile {
  /** The file as this process left it: a second sandbox may use the same folder. */
  let known: string | undefined;

  function setAside(reason: string) {
    const kept = path.replace(
      /\.json$/,
      `.${clock.now().toISOString().replace(/[:.]/g, '-')}.json`,
    );
    renameSync(path, kept);
    console.warn(`The saved data ${reason}; it was kept as ${kept}.`);
  }

  return {
    read() {
      const found = fingerprint(path);
      if (!found) {
        return undefined;
      }
      const saved = readSaved(readFileSync(path, 'utf8'));
      if (typeof saved === 'string') {
        setAside(saved);
        return undefined;
      }
      known = found;
      return saved;
    },
    write(state) {
      const found = fingerprint(path);
      if (found && found !== known) {
        setAside('was changed by another process');
      }
      mkdirSync(dirname(path), { recursive: true });
      replaceFile(path, JSON.stringify(state));
      known = fingerprint(path);
    },
  };
}

/** A crash at any moment leaves either the old content or the new one. */
function replaceFile(path: string, text: string) {
  const temporary = `${path}.${process.pid}.tmp`;
  const file = openSync(temporary, 'w', 0o600);
  try {
    writeFileSync(file, text);
    fsyncSync(file);
  } finally {
    closeSync(file);
  }
  renameSync(temporary, path);
}

function fingerprint(path: string): string | undefined {
  const found = statSync(path, { throwIfNoEntry: false });
  return found && `${found.ino} ${found.mtimeMs} ${found.size}`;
}
