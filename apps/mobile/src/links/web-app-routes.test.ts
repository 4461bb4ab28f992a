import claimedPaths from '../../claimed-paths.json';
import { mapWebAppRoutesToNavigationData, type Query } from './web-app-routes';

const query: Query = { signature: 'secret', timestamp: '7' };

const onHome = (screen: string, params?: object) => [
  'MAIN',
  { screen: 'MAIN_HOME', params: { screen, params, initial: false } },
];

test.each<[path: string, ...target: unknown[]]>([
  ['/', 'MAIN', { screen: 'MAIN_HOME' }],
  ['/onboarding', 'ONBOARDING'],
  ['/notifications', ...onHome('NOTIFICATIONS')],
  ['/abonnements/17', ...onHome('PROFILE_LIST', { profileId: '17' })],
  ['/u/jane.doe', ...onHome('USER_PROFILE', { username: 'jane.doe' })],
  ['/u/-j%C3%B6rg-', ...onHome('USER_PROFILE', { username: '-jörg-' })],
  [
    '/database/US0378331005',
    'MAIN',
    {
      screen: 'MAIN_DASHBOARD',
      params: { screen: 'SECURITY_DETAILS', params: { symbol: 'US0378331005' }, initial: false },
    },
  ],
  ['/search/', 'MAIN', { screen: 'MAIN_SEARCH' }],
  ['/markets', 'MAIN', { screen: 'MAIN_MARKETS' }],
  [
    '/markets/abc',
    'MAIN',
    {
      screen: 'MAIN_MARKETS',
      params: { screen: 'SHARED_MARKETS', params: { code: 'abc' }, initial: false },
    },
  ],
  ['/dashboard', 'MAIN', { screen: 'MAIN_DASHBOARD' }],
  [
    '/dashboard/abc/',
    'MAIN',
    {
      screen: 'MAIN_DASHBOARD',
      params: { screen: 'SHARED_DASHBOARD', params: { code: 'abc' }, initial: false },
    },
  ],
  ['/settings', 'SETTINGS'],
  ['/settings/notifications', 'SETTINGS', { screen: 'NOTIFICATIONS_SETTINGS' }],
  ['/referral', 'SETTINGS', { screen: 'REFERRAL' }],
  ['/activity/abc', ...onHome('POST_DETAILS', { code: 'abc' })],
  ['/activity/abc/reactions', ...onHome('REACTIONS', { activity: 'abc' })],
  ['/activity/abc/12/reactions', ...onHome('REACTIONS', { activity: 'abc', comment: '12' })],
  ['/activity/abc/12', ...onHome('THREAD', { code: 'abc', parent: 12, highlighted: 12 })],
  ['/activity/abc/12/34', ...onHome('THREAD', { code: 'abc', parent: 12, highlighted: 34 })],
  ['/activity/abc/word', ...onHome('THREAD', { code: 'abc', parent: 0, highlighted: 0 })],
  ['/login', 'AUTH', { screen: 'LOGIN' }],
  ['/registration', 'AUTH', { screen: 'WELCOME', params: query }],
  ['/forgot-password', 'AUTH', { screen: 'FORGOT_PASSWORD' }],
  ['/reset-password', 'AUTH', { screen: 'RESET_PASSWORD', params: query }],
  ['/verify-user', 'AUTH', { screen: 'VERIFICATION', params: query }],
  ['/verify-email', 'SETTINGS', { screen: 'SETTINGS__EMAIL_VERIFICATION', params: query }],
  ['/portfolio-import/bank', 'PORTFOLIO_IMPORT', { screen: 'PI_BROKER_SELECTION' }],
  ['/settings/other', null],
  ['/activity/ab-cd', null],
  ['//BTC/database/US0378331005', null],
])('%s', (path, ...target) => {
  expect(mapWebAppRoutesToNavigationData(path, query)).toEqual(target);
  // Otherwise a phone would open the address in the browser.
  const isClaimed = claimedPaths.some((claim) => new RegExp(`^${claim}/?$`).test(path));
  if (target[0]) expect(isClaimed).toBe(true);
});
