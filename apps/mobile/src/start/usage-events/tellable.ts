import { FINAPI_EXTERNAl_ERROR } from '@korvane/connections';
import { isSharedDashboard } from '@korvane/portfolio';
import { EVENTS, isObject } from '@korvane/utils';
import { ROUTE } from '../../navigation/route';

type Attributes = Record<string, unknown>;

/** Parameters that only identify something, such as an instrument, a user or a tab. */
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

/** Attributes with text that the user has typed. */
const TYPED = ['email', 'name', 'term'];
/** In these events the name is that of a screen or a hashtag, which are public. */
const WITH_PUBLIC_NAME: string[] = [
  EVENTS.DASHBOARD_SHARED,
  EVENTS.HASHTAG_USED,
  EVENTS.HASHTAG_VIEWED,
  EVENTS.LOGIN_PROMPT,
  EVENTS.SCREENSHOT_CAPTURED,
];
/** Reasons of a failure. Other services' messages may quote data of the user. */
const REASONS = ['error', 'reason'];

/**
 * Events and screens whose `code` is that of a shared portfolio or watchlist. With this code,
 * anyone can open what was shared. In other events, the code is that of a post or an instrument.
 */
const WITH_SHARE_CODE: string[] = [
  EVENTS.SHARED_DASHBOARD_CREATED,
  EVENTS.SHARED_DASHBOARD_VIEWED,
  ROUTE.MAIN.MARKETS.SHARED,
  ROUTE.SHARED_ROUTES.DASHBOARD.SHARED,
];
/** Parameters with the uuid of the user's own portfolio, or the secret code of a shared one. */
const PORTFOLIO_KEYS = ['dashboard_id', 'portfolioUUID', 'uuid'];

const ADDRESS = /([a-z][\w+.-]*:\/\/[^\s/?#"'<>()\\]*)([^\s"'<>()\\]*)/gi;
/** The path of a script in a stack trace, with its line and column. */
const SCRIPT = /^[^?#]*\.(js|bundle)(:\d+)*$/;
const EMAIL = /[\w.+-]+@[\w-]+\.[\w.-]+/g;

const isCode = (value: unknown) => CODE_FORM.test(String(value ?? ''));

const givesAccess = (place: string, name: string, value: unknown) =>
  name === 'code'
    ? WITH_SHARE_CODE.includes(place)
    : PORTFOLIO_KEYS.includes(name) && isSharedDashboard(String(value ?? ''));

/**
 * The parameters of a screen that events and error reports may contain. Others may be secret, such
 * as the signature of a link.
 */
export const getCodes = (screen = '', params: object = {}): Attributes =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => CODES.includes(name) && isCode(value) && !givesAccess(screen, name, value),
    ),
  );

/** The attributes that an event may contain: no text of the user, and no secret code. */
export const filterAttributes = (event: string, attributes: Attributes): Attributes =>
  Object.fromEntries(
    Object.entries(attributes).flatMap(([name, value]) => {
      const isPublic = name === 'name' && WITH_PUBLIC_NAME.includes(event);
      if (TYPED.includes(name) && !isPublic) return [];
      if (givesAccess(event, name, value)) return [];
      if (value instanceof Error) return [[name, value.name]];
      if (REASONS.includes(name) && !isCode(value) && value !== FINAPI_EXTERNAl_ERROR) return [];
      // An object contains the parameters of a screen, whose name is in the same event.
      if (isObject(value)) return [[name, getCodes(String(attributes.name), value)]];
      return [[name, value]];
    }),
  );

/**
 * Removes e-mail addresses, and the part of a link after its server, from an error message. That
 * part may give access to an account.
 */
export const withoutAddresses = (text: string) =>
  text
    .replace(ADDRESS, (address, server, rest) => (SCRIPT.test(rest) ? address : server))
    .replace(EMAIL, '@');
