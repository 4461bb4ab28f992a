/**
 * The sections of the markets tab. Their names are keys of the translations. Only the watchlist is
 * shown so far.
 */
export const ROUTES = {
  WATCHLIST: 'watchlist',
  CRYPTO: 'crypto',
  INDEXES: 'indexes',
  FOREX: 'forex',
  TOP_MOVER: 'top_mover',
} as const;
