import { IS_WEB, keyValueStorage, otherWindows } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import type { Action } from '@reduxjs/toolkit';
import { mapValues, pickBy } from 'es-toolkit/object';
import { isEqual, isPlainObject } from 'es-toolkit/predicate';
import {
  createMigrate,
  createTransform,
  FLUSH,
  type PersistConfig,
  REHYDRATE,
} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { noteStorageFailure } from './helpers-slice';
import { joinChanges } from './join-changes';
import { MIGRATION_VERSION, persistMigrations, type StoredState } from './migrations';
import { withoutDamage } from './stored-fields';

const KEY = 'root';
const ENTRY = `persist:${KEY}`;
/** Under which windows tell each other what has changed. */
const CHANGE = 'korvane.change';
const RESTORE_TIMEOUT_MS = 10_000;

const lift = createMigrate(persistMigrations as never);
const migrate = async (stored: unknown, version: number) => {
  const lifted = (await lift(stored as never, version)) as StoredState | undefined;
  return lifted && withoutDamage(lifted);
};

/**
 * Keeps the chosen slices on the device. What is stored there is written over only after it was
 * taken into the store, so a device that is slow to read, or can't, loses nothing; nor does a
 * browser in which several windows write.
 */
export const createPersistence = <State>(
  whitelist: string[],
  dispatch: (action: Action) => void,
): PersistConfig<State> => {
  /** All that is to be stored, as this window has it. */
  let newest = '';
  /** The same, without what the other windows don't know yet. */
  let told = '';
  let takenOver: Promise<boolean>;
  let start = () => {};
  const started = new Promise<void>((resolve) => {
    start = resolve;
  });

  const reportFailure = (error: unknown) => {
    Logger.error(error);
    dispatch(noteStorageFailure());
  };

  /** Brings every change into `newest`. */
  const flush = () => dispatch({ type: FLUSH, result: () => {} } as Action);
  const takeOver = (payload: StoredState | undefined) => {
    dispatch({ type: REHYDRATE, key: KEY, payload } as Action);
    flush();
  };

  const tellChanges = () => {
    if (!IS_WEB || newest === told) return;
    otherWindows.tell(CHANGE, JSON.stringify([told, newest])).catch(Logger.error);
    told = newest;
  };
  const follow = async (before: string, after: string) => {
    await started;
    flush();
    tellChanges();
    takeOver(findChanges(parse(before), parse(newest), parse(after)));
    told = newest;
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

  /** The screens are shown by now; what was stored still takes its place. */
  const takeOverLate = async (stored: StoredState | undefined) =>
    takeOver(await migrate(stored, MIGRATION_VERSION));

  const restore = async () => {
    const reading = keyValueStorage.getItem(ENTRY).then(parse);
    let isLate = false;
    takenOver = reading
      .then((stored) => (isLate ? takeOverLate(stored) : undefined))
      .then(
        () => true,
        (error) => {
          reportFailure(error);
          return false;
        },
      );
    const timeout = sleep(RESTORE_TIMEOUT_MS).then(() => {
      isLate = true;
    });
    return Promise.race([reading, timeout]);
  };

  return {
    key: KEY,
    version: MIGRATION_VERSION,
    whitelist,
    migrate,
    stateReconciler: autoMergeLevel2 as never,
    transforms: [withoutToken],
    storage: {
      ...keyValueStorage,
      async setItem(entry: string, text: string) {
        newest = text;
        told ||= text;
        start();
        if (!(await takenOver)) return;
        tellChanges();
        await keyValueStorage.setItem(entry, newest);
      },
    },
    writeFailHandler: reportFailure,
    getStoredState: restore,
    // `restore` keeps the time, since this one would drop what comes after it.
    timeout: 0,
  } as PersistConfig<State>;
};

/** The token is kept by the vault. */
const withoutToken = createTransform(
  ({ token: _, ...auth }: { token?: unknown }) => auth,
  (auth) => auth,
  { whitelist: ['auth'] },
);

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
