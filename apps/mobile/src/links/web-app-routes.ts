import { ROUTE } from '../navigation/route';
import type {
  Destination,
  ParamsArgument,
  ParamsOf,
  SharedRouteName,
} from '../navigation/route-params';

/** The query of an address. A repeated name has a list of values. */
export type Query = Record<string, string | null | (string | null)[]>;

type Pieces = [second: string, third: string, fourth: string];
type Row = [path: string | RegExp, target: (query: object, ...pieces: Pieces) => Destination];

const { MAIN, AUTH, SETTINGS, ONBOARDING, PORTFOLIO_IMPORT, GALLERY, SHARED_ROUTES } = ROUTE;
const { ACTIVITY, DASHBOARD, INSTRUMENT, NOTIFICATIONS, PROFILE } = SHARED_ROUTES;

type Tabs = ParamsOf<typeof MAIN.stack>;
type TabStack = NonNullable<Tabs['screen']>;

/** Opens a screen above the first one of a tab, so that the user can go back to that. */
const onTab = <Screen extends SharedRouteName | typeof MAIN.MARKETS.SHARED>(
  tab: TabStack,
  screen: Screen,
  ...[params]: ParamsArgument<Screen>
): Destination => [MAIN.stack, { screen: tab, params: { screen, params, initial: false } } as Tabs];

const onHome = <Screen extends SharedRouteName>(
  screen: Screen,
  ...params: ParamsArgument<Screen>
) => onTab(MAIN.HOME.stack, screen, ...params);

/** The paths of the web application with their screens. The first match is used. */
const ROWS: Row[] = [
  ['/', () => [MAIN.stack, { screen: MAIN.HOME.stack }]],
  ['/onboarding', () => [ONBOARDING.stack]],
  ['/notifications', () => onHome(NOTIFICATIONS.LIST)],
  [/\/abonnements\/\w+/, (_, profileId) => onHome(PROFILE.PROFILE_LIST, { profileId })],
  [/\/u\/[^/]+/, (_, username) => onHome(PROFILE.PROFILE, { username })],
  [/\/database\/[^/]+/, (_, symbol) => onTab(MAIN.DASHBOARD.stack, INSTRUMENT.DETAILS, { symbol })],
  ['/search', () => [MAIN.stack, { screen: MAIN.SEARCH.stack }]],
  ['/markets', () => [MAIN.stack, { screen: MAIN.MARKETS.stack }]],
  [/\/markets\/\w+/, (_, code) => onTab(MAIN.MARKETS.stack, MAIN.MARKETS.SHARED, { code })],
  ['/dashboard', () => [MAIN.stack, { screen: MAIN.DASHBOARD.stack }]],
  [/\/dashboard\/\w+/, (_, code) => onTab(MAIN.DASHBOARD.stack, DASHBOARD.SHARED, { code })],
  ['/settings', () => [SETTINGS.stack]],
  ['/settings/notifications', () => [SETTINGS.stack, { screen: SETTINGS.NOTIFICATIONS }]],
  ['/referral', () => [SETTINGS.stack, { screen: SETTINGS.REFERRAL }]],
  [/\/activity\/\w+$/, (_, code) => onHome(ACTIVITY.POST_DETAILS, { code })],
  [/\/activity\/\w+\/reactions/, (_, activity) => onHome(ACTIVITY.REACTIONS, { activity })],
  [
    /\/activity\/\w+\/\w+\/reactions/,
    (_, activity, comment) => onHome(ACTIVITY.REACTIONS, { activity, comment }),
  ],
  [/\/activity\/\w+\/\w+$/, (_, code, comment) => openThread(code, comment, comment)],
  [/\/activity\/\w+\/\w+\/\w+$/, (_, ...pieces) => openThread(...pieces)],
  ['/login', () => [AUTH.stack, { screen: AUTH.LOGIN }]],
  ['/registration', (query) => [AUTH.stack, { screen: AUTH.WELCOME, params: query }]],
  ['/forgot-password', () => [AUTH.stack, { screen: AUTH.FORGOT_PASSWORD }]],
  ['/reset-password', (query) => [AUTH.stack, { screen: AUTH.RESET_PASSWORD, params: query }]],
  ['/verify-user', (query) => [AUTH.stack, { screen: AUTH.VERIFICATION, params: query }]],
  [
    '/verify-email',
    (query) => [SETTINGS.stack, { screen: SETTINGS.EMAIL_VERIFICATION, params: query }],
  ],
  [
    '/portfolio-import/bank',
    () => [PORTFOLIO_IMPORT.stack, { screen: PORTFOLIO_IMPORT.BROKER_SELECTION }],
  ],
  ['/gallery', (query) => [GALLERY.stack, query]],
];

function openThread(code: string, comment: string, answer: string): Destination {
  // No comment has the id 0, so the screen shows that there is none.
  const [parent = 0, highlighted = 0] = [comment, answer].map((id) => Number(id) || 0);
  return onHome(ACTIVITY.THREAD, { code, parent, highlighted });
}

/** The screen for a path of the web application, or `[null]`. */
export const mapWebAppRoutesToNavigationData = (
  path: string,
  query: Query,
): Destination | [null] => {
  const wanted = path === '/' ? path : path.replace(/\/$/, '');
  const [, , second = '', third = '', fourth = ''] = path.split('/').map(decodeURIComponent);
  // The pattern must match from the beginning, because the pieces of the path are read by position.
  const row = ROWS.find(([test]) =>
    typeof test === 'string' ? test === wanted : wanted.search(test) === 0,
  );
  return row ? row[1](query, second, third, fourth) : [null];
};
