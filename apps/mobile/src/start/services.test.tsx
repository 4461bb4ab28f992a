import { Auth } from '@korvane/auth';
import { type PushData, pushMessaging } from '@korvane/platform';
import type { QueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { act, render } from '@testing-library/react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

/** The settings of a published application, in which no service has an address of its own. */
const SETTINGS = {
  CUSTOMER_IO_KEY: 'c2l0ZTprZXk=',
  GIPHY_API_KEY: 'giphy-key',
  LOCIZE_PROJECT_ID: 'project',
  SEGMENT_IO_KEY: 'segment-key',
  UNLEASH_PROXY_CLIENT_KEY: 'unleash-key',
  UNLEASH_PROXY_URL: 'https://flags.example/proxy',
};

const TIME = expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:.]+Z$/);
const ID = expect.stringMatching(/./);

/** The requests that the services document, as far as the application uses them. */
const DOCUMENTED = {
  'POST https://api.segment.io/v1/b': {
    body: {
      writeKey: 'segment-key',
      sentAt: TIME,
      batch: expect.arrayContaining([
        {
          type: 'track',
          event: 'Application Opened',
          properties: { version: ID },
          messageId: ID,
          timestamp: TIME,
          anonymousId: ID,
          // Destinations for push messages register a phone if the event has all three.
          userId: '7',
          context: { app: expect.anything(), device: { token: 'phone', type: 'android' } },
        },
      ]),
    },
  },
  'POST https://track.customer.io/api/v1/push/events': {
    headers: { Authorization: 'Basic c2l0ZTprZXk=', 'Content-Type': 'application/json' },
    body: { delivery_id: 'd', device_id: 't', event: 'opened', timestamp: expect.any(Number) },
  },
  'GET https://flags.example/proxy': {
    headers: { authorization: 'unleash-key' },
    query: {
      appName: 'korv-mobile-android',
      sessionId: ID,
      'properties[userRegisteredTime]': '-1',
    },
  },
  'POST https://flags.example/proxy/client/metrics': {
    headers: { authorization: 'unleash-key', 'content-type': 'application/json' },
    body: {
      appName: 'korv-mobile-android',
      instanceId: ID,
      bucket: {
        start: TIME,
        stop: TIME,
        toggles: { DEV_analytics_mobile_config: { yes: 0, no: 1, variants: { disabled: 1 } } },
      },
    },
  },
  'GET https://api.locize.app/project/stable/en/shared': {},
  'GET https://api.giphy.com/v1/gifs/search': {
    query: { api_key: 'giphy-key', q: 'x'.repeat(50), limit: '12', offset: '0' },
  },
};

const SaveText = () => useTranslation().t('shared:save');

const requests: Record<string, object> = {};

beforeAll(() => {
  for (const [name, value] of Object.entries(SETTINGS)) process.env[`EXPO_PUBLIC_${name}`] = value;
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  globalThis.fetch = jest.fn(async (address, { method = 'GET', headers, body } = {}) => {
    const { origin, pathname, searchParams } = new URL(address);
    const query = Object.fromEntries(searchParams);
    requests[`${method} ${origin}${pathname}`] = { headers, query, body: body && JSON.parse(body) };
    return { ok: true, json: async () => ({}), text: async () => '{"toggles":[]}' };
  }) as never;
});

test('once the keys are set, each service gets requests as it documents them', async () => {
  // Loaded here, because these modules read the settings at once.
  const { createStore } = require('../store');
  const { getUnleashClient } = require('../store/feature-flags');
  const { initAnalytics } = require('./usage-events/init-analytics');
  const { initialize } = require('../components/push/opened-messages');
  const { searchGifs } = require('../features/composer/pickers/gifs/search-gifs');
  const { IntlWrapper } = require('./IntlWrapper');

  const auth = { user: { id: 7 }, firebaseToken: 'phone' };
  const { store } = createStore({ auth }, new Auth(), {} as QueryClient);
  getUnleashClient().start();
  initAnalytics(getUnleashClient(), Promise.resolve());
  pushMessaging.onOpened = (press: (data: PushData) => void) =>
    press({ 'CIO-Delivery-ID': 'd', 'CIO-Delivery-Token': 't' });
  initialize();
  await searchGifs({ text: 'x'.repeat(60), limit: 12, offset: 0 });
  render(
    <Provider store={store}>
      <IntlWrapper>
        <SaveText />
      </IntlWrapper>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(60_000));

  expect(requests).toMatchObject(DOCUMENTED);
});
