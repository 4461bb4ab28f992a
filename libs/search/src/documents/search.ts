import { graphql } from '../generated';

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

/** The first results of every section at once. */
export const GLOBAL_SEARCH = graphql(`
  query globalSearch($text: String!, $limit: Int, $categories: [InstrumentCategoryEnum]) {
    searchInstruments(text: $text, limit: $limit, categories: $categories) {
      results {
        ...InstrumentSearch
      }
    }
  }
`);
