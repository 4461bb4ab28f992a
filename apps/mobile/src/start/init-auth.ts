import { clearActivityTrackers } from '@korvane/activities';
import { ClientAuth, logoutActionCreator } from '@korvane/auth';
import { clearPageCookies, pushMessaging } from '@korvane/platform';
import { Toast } from '@korvane/utils';
import { once } from 'es-toolkit/function';
import { clearAdTrackers } from '../components/ads/ad-trackers';
import { intercomLogout } from '../components/support-chat';
import { followLostSession } from '../features/auth/end-lost-session';
import type { AppStore } from '../store';
import { setToken } from '../store/auth-slice';
import { services } from '../store/services';
import { setFeedFilter } from '../store/settings-slice';
import { restoreToken } from '../store/token-vault';
import { queryClient } from './clients';
import { forgetPerson } from './usage-events/init-analytics';

/**
 * Restores the session, and connects the authentication with the store. Only once: when Android
 * creates the screens again, a token that is being deleted must not return.
 */
export const initAuth = once(async (store: AppStore) => {
  await restoreToken(store, () => ClientAuth.triggerStateChange());
  ClientAuth.init({
    getToken: () => store.getState().auth.token,
    saveToken: (token) => void store.dispatch(setToken(token)),
    logout: () => onLogout(store),
  });
  followLostSession();
  // The last sign-out may have had no network for it.
  if (!ClientAuth.isLoggedIn()) unregisterDevice(store);
});

/** Otherwise the messages to the former member would still be shown. */
const unregisterDevice = ({ getState }: AppStore) => {
  if (getState().auth.firebaseToken) pushMessaging.unregister();
};

/** Removes all data of the user at the sign-out. */
const onLogout = (store: AppStore) => {
  const { dispatch } = store;
  clearActivityTrackers();
  clearAdTrackers();
  // Pages of banks would stay signed in.
  clearPageCookies();
  forgetPerson();
  unregisterDevice(store);
  dispatch(logoutActionCreator());
  dispatch(setFeedFilter(undefined));
  queryClient.clearCache();
  // It may offer to repeat something of this user, such as the upload of a picture.
  Toast.hideError();
  // The application may be closed before the store's usual delay is over.
  services.persistor.save();
  return intercomLogout();
};
