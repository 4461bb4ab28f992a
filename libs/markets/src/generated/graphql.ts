/*
 * Builds `graphql`, the lookup that pairs the source text of each watchlist operation and fragment
 * with its parsed document. The documents are imported ready-made, so the texts serve as keys and
 * aren't parsed here.
 */
import { createLookup } from '@korvane/gql/src/lookup';
import BASE_WATCHLIST_ITEM from './documents/BASE_WATCHLIST_ITEM';
import WATCHLIST_ITEM_WITH_EOD from './documents/WATCHLIST_ITEM_WITH_EOD';
import GET_WATCHLIST_QUERY from './documents/GET_WATCHLIST_QUERY';
import GET_SHARED_WATCHLIST from './documents/GET_SHARED_WATCHLIST';
import ADD_WATCHLIST_ITEM_MUTATION from './documents/ADD_WATCHLIST_ITEM_MUTATION';
import DELETE_WATCHLIST_ITEM_MUTATION from './documents/DELETE_WATCHLIST_ITEM_MUTATION';
import UPDATE_WATCHLIST_ITEM_MUTATION from './documents/UPDATE_WATCHLIST_ITEM_MUTATION';
import SHARE_WATCHLIST_MUTATION from './documents/SHARE_WATCHLIST_MUTATION';

/**
 * Each key is the whole source text with its line breaks and indentation, so a text that differs
 * by one space is another key. In `getWatchlistItems`, `$extended` chooses the shape of the items:
 * false gives only `isin` and `order`, true adds the instrument with its prices and an intraday
 * `timeSeries`. The `instrument` field beside the fragment doesn't replace the one inside it,
 * since GraphQL merges the selections of equal fields. The mutations answer differently: adding
 * returns `isin` and `order`, updating only `isin`, and deleting a boolean.
 */
export const graphql = createLookup({
  "\n  fragment BaseWatchlistItem on WatchlistItem {\n    isin\n    order\n  }\n": BASE_WATCHLIST_ITEM,
  "\n  fragment WatchlistItemWithEOD on WatchlistItem {\n    ...BaseWatchlistItem\n    instrument {\n      ...InstrumentWithEOD\n    }\n  }\n": WATCHLIST_ITEM_WITH_EOD,
  "\n  query getWatchlistItems($offset: Int!, $limit: Int!, $currency: String!, $extended: Boolean!) {\n    watchlist: getWatchlistItems(payload: { offset: $offset, limit: $limit }) {\n      count\n      results {\n        ...BaseWatchlistItem @skip(if: $extended)\n        ...WatchlistItemWithEOD @include(if: $extended)\n        instrument @include(if: $extended) {\n          name\n          timeSeries(freq: 30, period: \"intraday\", currency: $currency) {\n            timestamp\n            value\n          }\n        }\n      }\n    }\n  }\n": GET_WATCHLIST_QUERY,
  "\n  query getSharedWatchlistItems($code: String!, $offset: Int, $limit: Int, $currency: String!) {\n    watchlist: getSharedWatchlistItems(code: $code, offset: $offset, limit: $limit) {\n      profile {\n        id\n        first_name\n        last_name\n        username\n        avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {\n          ...BaseThumbnail\n        }\n      }\n      results {\n        ...WatchlistItemWithEOD\n        instrument {\n          timeSeries(freq: 30, period: \"intraday\", currency: $currency) {\n            value\n            timestamp\n          }\n        }\n      }\n    }\n  }\n": GET_SHARED_WATCHLIST,
  "\n  mutation addWatchlistItem($isin: String!, $order: Int) {\n    addWatchlistItem(payload: { isin: $isin, order: $order }) {\n      isin\n      order\n    }\n  }\n": ADD_WATCHLIST_ITEM_MUTATION,
  "\n  mutation deleteWatchlistItem($isin: String!) {\n    deleteWatchlistItem(isin: $isin)\n  }\n": DELETE_WATCHLIST_ITEM_MUTATION,
  "\n  mutation updateWatchlistItem($isin: String!, $order: Int!) {\n    updateWatchlistItem(isin: $isin, payload: { order: $order }) {\n      isin\n    }\n  }\n": UPDATE_WATCHLIST_ITEM_MUTATION,
  "\n  mutation shareWatchlist {\n    shared: createSharedWatchlist(payload: { covered: false }) {\n      code\n    }\n  }\n": SHARE_WATCHLIST_MUTATION,
});
