import { FINAPI_EXTERNAl_ERROR } from '@korvane/connections';
import { isSharedDashboard } from '@korvane/portfolio';
import { EVENTS, isObject } from '@korvane/utils';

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
/** Why something has failed; the words of others may quote what was sent to them. */
const REASONS = ['error', 'reason'];
/** Here the name is that of a screen. */
const ABOUT_SCREENS: string[] = [EVENTS.LOGIN_PROMPT, EVENTS.SCREENSHOT_CAPTURED];

const isCode = (value: unknown) => CODE_FORM.test(String(value ?? ''));

/** These may name a portfolio. Whoever knows the code of a shared one sees it, amounts included. */
const PORTFOLIO_KEYS = ['code', 'dashboard_id', 'portfolioUUID', 'uuid'];

const letsIn = (name: string, value: unknown) =>
  PORTFOLIO_KEYS.includes(name) && isSharedDashboard(String(value ?? ''));

/** Of a route's parameters, those that an event may carry: a link's signature, say, lets people in. */
export const getCodes = (params: object = {}): Attributes =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => CODES.includes(name) && isCode(value) && !letsIn(name, value),
    ),
  );

/** Events tell what happens here, and nothing that somebody has written. */
export const getTellable = (event: string, attributes: Attributes): Attributes => {
  const isAboutScreen = ABOUT_SCREENS.includes(event);
  return Object.fromEntries(
    Object.entries(attributes).flatMap(([name, value]) => {
      if (TYPED.includes(name) && !isAboutScreen) return [];
      if (letsIn(name, value)) return [];
      if (value instanceof Error) return [[name, value.name]];
      if (REASONS.includes(name) && !isCode(value) && value !== FINAPI_EXTERNAl_ERROR) return [];
      if (isObject(value)) return [[name, getCodes(value)]];
      return [[name, value]];
    }),
  );
};
