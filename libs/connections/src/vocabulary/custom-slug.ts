/** Sources of portfolios besides brokers, exchanges and wallets. */
export const CustomSlug = {
  PERFORMANCE: 'performance',
  PORTFOLIO_PERFORMANCE: 'portfolio_performance',
  /** Transactions entered by hand. */
  CUSTOM_PORTFOLIO: 'custom_portfolio',
  /** Imported files. Also used for portfolios without a broker. */
  KORVANE: 'korvane',
  NOT_APPLICABLE: 'not_applicable',
} as const;
export type CustomSlug = (typeof CustomSlug)[keyof typeof CustomSlug];

/** The API's name for a missing source. */
export const NO_SOURCE = 'N/a';
