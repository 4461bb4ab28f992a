import { join } from 'node:path';
import type { Clock } from '../clock.ts';
import { stateFile } from './file.ts';
import type { State } from './state.ts';

/** Changes within this time are written together. */
const WRITE_DELAY_MS = 100;

export interface Store {
  /** For reading; whoever writes goes through `change`, or it is never saved. */
  readonly state: State;
  change<Result>(edit: (state: State) => Result): Result;
  /** Saves what isn't saved yet. */
  close(): void;
  reset(): void;
}

interface StoreOptions {
  clock: Clock;
  /** Without a folder everything stays in memory. */
  folder: string | undefined;
  seed: () => State;
}

export function openStore({ clock, folder, seed }: StoreOptions): Store {
  const file = folder === undefined ? undefined : stateFile(join(folder, 'state.json'), clock);
  const saved = file?.read();
  let state = saved ?? seed();
  let changed = !saved;
  let timer: NodeJS.Timeout | undefined;

  function save() {
    clearTimeout(timer);
    timer = undefined;
    if (!file || !changed) {
      return;
    }
    try {
      file.write(state);
      changed = false;
    } catch (error) {
      const reason = error instanceof Error ? error.message : error;
      console.error(`Saving failed and is tried again with the next change: ${reason}`);
    }
  }

  function saveSoon() {
    changed = true;
    timer ??= setTimeout(save, WRITE_DELAY_MS);
  }

  return {
    get state() {
      return state;
    },
    change(edit) {
      const result = edit(state);
      saveSoon();
      return result;
    },
    close: save,
    reset() {
      state = seed();
      saveSoon();
    },
  };
}
