export interface Watchlist {
  /** The code of the shared list; null until the member shares it. */
  code: string | null;
  /** In the order that the member has chosen. */
  items: WatchlistItem[];
}

export interface WatchlistItem {
  /** The instrument's symbol. */
  isin: string;
  /** Added by the sandbox, not by the member. */
  is_default: boolean;
}

/** One of each kind: Apple, a fund, an index, and Bitcoin. */
const FIRST_ITEMS = ['US0378331005', 'IE00B4L5Y983', 'US78378X1072', 'BTC'];

/** The watchlist of a new member, with the instruments chosen during the onboarding. */
export function createWatchlist(chosen?: string[]): Watchlist {
  return {
    code: null,
    items: (chosen ?? FIRST_ITEMS).map((isin) => ({ isin, is_default: !chosen })),
  };
}
