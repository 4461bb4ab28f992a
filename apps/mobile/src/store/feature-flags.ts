import { useUser } from '@korvane/auth';
import { DEVICE_UNIQUE_ID, keyValueStorage } from '@korvane/platform';
import { createFlagClient, useFeatureFlagsSync } from '@korvane/utils';
import { APP_VERSION } from '../utils/app-constants';
import { UNLEASH_PROXY_CLIENT_KEY, UNLEASH_PROXY_URL } from '../utils/config';
import { useOpens } from './selectors/tracking';

const client = createFlagClient({
  url: UNLEASH_PROXY_URL,
  clientKey: UNLEASH_PROXY_CLIENT_KEY,
  appName: 'korv-mobile-android',
  sessionId: DEVICE_UNIQUE_ID,
  storage: keyValueStorage,
});

/** The client for feature flags. The whole application uses this one. */
export const getUnleashClient = () => client;

/** Tells the client which account is signed in, because flags may depend on it. */
export const FeatureFlagsSyncComponent = () => {
  const [user, sessionCount] = [useUser(), useOpens()];
  useFeatureFlagsSync({ user, appVersion: APP_VERSION, sessionCount });
  return null;
};
