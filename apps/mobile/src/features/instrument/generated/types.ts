/*
 * Types the variables and the answer of the query for an instrument's transactions.
 */
import type { InstrumentCategoryEnum } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetInstrumentTransactionsQueryVariables = Exact<{
  /**
   * The one required variable; paging and the filter can be left out or null.
   */
  isin: string;
  limit?: number | null | undefined;
  offset?: number | null | undefined;
  /**
   * Takes a single string besides a list, since GraphQL reads a single value as a list of one.
   */
  transaction_type__in?: Array<string | null | undefined> | string | null | undefined;
}>;


/**
 * Null is possible at three levels: `transactions` as a whole, and `destination` and `instrument`
 * of a result.
 */
export type GetInstrumentTransactionsQuery = { transactions: { count: number, results: Array<{ id: number, description: string | null, is_price_estimated: boolean, is_timestamp_estimated: boolean, isin: string, price: number, security_name: string, source: string | null, costs: number, taxes: number, timestamp: string, transaction_type: string, units: number, dashboard: number, costs_currency: string, price_currency: string, taxes_currency: string, destination: { address: string | null } | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } | null }> } | null };
