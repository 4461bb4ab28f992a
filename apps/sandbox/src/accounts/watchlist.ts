export interface Watchlist {
  /** Under which others find it; null until the member shares it. */
  code: string | null;
  /** In the member's order. */
  items: WatchlistItem[];
}

export interface WatchlistItem {
  /** The instrument's symbol. */
  isin: string;
  /** The member has not chosen it. */
  is_default: boolean;
}

/** Something of everything: Apple, the world's shares in one fund, an index, and Bitcoin. */
const FIRST_ITEMS = ['US0378331005', 'IE00B4L5Y983', 'US78378X1072', 'BTC'];

/** What a member begins with, who may have chosen some already. */
export function createWatchlist(chosen?: string[]): Watchlist {
  return {
    code: null,
    items: (chosen ?? FIRST_ITEMS).map((isin) => ({ isin, is_default: !chosen })),
  };
}
