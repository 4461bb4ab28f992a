/*
 * Builds the links that are shared. An entity and a code become a path through the route table,
 * and `buildShareLink` then adds the language and tracking parameters as a query.
 * `buildEntityLink` joins the two steps, while an invitation link uses only the second.
 */
import { isNotNullish } from '@korvane/utils';

/** What can be shared. Links contain these values. */
export const ShareEntity = {
  DASHBOARD: 'dashboard',
  PROFILE: 'profile',
  ACTIVITY: 'activity',
  SECURITY: 'security',
  WATCHLIST: 'watchlist',
} as const;
export type ShareEntity = (typeof ShareEntity)[keyof typeof ShareEntity];

const ROUTES: Record<ShareEntity, string> = {
  dashboard: 'dashboard',
  profile: 'u',
  activity: 'activity',
  security: 'database',
  watchlist: 'markets',
};

/** The path in the web application for this kind. */
export const getRouteFromType = (entity: ShareEntity): string | undefined => ROUTES[entity];

export const buildEntityShareUrl = (origin: string, entity: ShareEntity, code: string) =>
  `${origin}/${getRouteFromType(entity)}/${encodeURIComponent(code)}`;

export type LinkQuery = Record<string, string | null | undefined>;

/** Adds tracking parameters to a link. */
export const buildShareLink = (url: string, query: LinkQuery) => {
  // Later entries win, so a caller's `utm_source` replaces the default, and null or undefined
  // drops a parameter: `{ utm_source: 'page', kind: null }` leaves only `utm_source=page`. Sorting
  // by key gives equal parameters the same text in any order.
  const pairs = Object.entries({ utm_source: 'sharing', ...query })
    .filter((pair): pair is [string, string] => isNotNullish(pair[1]))
    .sort(([one], [other]) => (one < other ? -1 : 1));
  // The `?` is always added, so `url` must not have a query yet. Only values are encoded, not
  // keys.
  return `${url}?${pairs.map(([key, value]) => `${key}=${encodeURIComponent(value)}`).join('&')}`;
};

interface EntityLink {
  webAppOrigin: string;
  entity: ShareEntity;
  /** The id in the web application's URL. */
  code: string;
  language: string;
  extraQuery?: LinkQuery;
}

export const buildEntityLink = ({ webAppOrigin, entity, code, language, extraQuery }: EntityLink) =>
  buildShareLink(buildEntityShareUrl(webAppOrigin, entity, code), {
    lang: language,
    utm_medium: entity,
    utm_campaign: code,
    ...extraQuery,
  });
