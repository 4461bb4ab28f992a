import { keyValueStorage } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import { isPlainObject } from 'es-toolkit/predicate';
import {
  createMigrate,
  createTransform,
  FLUSH,
  type PersistConfig,
  REHYDRATE,
} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { MIGRATION_VERSION, persistMigrations, type StoredState } from './migrations';
import { services } from './services';
import { withoutDamage } from './stored-fields';

const KEY = 'root';
const ENTRY = `persist:${KEY}`;
const RESTORE_TIMEOUT_MS = 10_000;

const lift = createMigrate(persistMigrations as never);
const migrate = async (stored: unknown, version: number) => {
  const lifted = (await lift(stored as never, version)) as StoredState | undefined;
  return lifted && withoutDamage(lifted);
};

/**
 * Keeps the chosen slices on the device. What is stored there is written over only after it was
 * taken into the store, so a device that is slow to read, or can't, loses nothing.
 */
export const createPersistence = <State>(whitelist: string[]): PersistConfig<State> => {
  let newest = '';
  let takenOver: Promise<boolean>;

  /** The screens are shown by now; what was stored still takes its place. */
  const takeOverLate = async (stored: StoredState | undefined) => {
    const { dispatch } = services.store;
    const payload = await migrate(stored, MIGRATION_VERSION);
    dispatch({ type: REHYDRATE, key: KEY, payload });
    // Brings the joined state into `newest` before anything is written.
    dispatch({ type: FLUSH, result: () => {} });
  };

  const restore = async () => {
    const reading = keyValueStorage.getItem(ENTRY).then(parse);
    let isLate = false;
    takenOver = reading
      .then((stored) => (isLate ? takeOverLate(stored) : undefined))
      .then(
        () => true,
        (error) => {
          Logger.error(error);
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
        if (await takenOver) await keyValueStorage.setItem(entry, newest);
      },
    },
    writeFailHandler: Logger.error,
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

/** Slice by slice, so that a damaged one takes no other with it. */
function parse(text: string | null): StoredState | undefined {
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
