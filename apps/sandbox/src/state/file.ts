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
import { applyChanges, findChanges, joinTexts, type Texts, textsOf } from './changes.ts';
import type { State } from './state.ts';

/** What a text says, and whether an older version has written it; or why it says nothing. */
export type Reading = { isOlder: boolean; state: State } | string;

export interface StateFile {
  /** Undefined if there is nothing usable; what was there is kept under another name. */
  read(): State | undefined;
  /** When it returns, the state outlives this process. */
  write(state: State): void;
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
  /** What the file says, once this process has written it as a whole. */
  let texts: Texts | undefined;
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
      texts = undefined;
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
    write(state) {
      const found = fingerprint(path);
      if (found && found !== known) {
        setAside('was changed by another process');
        texts = undefined;
      } else if (found && isOlder) {
        // By the time of the file itself: trying again makes no second copy.
        const kept = nameCopy(statSync(path).mtime);
        copyFileSync(path, kept);
        console.warn(`The saved data comes from an older version; it was kept as ${kept}.`);
      }
      isOlder = false;
      const next = textsOf(state);
      const change = texts && found && `${JSON.stringify(findChanges(texts, next))}\n`;
      // Until this has succeeded, nobody knows how the file ends.
      texts = undefined;
      try {
        if (change && change.length < room) {
          // The system has it now: only a loss of power could still take it.
          appendFileSync(path, change);
          room -= change.length;
        } else {
          const whole = `${joinTexts(next)}\n`;
          mkdirSync(dirname(path), { recursive: true });
          replaceFile(path, whole);
          room = whole.length;
        }
        texts = next;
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
    const texts = textsOf(JSON.parse(whole));
    for (const change of changes) {
      applyChanges(texts, JSON.parse(change));
    }
    return joinTexts(texts);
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
