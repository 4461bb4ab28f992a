import { ConnectionType, DashboardKind } from '@korvane/gql';
import { BrokerSlug, includes, TinyRoute } from '@korvane/utils';

const { forRoute } = TinyRoute.withQuery({ parseNumbers: true });

/** Pages on which a broker is connected. The application opens them in a web view. */
export const WEBVIEW_API_CONNECTION_ROUTE_SERVICE = forRoute('/portfolio-import/connection/form/w');
export const WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE = forRoute(
  '/portfolio-import/connection/webform/w',
);

export const SLUG_TO_CONNECTION_TYPE: Readonly<Record<string, ConnectionType | undefined>> = {
  [BrokerSlug.TRADEREPUBLIC]: ConnectionType.TRADE_REPUBLIC_SCRAPER,
  [BrokerSlug.SCALABLE]: ConnectionType.SCALABLE_SCRAPER,
  [BrokerSlug.BITPANDA]: ConnectionType.BITPANDA,
};

export const WEB_FORM_SLUGS = [
  BrokerSlug.SCALABLE,
  BrokerSlug.BITPANDA,
  BrokerSlug.TRADEREPUBLIC,
] as const;

/**
 * The kinds of portfolios with data from these brokers. Disconnected portfolios have another kind.
 */
export const WEB_FORM_DASHBOARD_KINDS = [
  DashboardKind.SCALABLE_SCRAPER,
  DashboardKind.BITPANDA,
  DashboardKind.TRADE_REPUBLIC_SCRAPER,
] as const;

export const isSlugWebFormCompatible = (slug: string | null | undefined) =>
  includes(WEB_FORM_SLUGS, slug);

export const isDashboardKindWebFormCompatible = (kind: string | null | undefined) =>
  includes(WEB_FORM_DASHBOARD_KINDS, kind);
