import { clearReferralCookie, getReferralCode } from '@korvane/sharing';
import { Analytics, EVENTS, type FlagClient } from '@korvane/utils';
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
  [undefined, {}],
])('of the parameters %j an event carries %j', (params, codes) =>
  expect(getCodes(params)).toEqual(codes),
);

test.each([
  [EVENTS.SEARCH_CANCELLED, { source: 'feed', term: 'marker' }, { source: 'feed' }],
  [EVENTS.DASHBOARD_VIEWED, { name: 'marker', uuid: 'u1' }, { uuid: 'u1' }],
  [EVENTS.CONNECTIVITY_FAILED, { reason: new TypeError('marker') }, { reason: 'TypeError' }],
  [
    EVENTS.LOGIN_PROMPT,
    { name: 'POST_DETAILS', params: { code: 'c1', signature: 'marker' } },
    { name: 'POST_DETAILS', params: { code: 'c1' } },
  ],
])('%s tells nothing that somebody has typed', (event, attributes, told) =>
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

test('a sign-in waits for nobody who wants to hear of it', async () => {
  initAnalytics({ subscribe: () => () => {}, getAllToggles: () => [] } as unknown as FlagClient);
  const identify = jest.fn(() => new Promise<void>(() => {}));
  Analytics.use({ ...Analytics, identify });
  await signIn('demo@example.com');
  expect(identify).toHaveBeenCalled();
  expect(store.getState().auth.user).toMatchObject({ email: 'demo@example.com' });
});
