export {
  ACTIVITY_SEARCH,
  GLOBAL_SEARCH,
  INSTRUMENT_SEARCH,
  PROFILE_SEARCH,
  SEARCH_ACTIVITIES,
  SEARCH_INSTRUMENTS,
  SEARCH_PROFILES,
} from './documents/search';
export { GET_MOST_SEARCHED } from './documents/top-lists';
export type { InstrumentSearchFragment } from './generated';
export {
  BlockedSearchSection,
  isMostSearchedCategory,
  isSearchSection,
  MOST_SEARCHED_CATEGORIES,
  mapCategoryResultsToSection,
  mapSearchCategoryToSection,
  SEARCH_SECTION_TO_TYPE,
  SearchCategory,
  SearchSection,
} from './sections';
export {
  searchHashtagSuggestions,
  searchInstrumentsSuggestions,
  searchProfilesSuggestions,
} from './suggestions';
export { useGlobalSearch } from './use-global-search';
export { useInstrumentsDailyTop } from './use-instruments-daily-top';
export {
  groupMostSearched,
  useMostSearched,
  useMostSearchedByCategory,
} from './use-most-searched';
export { type FoundActivity, type SearchedSection, useSectionSearch } from './use-section-search';
export { type TopMover, useTopMovers } from './use-top-movers';
