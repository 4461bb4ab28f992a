import { randomBytes } from 'node:crypto';
import { findSignedIn } from '../accounts/sessions.ts';
import type { Watchlist, WatchlistItem } from '../accounts/watchlist.ts';
import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import type { Market } from '../market/market.ts';

/** Each member has one watchlist. Its code shows the current list. */
export const watchlists: Subject = {
  open: {
    getSharedWatchlistItems({ code, ...page }: Page & { code: string }, { market, store }) {
      const owner = store.state.accounts.find(
        ({ suspended, watchlist }) => watchlist.code === code && !suspended,
      );
      return owner
        ? {
            profile: owner.profile && owner,
            results: readItems(owner.watchlist, page, market),
          }
        : fail(404, 'There is no such watchlist.');
    },
    getWatchlistItems({ payload }: { payload?: Page | null }, context) {
      const { authorization, market } = context;
      const signedIn = findSignedIn(context);
      if (!signedIn && authorization) {
        fail(401, 'Please sign in.');
      }
      const { watchlist } = signedIn?.account ?? {};
      return {
        count: watchlist?.items.length ?? 0,
        results: watchlist ? readItems(watchlist, payload ?? {}, market) : [],
      };
    },
  },
  signedIn: {
    addWatchlistItem({ payload }: { payload: { isin: string; order?: number | null } }, context) {
      const { account, market, store } = context;
      const { isin, order } = payload;
      if (!market.find(isin)) {
        fail(404, `There is no instrument ${isin}.`);
      }
      const { items } = account.watchlist;
      if (!items.some((item) => item.isin === isin)) {
        store.change(() => insert(items, { isin, is_default: false }, order ?? items.length));
      }
      return findItem(isin, context);
    },
    createSharedWatchlist(_, { account: { watchlist }, store }) {
      if (watchlist.code === null) {
        store.change(() => {
          watchlist.code = randomBytes(8).toString('hex');
        });
      }
      return watchlist;
    },
    deleteWatchlistItem({ isin }: { isin: string }, { account: { watchlist }, store }) {
      store.change(() => {
        watchlist.items = watchlist.items.filter((item) => item.isin !== isin);
      });
      return true;
    },
    updateWatchlistItem({ isin, payload }: { isin: string; payload: { order: number } }, context) {
      const { watchlist } = context.account;
      const moved = watchlist.items.find((item) => item.isin === isin);
      if (!moved) {
        return fail(404, `${isin} is not on your watchlist.`);
      }
      context.store.change(() => {
        watchlist.items = watchlist.items.filter((item) => item !== moved);
        insert(watchlist.items, moved, payload.order);
      });
      return findItem(isin, context);
    },
  },
};

function insert(items: WatchlistItem[], item: WatchlistItem, place: number) {
  items.splice(Math.max(0, place), 0, item);
}

/** A limit of 0 means no limit. */
export function readItems({ items }: Watchlist, { limit, offset }: Page, market: Market) {
  const known = items.flatMap((item, order) => {
    const instrument = market.find(item.isin);
    return instrument ? { ...item, instrument, order } : [];
  });
  return pageOf(known, { limit: limit || null, offset });
}

function findItem(isin: string, { account, market }: SignedIn) {
  return readItems(account.watchlist, {}, market).find((item) => item.isin === isin);
}
