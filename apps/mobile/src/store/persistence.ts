import { IS_WEB, keyValueStorage, otherWindows } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { mapValues, omit, pickBy } from 'es-toolkit/object';
import { isEqual, isPlainObject } from 'es-toolkit/predicate';
import type { RootState } from './';
import { noteStorageFailure } from './helpers-slice';
import { joinChanges } from './join-changes';
import { MIGRATION_VERSION, migrate, type StoredState } from './migrations';
import { STORED_SLICES, type StoredSlice, withoutDamage } from './stored-fields';

const ENTRY = 'persist:root';
/** Under which windows tell each other what has changed. */
const CHANGE = 'korvane.change';
const RESTORE_TIMEOUT_MS = 10_000;
const VERSION = JSON.stringify({ version: MIGRATION_VERSION, rehydrated: true });

export interface Persistor {
  /** Ends when the state of the last run is back, or takes too long to read. */
  restored: Promise<void>;
  /** Stores at once what has changed. */
  save: () => Promise<void>;
  /** Later changes aren't stored. */
  stop: () => void;
}

/** Replaces the fields that are given, slice by slice. */
const restore = createAction<StoredState>('store/restore');

export const withRestore =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !restore.match(action)) return reducer(state, action);
    const slices = mapValues(action.payload, (fields, name) => ({
      ...state[name as StoredSlice],
      ...fields,
    }));
    return { ...state, ...slices };
  };

/**
 * Keeps the chosen slices on the device. The stored entry is only overwritten after its contents were
 * taken into the store, so a device that is slow to read, or fails to, loses nothing; nor does a
 * browser with several windows that write.
 */
export const startPersistence = (store: Store<RootState>): Persistor => {
  const serialize = createSerializer();
  const read = () => serialize(store.getState());
  /** What the other windows know of this one. */
  let told = '';
  let saved = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();
  let stop = () => {};

  const reportFailure = (error: unknown) => {
    Logger.error(error);
    store.dispatch(noteStorageFailure());
  };

  const tellChanges = () => {
    const newest = read();
    if (IS_WEB && newest !== told) {
      otherWindows.tell(CHANGE, JSON.stringify([told, newest])).catch(Logger.error);
    }
    told = newest;
  };

  const takeOver = async () => {
    const stored = parse(await keyValueStorage.getItem(ENTRY));
    if (stored) store.dispatch(restore(withoutDamage(migrate(stored))));
    return true;
  };
  /** Whether the stored entry was read, however late, and may be overwritten. */
  const isTakenOver = takeOver().catch((error) => {
    reportFailure(error);
    return false;
  });

  const save = () => {
    clearTimeout(timer);
    timer = undefined;
    if (read() === saved) return writing;
    saved = read();
    writing = isTakenOver
      .then((isAllowed) => {
        if (!isAllowed) return;
        tellChanges();
        return keyValueStorage.setItem(ENTRY, told);
      })
      .catch(reportFailure);
    return writing;
  };

  const restored = Promise.race([isTakenOver, sleep(RESTORE_TIMEOUT_MS)]).then(() => {
    told = read();
    stop = store.subscribe(() => {
      timer ??= setTimeout(save);
    });
    void save();
  });

  /** Takes over what another window has changed since `before`. */
  const follow = async (before: string, after: string) => {
    await restored;
    tellChanges();
    store.dispatch(restore(findChanges(parse(before), parse(told), parse(after))));
    told = read();
  };
  otherWindows.listen(CHANGE, (change) => {
    const [before, after] = JSON.parse(change);
    follow(before, after).catch(Logger.error);
  });
  const catchUp = async () => {
    const stored = await keyValueStorage.getItem(ENTRY);
    if (stored) await follow(told, stored);
  };
  otherWindows.listenToReturn(() => void catchUp().catch(Logger.error));

  return { restored, save, stop: () => stop() };
};

/** Gives a function that turns the stored slices into text, and only works on those that have changed. */
const createSerializer = () => {
  let known: Partial<RootState> = {};
  const texts: Record<string, string> = {};
  let whole = '';
  return (state: RootState) => {
    const changed = STORED_SLICES.filter((name) => state[name] !== known[name]);
    if (changed.length === 0) return whole;
    known = state;
    for (const name of changed) {
      // The token is kept apart, in the vault.
      texts[name] = JSON.stringify(name === 'auth' ? omit(state.auth, ['token']) : state[name]);
    }
    whole = JSON.stringify({ ...texts, _persist: VERSION });
    return whole;
  };
};

/** The fields that another window's change makes different here. */
const findChanges = (before?: StoredState, ours?: StoredState, theirs?: StoredState) => {
  const joined = withoutDamage(joinChanges(before, ours, theirs) as StoredState);
  return mapValues(joined, (slice, name) =>
    pickBy(slice ?? {}, (value, field) => !isEqual(value, ours?.[name]?.[field])),
  );
};

/** Slice by slice, so that a damaged one takes no other with it. */
function parse(text: string | null | undefined): StoredState | undefined {
  const slices = text && parseRecord(text);
  if (!slices) return undefined;
  const parsed = Object.entries(slices).map(([name, slice]) => [name, parseRecord(String(slice))]);
  return Object.fromEntries(parsed.filter(([, slice]) => slice));
}

function parseRecord(text: string): Record<string, unknown> | undefined {
  try {
    const value = JSON.parse(text);
    return isPlainObject(value) ? value : undefined;
  } catch (error) {
    Logger.error(error);
    return undefined;
  }
}
