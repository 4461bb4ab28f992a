import { createLookup } from '@korvane/gql/src/lookup';
import INSTRUMENT_SEARCH from './documents/INSTRUMENT_SEARCH';
import SEARCH_INSTRUMENTS from './documents/SEARCH_INSTRUMENTS';
import GLOBAL_SEARCH from './documents/GLOBAL_SEARCH';

export const graphql = createLookup({
  "\n  fragment InstrumentSearch on InstrumentSearch {\n    symbol\n    ticker\n    category\n    short_name\n    logo\n    logo_dark\n  }\n": INSTRUMENT_SEARCH,
  "\n  query searchInstruments(\n    $category: InstrumentCategoryEnum\n    $categories: [InstrumentCategoryEnum]\n    $limit: Int\n    $text: String!\n    $offset: Int\n  ) {\n    response: searchInstruments(\n      category: $category\n      categories: $categories\n      text: $text\n      limit: $limit\n      offset: $offset\n    ) {\n      count\n      results {\n        ...InstrumentSearch\n      }\n    }\n  }\n": SEARCH_INSTRUMENTS,
  "\n  query globalSearch($text: String!, $limit: Int, $categories: [InstrumentCategoryEnum]) {\n    searchInstruments(text: $text, limit: $limit, categories: $categories) {\n      results {\n        ...InstrumentSearch\n      }\n    }\n  }\n": GLOBAL_SEARCH,
});
