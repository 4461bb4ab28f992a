import { IS_WEB, secureStorage } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import type { AppStore } from './';
import { setToken } from './auth-slice';
import { noteStorageFailure, signInElsewhere } from './helpers-slice';

const ENTRY = 'korvane.token';
const RESTORE_TIMEOUT_MS = 10_000;

/**
 * Brings the token of the last run into the store and keeps each later one, apart from everything
 * else that is stored. A vault that is slow or fails to open signs nobody out for good.
 */
export const restoreToken = async (store: AppStore, onRestored = () => {}): Promise<void> => {
  /** Unknown until the vault has answered, or a user has signed in. */
  let kept: string | null | undefined;
  let writing = Promise.resolve();

  const takeOver = (stored: string | null) => {
    // A user may have signed in while the vault took its time, and even out again.
    if (!stored || kept !== undefined || store.getState().auth.token) return;
    kept = stored;
    store.dispatch(setToken(stored));
    onRestored();
  };

  const keep = () => {
    const { token } = store.getState().auth;
    const former = kept ?? null;
    if (token === former) return;
    kept = token;
    writing = writing
      .then(() => (token ? secureStorage.set(ENTRY, token) : forget(former)))
      .catch((error) => {
        Logger.error(error);
        store.dispatch(noteStorageFailure());
      });
  };

  const reading = secureStorage.get(ENTRY).then(takeOver).catch(Logger.error);
  await Promise.race([reading, sleep(RESTORE_TIMEOUT_MS)]);
  store.subscribe(keep);
  // An earlier version kept the token with the rest of the state.
  keep();

  followOtherWindows(store);
};

const forget = async (token: string | null) => {
  // Another window of the browser may have a newer session by now.
  if (IS_WEB && (await secureStorage.get(ENTRY)) !== token) return;
  await secureStorage.remove(ENTRY);
};

/** Whoever signs out, or somebody else in, does so in every window of a browser. */
const followOtherWindows = (store: AppStore) => {
  let isOver = false;
  secureStorage.watch(ENTRY, (token) => {
    const { auth, helpers } = store.getState();
    if (token === auth.token) return;
    // Here somebody was interrupted, and goes on where they were.
    if (token && helpers.interruption) return void store.dispatch(signInElsewhere(token));
    isOver = true;
    location.reload();
  });
  if (!IS_WEB) return;
  // Heard before any form, none of which may ask to stay for what nobody can save any more.
  addEventListener('beforeunload', (event) => {
    if (isOver) event.stopImmediatePropagation();
  });
};
