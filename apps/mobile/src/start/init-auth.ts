import { ClientAuth, logoutActionCreator, setToken } from '@korvane/auth';
import { secureStorage } from '@korvane/platform';
import { Logger } from '@korvane/utils';
import { queryClient } from './clients';
import { store } from './store';

const TOKEN_ENTRY = 'korvane.token';

/** Restores the session of the last run and binds the sign-in to the store. */
export const initAuth = async () => {
  const token = await secureStorage.get(TOKEN_ENTRY).catch(Logger.error);
  store.dispatch(setToken(token || null));

  ClientAuth.init({
    getToken: () => store.getState().auth.token,
    saveToken(next) {
      store.dispatch(setToken(next));
      secureStorage.set(TOKEN_ENTRY, next).catch(Logger.error);
    },
    logout() {
      store.dispatch(logoutActionCreator());
      secureStorage.remove(TOKEN_ENTRY).catch(Logger.error);
      queryClient.clearCache().catch(Logger.error);
    },
  });
};
