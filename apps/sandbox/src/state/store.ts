import type { Lists, StateFile } from './file.ts';
import type { State } from './state.ts';

export interface Store {
  /** For reading; whoever writes goes through `change`, or it is never saved. */
  readonly state: State;
  /**
   * When it returns, the change is saved, so that whatever is answered afterwards holds. All that was
   * edited is found. An edit that is made often can name its lists: then only these are searched.
   */
  change<Result>(edit: (state: State) => Result, lists?: Lists): Result;
  /**
   * For what is only noted while somebody reads, like that he was here. If it can't be saved now, it
   * waits for the next change: a full disk is no reason to answer nothing.
   */
  note(edit: (state: State) => unknown, lists?: Lists): void;
  /** What a function finds in the state: worked out once, and anew only after a change. */
  derive<Result>(find: (state: State) => Result): Result;
  reset(): void;
}

/** Without a file everything stays in memory. */
export function openStore(seed: () => State, file?: StateFile): Store {
  let state = file?.read() ?? seed();
  const derived = new Map<unknown, unknown>();

  function save(lists?: Lists) {
    derived.clear();
    try {
      file?.write(state, lists);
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
        console.warn('Something was noted, but could not be saved yet:', error);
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
