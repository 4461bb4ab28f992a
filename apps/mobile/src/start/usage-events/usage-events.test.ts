import { ClientAuth } from '@korvane/auth';
import { clearReferralCookie, getReferralCode } from '@korvane/sharing';
import { askSandbox } from '@korvane/testing/sandbox';
import { Analytics, EVENTS, type FlagClient } from '@korvane/utils';
import { waitFor } from '@testing-library/react';
import { connectSandbox, signIn, store } from '../../testing/application';
import { onDeepLinkCatch } from './attribution';
import { initAnalytics } from './init-analytics';
import { getCodes, getTellable } from './tellable';

connectSandbox();

test.each([
  [{ code: 'a1B2', autoFocus: true }, { code: 'a1B2' }],
  [{ username: 'ada.berg', search: 'my words' }, { username: 'ada.berg' }],
  [{ code: 'marker words', uuid: null }, {}],
  [
    { user_id: '7', signature: 'abc', token: 'abc', uri: 'https://bank.example', email: 'a@b.c' },
    {},
  ],
  [{ code: 'abcdefghij', uuid: 'abcdefghijk', tab: 'all' }, { tab: 'all' }],
  [undefined, {}],
])('of the parameters %j an event carries %j', (params, codes) =>
  expect(getCodes(params)).toEqual(codes),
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
  [EVENTS.SIGN_UP, { method: 'local', email: 'marker@example.com' }, { method: 'local' }],
  [
    EVENTS.LOGIN_PROMPT,
    { name: 'POST_DETAILS', params: { code: 'c1', signature: 'marker' } },
    { name: 'POST_DETAILS', params: { code: 'c1' } },
  ],
])('%s tells nothing that somebody has typed, or that lets people in', (event, attributes, told) =>
  expect(getTellable(event, attributes)).toEqual(told),
);

test.each([
  [{ utm_medium: 'referral', utm_campaign: 'c1' }, 'c1'],
  [
    { utm_medium: 'referral', utm_campaign: '', deep_link_sub1: 'referral', deep_link_sub2: 'c2' },
    'c2',
  ],
  [{ utm_medium: 'Referral', utm_campaign: 'c3' }, ''],
  [undefined, ''],
])('the link %j brings the invitation %s', async (data, code) => {
  await clearReferralCookie();
  onDeepLinkCatch({ data });
  expect(await getReferralCode()).toBe(code);
});

const noFlags = { subscribe: () => () => {}, getAllToggles: () => [] } as unknown as FlagClient;

test("what happens after a sign-out is nobody's", async () => {
  initAnalytics(noFlags);
  await signIn('demo@example.com');
  const tell = (event: string) => {
    // So many are sent at once.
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

test('a sign-in waits for nobody who wants to hear of it', async () => {
  initAnalytics(noFlags);
  const identify = jest.fn(() => new Promise<void>(() => {}));
  Analytics.use({ ...Analytics, identify });
  await signIn('demo@example.com');
  expect(identify).toHaveBeenCalled();
  expect(store.getState().auth.user).toMatchObject({ email: 'demo@example.com' });
});
