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

/**
 * The state in a text, and whether an older version has written it; or why the text can't be used.
 */
export type StateReading = { isOlder: boolean; state: State } | string;

export interface StateFile {
  /** Undefined if there is no usable file. An unusable one is renamed and kept. */
  read(): State | undefined;
  /**
   * After it returns, the state survives the end of the process. Only the given lists are searched
   * for changes.
   */
  write(state: State, lists?: Lists): void;
}

/** The first line of the file contains the whole state, and each further line a change. */
export function stateFile(
  path: string,
  clock: Clock,
  readSaved: (text: string) => StateReading,
): StateFile {
  /** The version of the file that this process has written, to notice changes by others. */
  let known: string | undefined;
  /** Whether an older version has written the file. It couldn't read the new format. */
  let isOlder = false;
  /** A copy of the stored state, after this process has written it completely. */
  let copy: Fields | undefined;
  /** The size of the changes after which the file is written completely again. */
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
        // Named after the time of the file, so that another attempt creates no second copy.
        const kept = nameCopy(statSync(path).mtime);
        copyFileSync(path, kept);
        console.warn(`The saved data comes from an older version; it was kept as ${kept}.`);
      }
      isOlder = false;
      const written = found && copy;
      // The contents of the file are unknown until it was written.
      copy = undefined;
      try {
        const change = written && findChange(written, { ...state }, lists);
        const line = change ? `${JSON.stringify([change])}\n` : '';
        if (written && line.length < room) {
          // The operating system has the data now. Only a power failure could lose them.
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

/**
 * The text of the whole state with all changes. An incomplete last line is ignored, because its
 * change was never confirmed.
 */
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
    // The file is damaged or was reformatted by hand.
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
    // Removes the incomplete file, for instance when the disk is full.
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
