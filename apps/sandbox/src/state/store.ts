import { join } from 'node:path';
import type { Clock } from '../clock.ts';
import { stateFile } from './file.ts';
import type { State } from './state.ts';

export interface Store {
  /** For reading; whoever writes goes through `change`, or it is never saved. */
  readonly state: State;
  /** When it returns, the change is saved, so that whatever is answered afterwards holds. */
  change<Result>(edit: (state: State) => Result): Result;
  /** What a function finds in the state: worked out once, and anew only after a change. */
  derive<Result>(find: (state: State) => Result): Result;
  reset(): void;
}

interface StoreOptions {
  clock: Clock;
  /** Without a folder everything stays in memory. */
  folder: string | undefined;
  seed: () => State;
}

export function openStore({ clock, folder, seed }: StoreOptions): Store {
  const file =
    folder === undefined ? undefined : stateFile(join(folder, 'state.json'), clock, seed);
  let state = file?.read() ?? seed();
  const derived = new Map<unknown, unknown>();

  function save() {
    derived.clear();
    try {
      file?.write(state);
    } catch (error) {
      // Whoever reads that it failed will try again, and must not find it done.
      state = file?.read() ?? seed();
      throw new Error('Saving failed, so nothing was changed.', { cause: error });
    }
  }

  return {
    get state() {
      return state;
    },
    change(edit) {
      const result = edit(state);
      save();
      return result;
    },
    derive<Result>(find: (state: State) => Result) {
      if (!derived.has(find)) {
        derived.set(find, find(state));
      }
      return derived.get(find) as Result;
    },
    reset() {
      state = seed();
      save();
    },
  };
}
