/** Stand beside a link in chats. */
export const SharedDashboardPreviewKind = {
  RELATIVE_CHART: 'relative-chart',
  RELATIVE_RETURN: 'relative-return',
  RECEIVED_DIVIDENDS: 'received-dividends',
  HEATMAP: 'heatmap',
} as const;

/** A picture that tells nothing of the portfolio; a link with it names no kind. */
export const GENERIC_SHARED_DASHBOARD_PREVIEW = 'generic-preview';

export type PreviewKind =
  | (typeof SharedDashboardPreviewKind)[keyof typeof SharedDashboardPreviewKind]
  | typeof GENERIC_SHARED_DASHBOARD_PREVIEW;

/** Are shared themselves, as stories for example. */
export const SharedDashboardSharableCardKind = {
  DIVIDENDS_CHART: 'dividends-chart',
  DIVIDENDS_TOP_LIST: 'dividends-top-list',
} as const;

/** Tell of one year. */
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

/** Nobody begins with a loss. */
export const NEGATIVE_RETURN_CARDS_ORDER: readonly PreviewKind[] = [
  'received-dividends',
  'heatmap',
  'relative-chart',
  'relative-return',
  'generic-preview',
];

/** The previews that show amounts. */
export const ABSOLUTE_VALUES_DEPENDENT: readonly PreviewKind[] = ['received-dividends'];

/** In which cards are drawn, in points. */
export const DEFAULT_CARDS_VIEWPORT = { width: 295, height: 536 };
