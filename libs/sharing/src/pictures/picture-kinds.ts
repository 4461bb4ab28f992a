/** Previews that chats show with a link. */
export const SharedDashboardPreviewKind = {
  RELATIVE_CHART: 'relative-chart',
  RELATIVE_RETURN: 'relative-return',
  RECEIVED_DIVIDENDS: 'received-dividends',
  HEATMAP: 'heatmap',
} as const;

/** A preview without any data of the portfolio. Links with it have no `kind` parameter. */
export const GENERIC_SHARED_DASHBOARD_PREVIEW = 'generic-preview';

export type PreviewKind =
  | (typeof SharedDashboardPreviewKind)[keyof typeof SharedDashboardPreviewKind]
  | typeof GENERIC_SHARED_DASHBOARD_PREVIEW;

/** Cards that are shared as pictures, for example as stories. */
export const SharedDashboardSharableCardKind = {
  DIVIDENDS_CHART: 'dividends-chart',
  DIVIDENDS_TOP_LIST: 'dividends-top-list',
} as const;

/** Cards about one year. */
export const SharedDashboardRewindCardKind = {
  PERFORMANCE: 'performance',
  DIVIDENDS_CHART: 'dividends-chart',
  BEST_ASSET: 'best-asset',
  COMMUNITY_COMPARISON: 'community-comparison',
} as const;

export const DEFAULT_DASHBOARD_CARDS_ORDER: readonly PreviewKind[] = [
  'relative-chart',
  'relative-return',
  'received-dividends',
  'heatmap',
  'generic-preview',
];

/** The order without a gain: the return isn't shown first. */
export const NEGATIVE_RETURN_CARDS_ORDER: readonly PreviewKind[] = [
  'received-dividends',
  'heatmap',
  'relative-chart',
  'relative-return',
  'generic-preview',
];

/** Previews that show amounts. */
export const ABSOLUTE_VALUES_DEPENDENT: readonly PreviewKind[] = ['received-dividends'];

/** The size of the cards in points. */
export const DEFAULT_CARDS_VIEWPORT = { width: 295, height: 536 };
