import { clearActivityTrackers } from '@korvane/activities';
import { ClientAuth, logoutActionCreator } from '@korvane/auth';
import { clearPageCookies, pushMessaging } from '@korvane/platform';
import { once } from 'es-toolkit/function';
import { clearAdTrackers } from '../components/ads/ad-trackers';
import { intercomLogout } from '../components/support-chat';
import { followLostSession } from '../features/auth/end-lost-session';
import type { AppStore } from '../store';
import { setToken } from '../store/auth-slice';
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
});

/** Removes all data of the user at the sign-out. */
const onLogout = ({ dispatch }: AppStore) => {
  clearActivityTrackers();
  clearAdTrackers();
  // Pages of banks would stay signed in.
  clearPageCookies();
  forgetPerson();
  // Otherwise the messages to this user would still be shown. The next sign-in registers the device.
  pushMessaging.unregister();
  dispatch(logoutActionCreator());
  dispatch(setFeedFilter(undefined));
  queryClient.clearCache();
  return intercomLogout();
};
