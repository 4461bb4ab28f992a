import type * as service from '../navigation/service';
import { services } from '../store/services';

const mockFollow = jest.fn();
let mockScreen = 'first';
const mockBrowser = jest.fn(async (_url: string) => {});
jest.mock(
  '../navigation/service',
  (): Partial<typeof service> => ({
    follow: mockFollow,
    getCurrentRoute: () => ({ key: mockScreen, name: '' }),
    openInAppBrowser: mockBrowser,
  }),
);

let tryToOpenWebAppUrlInsideTheApp: (url: string) => Promise<void>;

const mutate = jest.fn();
const query = jest.fn();
let token: string | null;

beforeAll(() => {
  process.env.EXPO_PUBLIC_SHORT_LINK_HOSTS = 'short.example, other.example';
  ({ tryToOpenWebAppUrlInsideTheApp } = require('./open-link'));
  services.graphql = { mutate, query } as never;
  services.store = { getState: () => ({ auth: { token } }) } as never;
});
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  token = 'token';
});

const APP = 'http://localhost';
const profile = (username: string) => ({
  screen: 'MAIN_HOME',
  params: { screen: 'USER_PROFILE', params: { username }, initial: false },
});

/** Returns the route or, for a link that opens in the browser, its address. */
const follow = async (url: string) => {
  await tryToOpenWebAppUrlInsideTheApp(url);
  const [calls, addresses] = [mockFollow.mock.calls.flat(), mockBrowser.mock.calls];
  expect(calls.length + addresses.length).toBe(1);
  return calls[0] ?? addresses[0];
};

test('an address of the web application opens its screen', async () => {
  const params = { id: ['1', '2'], name: 'a b', flag: null, empty: '' };
  expect(await follow(`${APP}/verify-user?id=1&id=2&name=a%20b&flag&empty=`)).toEqual([
    'AUTH',
    { screen: 'VERIFICATION', params },
  ]);
});

test.each([
  ['a path without a screen', `${APP}/settings/other`],
  ['another host that names ours', `https://elsewhere.example/login?next=${APP}/login`],
  ['another port', 'http://localhost:81/login'],
  ['no web address', 'javascript://localhost/login'],
  ['no address', 'login'],
])('%s opens in the browser', async (_, url) => {
  expect(await follow(url)).toEqual([url]);
  expect(mutate).not.toHaveBeenCalled();
});

test('"me" is the signed-in user, and opens in the browser for a guest', async () => {
  query.mockResolvedValue({ data: { profile: { username: 'ada.berg' } } });
  expect(await follow(`${APP}/u/me`)).toEqual(['MAIN', profile('ada.berg')]);

  jest.clearAllMocks();
  token = null;
  expect(await follow(`${APP}/u/me`)).toEqual([`${APP}/u/me`]);
  expect(query).not.toHaveBeenCalled();
});

test('an invitation opens the registration for guests, and the feed for signed-in users', async () => {
  const invitation = `${APP}/registration?utm_medium=referral`;
  expect(await follow(invitation)).toEqual(['MAIN', { screen: 'MAIN_HOME' }]);

  jest.clearAllMocks();
  token = null;
  const params = { utm_medium: 'referral' };
  expect(await follow(invitation)).toEqual(['AUTH', { screen: 'WELCOME', params }]);
});

test.each([
  ['opens its full address', { url: `${APP}/u/ada` }, ['MAIN', profile('ada')]],
  ['opens in the browser if the API does not know it', null, ['https://SHORT.example/x1']],
])('a short link %s', async (_, decodeReferralLink, expected) => {
  mutate.mockResolvedValue({ data: { decodeReferralLink } });
  expect(await follow('https://SHORT.example/x1')).toEqual(expected);
});

test('the sandbox has its short links on the host of the application', async () => {
  mutate.mockResolvedValue({ data: { decodeReferralLink: { url: `${APP}/u/ada` } } });
  expect(await follow(`${APP}/s/x1`)).toEqual(['MAIN', profile('ada')]);
});

test('a short link opens in the browser if the request to the API fails', async () => {
  mutate.mockRejectedValue(new Error('offline'));
  expect(await follow('https://short.example/x1')).toEqual(['https://short.example/x1']);
});

test('a short link opens nothing once another screen is open', async () => {
  for (const url of [`${APP}/u/ada`, 'https://elsewhere.example']) {
    mutate.mockImplementation(async () => {
      mockScreen = url;
      return { data: { decodeReferralLink: { url } } };
    });
    await tryToOpenWebAppUrlInsideTheApp('https://short.example/x1');
  }
  expect(mockFollow).not.toHaveBeenCalled();
  expect(mockBrowser).not.toHaveBeenCalled();
});
