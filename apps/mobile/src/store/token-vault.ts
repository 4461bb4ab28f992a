import { logoutActionCreator } from '@korvane/auth';
import { IS_WEB, secureStorage } from '@korvane/platform';
import { Logger, sleep } from '@korvane/utils';
import type { AppStore } from './';
import { setToken } from './auth-slice';
import { noteStorageFailure, signInElsewhere } from './helpers-slice';

const ENTRY = 'korvane.token';
const RESTORE_TIMEOUT_MS = 10_000;

/**
 * Restores the token of the last session, and stores every later one in the secure storage,
 * separate from the other state. If that storage is slow or fails, the stored token is kept for the
 * next start.
 */
export const restoreToken = async (store: AppStore, onRestored = () => {}): Promise<void> => {
  /** The stored token. Undefined until the storage has answered or the user has signed in. */
  let kept: string | null | undefined;
  let writing = Promise.resolve();

  const takeOver = (stored: string | null) => {
    // The user may have signed in meanwhile, and even out again.
    if (kept !== undefined || store.getState().auth.token) return;
    // The application may have ended between both deletions, or the phone is a new one.
    if (!stored) return void (store.getState().auth.user && store.dispatch(logoutActionCreator()));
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

/** A sign-out, or a sign-in with another account, applies to all windows of the browser. */
const followOtherWindows = (store: AppStore) => {
  let isSessionOver = false;
  secureStorage.watch(ENTRY, (token) => {
    const { auth, helpers } = store.getState();
    if (token === auth.token) return;
    // The session ended while this window was in use, so it stays open for unsaved input.
    if (token && helpers.interruption) return void store.dispatch(signInElsewhere(token));
    isSessionOver = true;
    location.reload();
  });
  if (!IS_WEB) return;
  // Runs before the listeners of forms. They must not ask the user to stay, because after the
  // sign-out the input can't be saved any more.
  addEventListener('beforeunload', (event) => {
    if (isSessionOver) event.stopImmediatePropagation();
  });
};
