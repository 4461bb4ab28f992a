import {
  appendFileSync,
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
import { applyChanges, findChanges, joinTexts, type Texts, textsOf } from './changes.ts';
import { readSaved } from './migrations.ts';
import type { State } from './state.ts';

interface StateFile {
  /** Undefined if there is nothing usable; what was there is kept under another name. */
  read(): State | undefined;
  /** When it returns, the state outlives this process. */
  write(state: State): void;
}

/** The first line is a whole state, each further one a change of it. */
export function stateFile(path: string, clock: Clock, seed: () => State): StateFile {
  /** The file as this process left it: a second sandbox may use the same folder. */
  let known: string | undefined;
  /** What the file says, once this process has written it as a whole. */
  let texts: Texts | undefined;
  /** How much may be added before writing it as a whole again is less than reading all that. */
  let room = 0;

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
      texts = undefined;
      known = fingerprint(path);
      if (!known) {
        return undefined;
      }
      const saved = readSaved(replay(readFileSync(path, 'utf8')), seed);
      if (typeof saved === 'string') {
        setAside(saved);
        return undefined;
      }
      return saved;
    },
    write(state) {
      const found = fingerprint(path);
      if (found && found !== known) {
        setAside('was changed by another process');
        texts = undefined;
      }
      const next = textsOf(state);
      const change = texts && found && `${JSON.stringify(findChanges(texts, next))}\n`;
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
      known = fingerprint(path);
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
  } finally {
    closeSync(file);
  }
  renameSync(temporary, path);
}

function fingerprint(path: string): string | undefined {
  const found = statSync(path, { throwIfNoEntry: false });
  return found && `${found.ino} ${found.mtimeMs} ${found.size}`;
}
