/** What the markets tab can show; the texts of "markets" name each. So far it is the watchlist. */
export const ROUTES = {
  WATCHLIST: 'watchlist',
  CRYPTO: 'crypto',
  INDEXES: 'indexes',
  FOREX: 'forex',
  TOP_MOVER: 'top_mover',
} as const;
