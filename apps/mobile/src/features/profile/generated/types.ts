import type { InstrumentCategoryEnum } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type GetProfileWatchlistQueryVariables = Exact<{
  username: string;
  currency: string;
}>;


export type GetProfileWatchlistQuery = { profile: { watchlist: Array<{ is_default: boolean, isin: string, order: number, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null, currency: string, noIntradayData: boolean, eodValue: { value: number, timestamp: string | null, currency: string | null } | null, lastValue: { value: number, timestamp: string | null, currency: string | null } | null } }> | null } | null };

export type GetProfileDashboardQueryVariables = Exact<{
  username: string;
}>;


export type GetProfileDashboardQuery = { profile: { aggregatedDashboard: { is_sample: boolean, positions: Array<{ isin: string, units: number, opened: string, closed: string | null, trades: number, original_currency: string, unrealized_gain_purchase_price: number, capital_invested: number, realized_gain_purchase_price: number, realized_gain_selling_price: number, simple_base: number, name: string, quote: { value: number, timestamp: string | null } | null, lastValue: { value: number, timestamp: string | null } | null, instrument: { category: InstrumentCategoryEnum, logo: string | null, logo_dark: string | null, name: string, short_name: string, symbol: string, ticker: string | null } }> } | null } | null };
