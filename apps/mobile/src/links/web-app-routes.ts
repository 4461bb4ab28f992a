import { ROUTE } from '../navigation/route';

/** What follows the question mark; a name that is repeated has a list of values. */
export type Query = Record<string, string | null | (string | null)[]>;

/** A top-level route and where to go on inside it. */
export type Target = [route: string, params?: Params];
export type Params = { screen?: string; params?: object; initial?: boolean };

type Pieces = [second: string, third: string, fourth: string];
type Row = [path: string | RegExp, target: (query: Query, ...pieces: Pieces) => Target];

const { MAIN, AUTH, SETTINGS, ONBOARDING, PORTFOLIO_IMPORT, GALLERY, SHARED_ROUTES } = ROUTE;
const { ACTIVITY, DASHBOARD, INSTRUMENT, NOTIFICATIONS, PROFILE } = SHARED_ROUTES;

const inside = (stack: string, screen: string, params?: object): Target => [
  stack,
  { screen, ...(params && { params }) },
];

/** Above the first screen of a tab, so that there is a way back to it. */
const onTab = (tab: string, screen: string, params?: object) =>
  inside(MAIN.stack, tab, { screen, params, initial: false });

const onHome = (screen: string, params?: object) => onTab(MAIN.HOME.stack, screen, params);

/** The addresses of the web application and the screens that show the same; the first match counts. */
const ROWS: Row[] = [
  ['/', () => inside(MAIN.stack, MAIN.HOME.stack)],
  ['/onboarding', () => [ONBOARDING.stack]],
  ['/notifications', () => onHome(NOTIFICATIONS.LIST)],
  [/\/abonnements\/\w+/, (_, profileId) => onHome(PROFILE.PROFILE_LIST, { profileId })],
  [/\/u\/\w+/, (_, username) => onHome(PROFILE.PROFILE, { username })],
  [/\/database\/\w+/, (_, symbol) => onTab(MAIN.DASHBOARD.stack, INSTRUMENT.DETAILS, { symbol })],
  ['/search', () => inside(MAIN.stack, MAIN.SEARCH.stack)],
  ['/markets', () => inside(MAIN.stack, MAIN.MARKETS.stack)],
  [/\/markets\/\w+/, (_, code) => onTab(MAIN.MARKETS.stack, MAIN.MARKETS.SHARED, { code })],
  ['/dashboard', () => inside(MAIN.stack, MAIN.DASHBOARD.stack)],
  [/\/dashboard\/\w+/, (_, code) => onTab(MAIN.DASHBOARD.stack, DASHBOARD.SHARED, { code })],
  ['/settings', () => [SETTINGS.stack]],
  ['/settings/notifications', () => inside(SETTINGS.stack, SETTINGS.NOTIFICATIONS)],
  ['/referral', () => inside(SETTINGS.stack, SETTINGS.REFERRAL)],
  [/\/activity\/\w+$/, (_, code) => onHome(ACTIVITY.POST_DETAILS, { code })],
  [/\/activity\/\w+\/reactions/, (_, activity) => onHome(ACTIVITY.REACTIONS, { activity })],
  [
    /\/activity\/\w+\/\w+\/reactions/,
    (_, activity, comment) => onHome(ACTIVITY.REACTIONS, { activity, comment }),
  ],
  [
    /\/activity\/\w+\/\w+$/,
    (_, code, comment) => openThread(code, Number(comment), Number(comment)),
  ],
  [
    /\/activity\/\w+\/\w+\/\w+$/,
    (_, code, comment, answer) => openThread(code, Number(comment), Number(answer)),
  ],
  ['/login', () => inside(AUTH.stack, AUTH.LOGIN)],
  ['/registration', (query) => inside(AUTH.stack, AUTH.WELCOME, query)],
  ['/forgot-password', () => inside(AUTH.stack, AUTH.FORGOT_PASSWORD)],
  ['/reset-password', (query) => inside(AUTH.stack, AUTH.RESET_PASSWORD, query)],
  ['/verify-user', (query) => inside(AUTH.stack, AUTH.VERIFICATION, query)],
  ['/verify-email', (query) => inside(SETTINGS.stack, SETTINGS.EMAIL_VERIFICATION, query)],
  [
    '/portfolio-import/bank',
    () => inside(PORTFOLIO_IMPORT.stack, PORTFOLIO_IMPORT.BROKER_SELECTION),
  ],
  ['/gallery', (query) => [GALLERY.stack, query]],
];

function openThread(code: string, parent: number, highlighted: number): Target {
  return onHome(ACTIVITY.THREAD, { code, parent, highlighted });
}

/** The screen for a path of the web application, or null in its place. */
export const mapWebAppRoutesToNavigationData = (path: string, query: Query): Target | [null] => {
  const wanted = path === '/' ? path : path.replace(/\/$/, '');
  const [, , second = '', third = '', fourth = ''] = path.split('/');
  const row = ROWS.find(([test]) =>
    typeof test === 'string' ? test === wanted : test.test(wanted),
  );
  return row ? row[1](query, second, third, fourth) : [null];
};
