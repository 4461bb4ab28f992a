import { ClientAuth } from '@korvane/auth';
import { clearReferralCookie, getReferralCode } from '@korvane/sharing';
import { askSandbox } from '@korvane/testing/sandbox';
import { Analytics, EVENTS, type FlagClient } from '@korvane/utils';
import { waitFor } from '@testing-library/react';
import { Platform } from 'react-native';
import { setFirebaseToken } from '../../store/auth-slice';
import { connectSandbox, signIn, store } from '../../testing/application';
import { onDeepLinkCatch } from './attribution';
import { initAnalytics } from './init-analytics';
import { filterAttributes, getCodes } from './tellable';

connectSandbox();

test.each([
  ['POST_DETAILS', { code: 'p0stc0de10', autoFocus: true }, { code: 'p0stc0de10' }],
  ['SHARED_DASHBOARD', { code: 'abcdefghij' }, {}],
  ['SHARED_MARKETS', { code: 'abcdef' }, {}],
  ['PERFORMANCE', { uuid: 'abcdefghijk', tab: 'all' }, { tab: 'all' }],
  ['PERFORMANCE', { uuid: 'aggregated', shared: true }, { uuid: 'aggregated' }],
  ['USER_PROFILE', { username: 'ada.berg', search: 'my words' }, { username: 'ada.berg' }],
  ['POST_DETAILS', { code: 'marker words', uuid: null }, {}],
  [
    'RESET_PASSWORD',
    { user_id: '7', signature: 'abc', token: 'abc', uri: 'https://bank.example', email: 'a@b.c' },
    {},
  ],
  [undefined, undefined, {}],
])(
  'events and error reports on %s with the parameters %j contain only %j',
  (screen, params, codes) => expect(getCodes(screen, params)).toEqual(codes),
);

test.each([
  [EVENTS.SEARCH_CANCELLED, { source: 'feed', term: 'marker' }, { source: 'feed' }],
  [EVENTS.DASHBOARD_VIEWED, { name: 'marker', uuid: 'u1' }, { uuid: 'u1' }],
  [EVENTS.CONNECTIVITY_FAILED, { reason: new TypeError('marker') }, { reason: 'TypeError' }],
  [EVENTS.FILE_UPLOAD_FAILED, { type: 'csv', reason: 'Line 3: "my marker"' }, { type: 'csv' }],
  [
    EVENTS.CONNECTIVITY_FAILED,
    { reason: 'Finapi external error' },
    { reason: 'Finapi external error' },
  ],
  [
    EVENTS.SHARED_DASHBOARD_CREATED,
    { code: 'abcdefghij', is_covered: false },
    { is_covered: false },
  ],
  [EVENTS.POST_VIEWED, { code: 'p0stc0de10' }, { code: 'p0stc0de10' }],
  [
    EVENTS.DASHBOARD_SHARED,
    { name: 'dividends', dashboard_id: 'u1' },
    { name: 'dividends', dashboard_id: 'u1' },
  ],
  [EVENTS.HASHTAG_USED, { name: 'gold', source: 'post' }, { name: 'gold', source: 'post' }],
  [EVENTS.SIGN_UP, { method: 'local', email: 'marker@example.com' }, { method: 'local' }],
  [
    EVENTS.LOGIN_PROMPT,
    { name: 'POST_DETAILS', params: { code: 'c1', signature: 'marker' } },
    { name: 'POST_DETAILS', params: { code: 'c1' } },
  ],
  [
    EVENTS.LOGIN_PROMPT,
    { name: 'SHARED_DASHBOARD', params: { code: 'abcdefghij' } },
    { name: 'SHARED_DASHBOARD', params: {} },
  ],
])('%s contains no typed text and no secret code', (event, attributes, told) =>
  expect(filterAttributes(event, attributes)).toEqual(told),
);

test.each([
  [{ utm_medium: 'referral', utm_campaign: 'c1' }, 'c1'],
  [
    { utm_medium: 'referral', utm_campaign: '', deep_link_sub1: 'referral', deep_link_sub2: 'c2' },
    'c2',
  ],
  [{ utm_medium: 'Referral', utm_campaign: 'c3' }, ''],
  [undefined, ''],
])('the link %j has the invitation code "%s"', async (data, code) => {
  await clearReferralCookie();
  onDeepLinkCatch({ data });
  expect(await getReferralCode()).toBe(code);
});

const noFlags = { subscribe: () => () => {}, getAllToggles: () => [] } as unknown as FlagClient;

test('events after a sign-out are not assigned to the user', async () => {
  initAnalytics(noFlags, Promise.resolve());
  await signIn('demo@example.com');
  const tell = (event: string) => {
    // Events are sent in batches of this size.
    for (let count = 0; count < 20; count += 1) Analytics.log(event);
  };
  tell('before');
  ClientAuth.logout();
  tell('after');
  const read = async (name: string) => {
    const events = JSON.parse(await (await askSandbox('/sandbox/event-log')).text());
    return events.find((event: { name: string }) => event.name === name);
  };
  await waitFor(async () => expect(await read('after')).toBeDefined());
  expect(await read('before')).toMatchObject({
    person: expect.stringMatching(/^user \d/),
    told: { about: { email: 'demo@example.com' } },
  });
  const { person, told } = await read('after');
  expect(person).toMatch(/^device ./);
  expect(told).toEqual({});
});

test('events contain the push token and the system of the phone as soon as they are known', async () => {
  const request = jest.spyOn(globalThis, 'fetch');
  jest.replaceProperty(Platform, 'OS', 'ios');
  initAnalytics(noFlags, Promise.resolve());
  for (const token of ['first', 'second']) {
    store.dispatch(setFirebaseToken(token));
    for (let count = 0; count < 20; count += 1) Analytics.log('seen');
    const batch = String(request.mock.lastCall?.[1]?.body);
    expect(JSON.parse(batch).batch.at(-1).context.device).toEqual({ token, type: 'ios' });
  }
  jest.restoreAllMocks();
});

test('a sign-in does not wait for the analytics services', async () => {
  initAnalytics(noFlags, Promise.resolve());
  const identify = jest.fn(() => new Promise<void>(() => {}));
  Analytics.use({ ...Analytics, identify });
  await signIn('demo@example.com');
  expect(identify).toHaveBeenCalled();
  expect(store.getState().auth.user).toMatchObject({ email: 'demo@example.com' });
});
