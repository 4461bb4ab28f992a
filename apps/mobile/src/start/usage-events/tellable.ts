import { FINAPI_EXTERNAl_ERROR } from '@korvane/connections';
import { isSharedDashboard } from '@korvane/portfolio';
import { EVENTS, isObject } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';

type Attributes = Record<string, unknown>;

/** Parameters that name a thing, a person or a place in the application, and say nothing else. */
const CODES = [
  'code',
  'flow',
  'highlighted',
  'id',
  'isin',
  'kind',
  'parent',
  'period',
  'portfolioUUID',
  'slug',
  'symbol',
  'tab',
  'type',
  'username',
  'uuid',
];
const CODE_FORM = /^[\w.:-]{1,64}$/;

/** What people type: what they look for, how they call things, and themselves. */
const TYPED = ['email', 'name', 'term'];
/** Here the name is that of a screen, or of a hashtag, which everybody can read. */
const WITH_PUBLIC_NAME: string[] = [
  EVENTS.DASHBOARD_SHARED,
  EVENTS.HASHTAG_USED,
  EVENTS.HASHTAG_VIEWED,
  EVENTS.LOGIN_PROMPT,
  EVENTS.SCREENSHOT_CAPTURED,
];
/** Why something has failed; the words of others may quote what was sent to them. */
const REASONS = ['error', 'reason'];

/**
 * Events and screens whose `code` is that of a shared portfolio or watchlist. Whoever knows it sees
 * what was shared, amounts included. Elsewhere it names a post or an instrument.
 */
const WITH_SHARE_CODE: string[] = [
  EVENTS.SHARED_DASHBOARD_CREATED,
  EVENTS.SHARED_DASHBOARD_VIEWED,
  ROUTE.MAIN.MARKETS.SHARED,
  ROUTE.SHARED_ROUTES.DASHBOARD.SHARED,
];
/** These name a portfolio: one's own by its uuid, a shared one by its code. */
const PORTFOLIO_KEYS = ['dashboard_id', 'portfolioUUID', 'uuid'];

const ADDRESS = /([a-z][\w+.-]*:\/\/[^\s/?#"'<>()\\]*)([^\s"'<>()\\]*)/gi;
/** The lines of a stack name these, with a line and a column. */
const SCRIPT = /^[^?#]*\.(js|bundle)(:\d+)*$/;
const EMAIL = /[\w.+-]+@[\w-]+\.[\w.-]+/g;

const isCode = (value: unknown) => CODE_FORM.test(String(value ?? ''));

const letsIn = (place: string, name: string, value: unknown) =>
  name === 'code'
    ? WITH_SHARE_CODE.includes(place)
    : PORTFOLIO_KEYS.includes(name) && isSharedDashboard(String(value ?? ''));

/**
 * Of a screen's parameters, those that events and error reports may carry: a link's signature, say,
 * lets people in.
 */
export const getCodes = (screen = '', params: object = {}): Attributes =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => CODES.includes(name) && isCode(value) && !letsIn(screen, name, value),
    ),
  );

/** Events tell what happens here, and nothing that somebody has written. */
export const getTellable = (event: string, attributes: Attributes): Attributes =>
  Object.fromEntries(
    Object.entries(attributes).flatMap(([name, value]) => {
      const isPublic = name === 'name' && WITH_PUBLIC_NAME.includes(event);
      if (TYPED.includes(name) && !isPublic) return [];
      if (letsIn(event, name, value)) return [];
      if (value instanceof Error) return [[name, value.name]];
      if (REASONS.includes(name) && !isCode(value) && value !== FINAPI_EXTERNAl_ERROR) return [];
      // Only screens have parameters, and the event names the screen.
      if (isObject(value)) return [[name, getCodes(String(attributes.name), value)]];
      return [[name, value]];
    }),
  );

/**
 * What a failure says may quote a link that lets people in, or an e-mail address. Of a link, its
 * server stays.
 */
export const withoutAddresses = (text: string) =>
  text
    .replace(ADDRESS, (address, server, rest) => (SCRIPT.test(rest) ? address : server))
    .replace(EMAIL, '@');
