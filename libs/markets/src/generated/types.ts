/*
 * Gives the TypeScript shapes of the variables and answers of the watchlist operations and
 * fragments. The document modules cast their syntax trees to these types, which ties each
 * operation to its variables and its data. Nothing here is checked at run time. The top-level
 * result of each operation can be null, so callers must test it before they read from it.
 */
import type { CropMode } from '@korvane/gql';
import type { InstrumentCategoryEnum } from '@korvane/gql';
import type { ResizeMode } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type BaseWatchlistItemFragment = { isin: string, order: number };

/**
 * A price can be missing in two ways: `eodValue` or `lastValue` is null as a whole, or there is a
 * `value` whose `timestamp` or `currency` is null.
 */
export type WatchlistItemWithEodFragment = { isin: string, order: number, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } };

export type GetWatchlistItemsQueryVariables = Exact<{
  offset: number;
  limit: number;
  currency: string;
  extended: boolean;
}>;


export type GetWatchlistItemsQuery = { watchlist: { count: number, results: Array<{ instrument?: { name: string, timeSeries: Array<{ timestamp: string, value: number }> | null } } & { isin?: string, order?: number } & { isin: string, order: number, instrument?: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } }> } | null };

export type GetSharedWatchlistItemsQueryVariables = Exact<{
  code: string;
  offset?: number | null | undefined;
  limit?: number | null | undefined;
  currency: string;
}>;


/**
 * Unlike the user's own list, this one has no `count`, and its items have a required `instrument`.
 */
export type GetSharedWatchlistItemsQuery = { watchlist: { profile: { id: number, first_name: string, last_name: string, username: string, avatarThumbnails: Array<{ url: string, width: number, height: number, config: { width: number, height: number, mode: ResizeMode | null, crop: CropMode | null, _note: string | null } | null }> | null } | null, results: Array<{ isin: string, order: number, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, timeSeries: Array<{ timestamp: string, value: number }> | null, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } }> } | null };

export type AddWatchlistItemMutationVariables = Exact<{
  isin: string;
  order?: number | null | undefined;
}>;


export type AddWatchlistItemMutation = { addWatchlistItem: { isin: string, order: number } | null };

export type DeleteWatchlistItemMutationVariables = Exact<{
  isin: string;
}>;


export type DeleteWatchlistItemMutation = { deleteWatchlistItem: boolean | null };

export type UpdateWatchlistItemMutationVariables = Exact<{
  isin: string;
  order: number;
}>;


/**
 * The answer doesn't hold the new `order`, so whoever updates a cached list must take it from the
 * variables.
 */
export type UpdateWatchlistItemMutation = { updateWatchlistItem: { isin: string } | null };

/**
 * With `never` as the type of each value, only an empty object fits.
 */
export type ShareWatchlistMutationVariables = Exact<{ [key: string]: never; }>;


export type ShareWatchlistMutation = { shared: { code: string } | null };
