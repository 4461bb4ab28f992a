/*
 * Declares the GraphQL operations of the watchlist: reading one's own or a shared list, changing
 * its items and sharing it. The fragments keep the fields of an item the same across the queries.
 * The answers to the three item mutations pass through the resolvers in cache-resolvers.ts, which
 * rely on the arguments and fields chosen here.
 */
import { graphql } from './generated';

/**
 * The isin must stay: items have no id in the cache, and joinLists matches old and new ones by it.
 */
export const BASE_WATCHLIST_ITEM = graphql(`
  fragment BaseWatchlistItem on WatchlistItem {
    isin
    order
  }
`);

export const WATCHLIST_ITEM_WITH_EOD = graphql(`
  fragment WatchlistItemWithEOD on WatchlistItem {
    ...BaseWatchlistItem
    instrument {
      ...InstrumentWithEOD
    }
  }
`);

/**
 * The plain list has only the instruments and their order. The extended one also has their prices
 * of today.
 */
export const GET_WATCHLIST_QUERY = graphql(`
  query getWatchlistItems($offset: Int!, $limit: Int!, $currency: String!, $extended: Boolean!) {
    watchlist: getWatchlistItems(payload: { offset: $offset, limit: $limit }) {
      count
      results {
        ...BaseWatchlistItem @skip(if: $extended)
        ...WatchlistItemWithEOD @include(if: $extended)
        instrument @include(if: $extended) {
          name
          timeSeries(freq: 30, period: "intraday", currency: $currency) {
            timestamp
            value
          }
        }
      }
    }
  }
`);

/**
 * Has the same alias as the user's own list, but is another field in the cache, so changes to the
 * own list don't touch it.
 */
export const GET_SHARED_WATCHLIST = graphql(`
  query getSharedWatchlistItems($code: String!, $offset: Int, $limit: Int, $currency: String!) {
    watchlist: getSharedWatchlistItems(code: $code, offset: $offset, limit: $limit) {
      profile {
        id
        first_name
        last_name
        username
        avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP, crop: CENTER }]) {
          ...BaseThumbnail
        }
      }
      results {
        ...WatchlistItemWithEOD
        instrument {
          timeSeries(freq: 30, period: "intraday", currency: $currency) {
            value
            timestamp
          }
        }
      }
    }
  }
`);

/**
 * The answer itself becomes the new entry at the end of the cached list, so it needs both isin and
 * order.
 */
export const ADD_WATCHLIST_ITEM_MUTATION = graphql(`
  mutation addWatchlistItem($isin: String!, $order: Int) {
    addWatchlistItem(payload: { isin: $isin, order: $order }) {
      isin
      order
    }
  }
`);

/**
 * The answer has no fields to select, so the resolver takes the isin of the removed item from the
 * arguments.
 */
export const DELETE_WATCHLIST_ITEM_MUTATION = graphql(`
  mutation deleteWatchlistItem($isin: String!) {
    deleteWatchlistItem(isin: $isin)
  }
`);

/**
 * The answer doesn't contain the new place. The resolver reads it from payload.order in the
 * arguments.
 */
export const UPDATE_WATCHLIST_ITEM_MUTATION = graphql(`
  mutation updateWatchlistItem($isin: String!, $order: Int!) {
    updateWatchlistItem(isin: $isin, payload: { order: $order }) {
      isin
    }
  }
`);

/**
 * Selects only the code, the argument by which GET_SHARED_WATCHLIST asks for a list.
 */
export const SHARE_WATCHLIST_MUTATION = graphql(`
  mutation shareWatchlist {
    shared: createSharedWatchlist(payload: { covered: false }) {
      code
    }
  }
`);
