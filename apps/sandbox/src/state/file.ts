import {
  appendFileSync,
  closeSync,
  copyFileSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname } from 'node:path';
import type { Clock } from '../clock.ts';
import { applyChange, copyFields, type Fields, findChange } from './changes.ts';
import type { State } from './state.ts';
import { replayTextChanges } from './version-3.ts';

export type Lists = readonly (keyof State)[];

/** What a text says, and whether an older version has written it; or why it says nothing. */
export type Reading = { isOlder: boolean; state: State } | string;

export interface StateFile {
  /** Undefined if there is nothing usable; what was there is kept under another name. */
  read(): State | undefined;
  /** When it returns, the state outlives this process. Only the named lists are searched for changes. */
  write(state: State, lists?: Lists): void;
}

/** The first line is a whole state, each further one a change of it. */
export function stateFile(
  path: string,
  clock: Clock,
  readSaved: (text: string) => Reading,
): StateFile {
  /** The file as this process left it: somebody may have edited it since, or brought another. */
  let known: string | undefined;
  /** An older version has written it, which can't read what this one writes. */
  let isOlder = false;
  /** A copy of what the file says, once this process has written it as a whole. */
  let copy: Fields | undefined;
  /** How much may be added before writing it as a whole again is less than reading all that. */
  let room = 0;

  function setAside(reason: string) {
    const kept = nameCopy(clock.now());
    renameSync(path, kept);
    console.warn(`The saved data ${reason}; it was kept as ${kept}.`);
  }

  function nameCopy(time: Date) {
    return path.replace(/\.json$/, `.${time.toISOString().replace(/[:.]/g, '-')}.json`);
  }

  return {
    read() {
      copy = undefined;
      known = fingerprint(path);
      if (!known) {
        return undefined;
      }
      const saved = readSaved(replay(readFileSync(path, 'utf8')));
      if (typeof saved === 'string') {
        setAside(saved);
        return undefined;
      }
      isOlder = saved.isOlder;
      return saved.state;
    },
    write(state, lists) {
      const found = fingerprint(path);
      if (found && found !== known) {
        setAside('was changed by another process');
        copy = undefined;
      } else if (found && isOlder) {
        // By the time of the file itself: trying again makes no second copy.
        const kept = nameCopy(statSync(path).mtime);
        copyFileSync(path, kept);
        console.warn(`The saved data comes from an older version; it was kept as ${kept}.`);
      }
      isOlder = false;
      const written = found && copy;
      // Until this has succeeded, nobody knows what the file says.
      copy = undefined;
      try {
        const change = written && findChange(written, { ...state }, lists);
        const line = change ? `${JSON.stringify([change])}\n` : '';
        if (written && line.length < room) {
          // The system has it now: only a loss of power could still take it.
          appendFileSync(path, line);
          room -= line.length;
          copy = written;
        } else {
          const whole = `${JSON.stringify(state)}\n`;
          mkdirSync(dirname(path), { recursive: true });
          replaceFile(path, whole);
          room = whole.length;
          copy = copyFields(state);
        }
      } finally {
        known = fingerprint(path);
      }
    },
  };
}

/** The text of the whole state. A last line without an end was never confirmed to anybody. */
function replay(text: string): string {
  const [whole = '', ...lines] = text.split('\n');
  const changes = lines.slice(0, -1);
  try {
    if (changes[0]?.startsWith('{')) {
      return replayTextChanges(whole, changes);
    }
    const replayed = changes.reduce(
      (state, line) => applyChange(state, JSON.parse(line)[0]),
      JSON.parse(whole),
    );
    return JSON.stringify(replayed);
  } catch {
    // Damaged, or laid out by somebody who edited it.
    return text;
  }
}

/** A crash at any moment leaves either the old content or the new one. */
function replaceFile(path: string, text: string) {
  const temporary = `${path}.${process.pid}.tmp`;
  const file = openSync(temporary, 'w', 0o600);
  try {
    writeFileSync(file, text);
    fsyncSync(file);
  } catch (error) {
    // On a full disk, the part that was written would be in everybody's way.
    rmSync(temporary, { force: true });
    throw error;
  } finally {
    closeSync(file);
  }
  renameSync(temporary, path);
}

function fingerprint(path: string): string | undefined {
  const found = statSync(path, { throwIfNoEntry: false });
  return found && `${found.ino} ${found.mtimeMs} ${found.size}`;
}
