/*
 * Describes the variables and results of search documents for the compiler; nothing here exists at
 * run time. Query results repeat the fragment fields inline, so each instrument of a result also
 * fits InstrumentSearchFragment.
 */
import type { InstrumentCategoryEnum } from '@korvane/gql';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type InstrumentSearchFragment = { symbol: string, ticker: string | null, category: InstrumentCategoryEnum, short_name: string, logo: string | null, logo_dark: string | null };

export type SearchInstrumentsQueryVariables = Exact<{
  category?: InstrumentCategoryEnum | null | undefined;
  /**
   * A single category is accepted as well as an array, because GraphQL turns a lone input value
   * into a list of one.
   */
  categories?: Array<InstrumentCategoryEnum | null | undefined> | InstrumentCategoryEnum | null | undefined;
  limit?: number | null | undefined;
  text: string;
  offset?: number | null | undefined;
}>;


/**
 * response is null as a whole when the field yields no value; otherwise count and results are both
 * present.
 */
export type SearchInstrumentsQuery = { response: { count: number, results: Array<{ symbol: string, ticker: string | null, category: InstrumentCategoryEnum, short_name: string, logo: string | null, logo_dark: string | null }> } | null };

export type GlobalSearchQueryVariables = Exact<{
  text: string;
  limit?: number | null | undefined;
  categories?: Array<InstrumentCategoryEnum | null | undefined> | InstrumentCategoryEnum | null | undefined;
}>;


export type GlobalSearchQuery = { searchInstruments: { results: Array<{ symbol: string, ticker: string | null, category: InstrumentCategoryEnum, short_name: string, logo: string | null, logo_dark: string | null }> } | null };
