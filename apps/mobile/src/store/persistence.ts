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
/** The key under which a window tells the others about its changes. */
const CHANGE = 'korvane.change';
const RESTORE_TIMEOUT_MS = 10_000;
const NEXT_ATTEMPT_MS = 10_000;
const VERSION = JSON.stringify({ version: MIGRATION_VERSION, rehydrated: true });

export interface Persistor {
  /** Resolves once the stored state is in the store, or after a timeout. */
  restored: Promise<void>;
  /** Writes changes now, and not a moment later. */
  save: () => Promise<void>;
  /** Later changes aren't stored. */
  stop: () => void;
}

/** Replaces the given fields of each slice. */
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
 * Restores the chosen slices at the start, and stores their changes.
 *
 * The stored entry is never overwritten before it was read, so a device that reads slowly, or fails
 * to, loses nothing.
 *
 * All windows of a browser share the entry. Each window tells the others what it changes, and takes
 * over their changes by a three-way merge. So every window holds, and writes, the changes of all.
 */
export const startPersistence = (store: Store<RootState>): Persistor => {
  const serialize = createSerializer();
  const read = () => serialize(store.getState());
  const initial = read();
  /** The state of this window, as far as the other windows know it. */
  let told = '';
  /** The state at the last write. */
  let saved = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let nextAttempt: typeof timer;
  let writing = Promise.resolve();
  let stop = () => {};

  const reportFailure = (error: unknown) => {
    // A full storage fails at each attempt.
    if (!store.getState().helpers.hasStorageFailed) Logger.error(error);
    store.dispatch(noteStorageFailure());
  };

  const tellChanges = () => {
    const newest = read();
    if (IS_WEB && newest !== told) {
      otherWindows.tell(CHANGE, JSON.stringify([told, newest])).catch(Logger.error);
    }
    told = newest;
  };

  const restoreEntry = async () => {
    const entry = parse(await keyValueStorage.getItem(ENTRY));
    if (!entry) return;
    const stored = withoutDamage(migrate(entry));
    const current = read();
    if (current === initial) return void store.dispatch(restore(stored));
    // On a slow device, the user may have changed something meanwhile. That must not be lost.
    const before = parse(initial);
    const theirs = mapValues(before ?? {}, (fields, name) => ({ ...fields, ...stored[name] }));
    const changes = findChanges(before, parse(current), theirs);
    // The application has counted this start from 0.
    const opens = store.getState().tracking.opens + Number(stored.tracking?.opens ?? 0);
    store.dispatch(restore({ ...changes, tracking: { ...changes.tracking, opens } }));
  };
  /** Whether the entry was read and may be overwritten. This may take longer than `restored`. */
  const canWrite = restoreEntry().then(
    () => true,
    (error) => {
      reportFailure(error);
      return false;
    },
  );

  const save = () => {
    clearTimeout(timer);
    clearTimeout(nextAttempt);
    timer = undefined;
    if (read() === saved) return writing;
    saved = read();
    writing = canWrite
      .then((isAllowed) => {
        if (!isAllowed) return;
        tellChanges();
        return keyValueStorage.setItem(ENTRY, told);
      })
      .catch((error) => {
        reportFailure(error);
        saved = '';
        clearTimeout(nextAttempt);
        nextAttempt = setTimeout(save, NEXT_ATTEMPT_MS);
      });
    return writing;
  };

  const restored = Promise.race([canWrite, sleep(RESTORE_TIMEOUT_MS)]).then(() => {
    told = read();
    let last = store.getState();
    stop = store.subscribe(() => {
      const state = store.getState();
      if (findChangedSlices(last, state).length > 0) timer ??= setTimeout(save);
      last = state;
    });
    void save();
  });

  /** Merges what another window has changed from `before` to `after`. */
  const mergeChange = async (before: string, after: string) => {
    await restored;
    tellChanges();
    store.dispatch(restore(findChanges(parse(before), parse(told), parse(after))));
    told = read();
  };
  otherWindows.listen(CHANGE, (change) => {
    const [before, after] = JSON.parse(change);
    mergeChange(before, after).catch(Logger.error);
  });
  /** A page that the browser had frozen was told nothing, but the changes are in the entry. */
  const catchUp = async () => {
    const entry = await keyValueStorage.getItem(ENTRY);
    if (entry) await mergeChange(told, entry);
  };
  otherWindows.listenToReturn(() => void catchUp().catch(Logger.error));

  return { restored, save, stop: () => stop() };
};

const findChangedSlices = (before: Partial<RootState>, now: RootState) =>
  STORED_SLICES.filter((name) => now[name] !== before[name]);

/**
 * Returns a function that turns the stored slices into text. It serializes only changed slices
 * again.
 */
const createSerializer = () => {
  let known: Partial<RootState> = {};
  const texts: Record<string, string> = {};
  let whole = '';
  return (state: RootState) => {
    const changed = findChangedSlices(known, state);
    if (changed.length === 0) return whole;
    known = state;
    for (const name of changed) {
      // The token is stored separately: see `restoreToken`.
      texts[name] = JSON.stringify(name === 'auth' ? omit(state.auth, ['token']) : state[name]);
    }
    whole = JSON.stringify({ ...texts, _persist: VERSION });
    return whole;
  };
};

/**
 * Merges the changes of both sides, and returns the fields in which the result differs from `ours`.
 */
const findChanges = (before?: StoredState, ours?: StoredState, theirs?: StoredState) => {
  const joined = withoutDamage(joinChanges(before, ours, theirs) as StoredState);
  return mapValues(joined, (slice, name) =>
    pickBy(slice ?? {}, (value, field) => !isEqual(value, ours?.[name]?.[field])),
  );
};

/** Parses each slice separately, so that a damaged one is left out and the others stay. */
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
