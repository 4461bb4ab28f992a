import { TinyRoute } from '@korvane/utils';
import {
  DEFAULT_DASHBOARD_CARDS_ORDER,
  GENERIC_SHARED_DASHBOARD_PREVIEW,
  NEGATIVE_RETURN_CARDS_ORDER,
  type PreviewKind,
} from './picture-kinds';

const createRoute = (path: string) => ({
  DASHBOARD: TinyRoute.withQuery({ parseNumbers: true, skipNull: true }).forRoute(path),
});

/**
 * The picture service's routes for portfolios. Each answers with a PNG, or with an error status.
 */
export const OG_SERVER_ROUTES = createRoute('/og-dashboard');
export const SHARABLE_CARDS_SERVER_ROUTES = createRoute('/sharable-cards-dashboard');
export const REWIND_CARDS_SERVER_ROUTES = createRoute('/rewind-cards-dashboard');

const createPage = (path: string) => ({
  DASHBOARD: TinyRoute.withQueryRouteParams({
    parseNumbers: true,
    skipEmptyString: false,
    skipNull: true,
  }).forRoute(`${path}/dashboard/[uuid:string]/[kind:string]`),
});

/** The pages of the web application from which the service creates the pictures. */
export const OG_CLIENT_ROUTES = createPage('/og');
export const SHARABLE_CARDS_CLIENT_ROUTES = createPage('/img/sharable-cards');
export const REWIND_CARDS_CLIENT_ROUTES = createPage('/img/rewind-cards');

/** The order of the previews for this return. */
export const getOrder = ({ relative }: { relative: number }) =>
  relative > 0 ? DEFAULT_DASHBOARD_CARDS_ORDER : NEGATIVE_RETURN_CARDS_ORDER;

interface PreviewQuery {
  /** The hosts of the picture service and of the static files. */
  hosts: { pictures: string; files: string };
  order: readonly PreviewKind[];
  /** The share code of the portfolio. */
  uuid: string;
  lang: string;
  currency: string;
}

/** The URLs of a portfolio's previews. */
export const mapUrls = ({ hosts, order, ...query }: PreviewQuery) =>
  order.map((kind) => ({
    kind,
    uri:
      kind === GENERIC_SHARED_DASHBOARD_PREVIEW
        ? `${hosts.files}/og_placeholders/dashboard_og.png`
        : hosts.pictures + OG_SERVER_ROUTES.DASHBOARD.buildFullRoute({ query: { ...query, kind } }),
  }));
