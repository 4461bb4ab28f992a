import { InstrumentCategoryEnum } from '@korvane/gql';
import { isInstrumentCategory } from '@korvane/instruments';
import { createEnumTypeguard, includes } from '@korvane/utils';

/** The sections of search results, in the order in which they are shown. */
export const SearchSection = {
  INSTRUMENTS: 'instruments',
  PROFILES: 'profiles',
  ACTIVITIES: 'activities',
} as const;
export type SearchSection = (typeof SearchSection)[keyof typeof SearchSection];

/** Profiles that the user has blocked, or can block. */
export const BlockedSearchSection = {
  BLOCKED_PROFILES: 'BLOCKED_PROFILES',
  BLOCKING_PROFILES: 'BLOCKING_PROFILES',
} as const;
export type BlockedSearchSection = (typeof BlockedSearchSection)[keyof typeof BlockedSearchSection];

/**
 * Names of all lists on a search screen: sections of results, and categories of popular
 * instruments.
 */
export const SearchCategory = { ...SearchSection, ...InstrumentCategoryEnum } as const;
export type SearchCategory = (typeof SearchCategory)[keyof typeof SearchCategory];

/** The type of a result in analytics events. */
export const SEARCH_SECTION_TO_TYPE: Record<SearchSection, string> = {
  [SearchSection.INSTRUMENTS]: 'instrument',
  [SearchSection.PROFILES]: 'profile',
  [SearchSection.ACTIVITIES]: 'post',
};

export const MOST_SEARCHED_CATEGORIES = [
  InstrumentCategoryEnum.STOCK,
  InstrumentCategoryEnum.ETF,
  InstrumentCategoryEnum.INDEX,
  InstrumentCategoryEnum.CRYPTO,
] as const;

export const isSearchSection = createEnumTypeguard(SearchSection);

export const isMostSearchedCategory = (
  category: string,
): category is (typeof MOST_SEARCHED_CATEGORIES)[number] =>
  includes(MOST_SEARCHED_CATEGORIES, category);

/** Results of every instrument category belong to the section "instruments". */
export const mapSearchCategoryToSection = (category: string): SearchSection =>
  isSearchSection(category) ? category : SearchSection.INSTRUMENTS;

type Lists<Item> = Partial<Record<string, readonly Item[]>>;

/** The entries of a list: search results, or popular instruments of the category. */
export const mapCategoryResultsToSection = <Found, Popular>({
  category,
  searchResults,
  mostSearched,
}: {
  category: string;
  searchResults: Lists<Found>;
  mostSearched: Lists<Popular>;
}): readonly (Found | Popular)[] => {
  if (isSearchSection(category)) return searchResults[category] ?? [];
  return (isInstrumentCategory(category) && mostSearched[category]) || [];
};
