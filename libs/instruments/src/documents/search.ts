/*
 * The instrument search and the fields of one result.
 */
import { graphql } from '../generated';

/**
 * `symbol` must stay selected as the cache key.
 */
export const INSTRUMENT_SEARCH = graphql(`
  fragment InstrumentSearch on InstrumentSearch {
    symbol
    ticker
    category
    short_name
    logo
    logo_dark
  }
`);

/**
 * The cache resolver is registered for `searchInstruments`, not for the alias, and names `offset`
 * and `limit`. Renaming these arguments affects both places.
 */
export const SEARCH_INSTRUMENTS = graphql(`
  query searchInstruments(
    $category: InstrumentCategoryEnum
    $categories: [InstrumentCategoryEnum]
    $limit: Int
    $text: String!
    $offset: Int
  ) {
    response: searchInstruments(
      category: $category
      categories: $categories
      text: $text
      limit: $limit
      offset: $offset
    ) {
      count
      results {
        ...InstrumentSearch
      }
    }
  }
`);
