import type { Lists, StateFile } from './file.ts';
import type { State } from './state.ts';

export interface Store {
  /** Only for reading. Changes must be made in `change`, or they aren't stored. */
  readonly state: State;
  /**
   * After it returns, the change is stored, so it can be confirmed. All edits are found. Frequent
   * ones can name their lists, so that only these are searched.
   */
  change<Result>(edit: (state: State) => Result, lists?: Lists): Result;
  /**
   * For changes that reading causes, such as the time of the last request. If they can't be stored,
   * they are stored with the next change, so that reading also works on a full disk.
   */
  note(edit: (state: State) => unknown, lists?: Lists): void;
  /** Caches the result of a function until the state changes. */
  derive<Result>(find: (state: State) => Result): Result;
  reset(): void;
}

/** Without a file, the state is only kept in memory. */
export function openStore(seed: () => State, file?: StateFile): Store {
  let state = file?.read() ?? seed();
  const derived = new Map<unknown, unknown>();

  function save(lists?: Lists) {
    derived.clear();
    try {
      file?.write(state, lists);
    } catch (error) {
      // The client will repeat the failed request, so the change is undone.
      state = file?.read() ?? seed();
      throw new Error('Saving failed, so nothing was changed.', { cause: error });
    }
  }

  return {
    get state() {
      return state;
    },
    change(edit, lists) {
      const result = edit(state);
      save(lists);
      return result;
    },
    note(edit, lists) {
      edit(state);
      derived.clear();
      try {
        file?.write(state, lists);
      } catch (error) {
        console.warn('A change could not be saved yet. It will be saved with the next one:', error);
      }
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
