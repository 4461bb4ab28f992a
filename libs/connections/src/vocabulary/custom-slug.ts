/** The application's own ways of filling a portfolio, beside the brokers, exchanges and wallets. */
export const CustomSlug = {
  PERFORMANCE: 'performance',
  PORTFOLIO_PERFORMANCE: 'portfolio_performance',
  /** Filled by hand. */
  CUSTOM_PORTFOLIO: 'custom_portfolio',
  /** Files; also what a portfolio without a broker is said to come from. */
  KORVANE: 'korvane',
  NOT_APPLICABLE: 'not_applicable',
} as const;
export type CustomSlug = (typeof CustomSlug)[keyof typeof CustomSlug];

/** How the API names the source of what comes from nowhere. */
export const NO_SOURCE = 'N/a';
