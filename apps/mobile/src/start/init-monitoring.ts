import { DEVICE_UNIQUE_ID, monitoring, onUncaughtError, remoteConfig } from '@korvane/platform';
import { Interactions, Logger, sleep } from '@korvane/utils';
import { getControlName } from '../test-ids';
import { APP_VERSION } from '../utils/app-constants';
import {
  DD_CLIENT_TOKEN,
  DD_RUM_APPLICATION_ID,
  DD_URL,
  FIREBASE_API_KEY,
  FIREBASE_APP_ID,
  GRAPHQL_URL,
  REMOTE_CONFIG_URL,
} from '../utils/config';
import { withoutAddresses } from './usage-events/tellable';

const CONFIG_TIMEOUT_MS = 5000;
const DEFAULT_SAMPLING_RATE = 10;

export const isDatadogEnabled = Boolean(DD_CLIENT_TOKEN && DD_RUM_APPLICATION_ID);

/** Calls `onReady` when the remote configuration is loaded, has failed or takes too long. */
export const initRemoteConfig = (onReady: () => void) => {
  const fetching = remoteConfig
    .fetch({
      url: REMOTE_CONFIG_URL,
      apiKey: FIREBASE_API_KEY,
      appId: FIREBASE_APP_ID,
      instanceId: DEVICE_UNIQUE_ID,
    })
    .catch(() => {});
  Promise.race([fetching, sleep(CONFIG_TIMEOUT_MS)]).then(onReady);
};

/** The percentage of sessions that send reports. */
export const getDdSessionSamplingRate = () =>
  remoteConfig.getNumber('datadog_session_sampling_rate') || DEFAULT_SAMPLING_RATE;

export const initDataDog = () => {
  if (!isDatadogEnabled) return;
  monitoring.start({
    url: DD_URL,
    apiUrl: GRAPHQL_URL,
    clientToken: DD_CLIENT_TOKEN,
    applicationId: DD_RUM_APPLICATION_ID,
    env: 'production',
    service: 'mobile',
    version: APP_VERSION,
    sessionSamplingRate: getDdSessionSamplingRate(),
  });
  onUncaughtError(Logger.error, withoutAddresses);
  Interactions.use((testID) => monitoring.reportPress(getControlName(testID)));
};
