import { InstrumentCategoryEnum } from '@korvane/gql';
import { isInstrumentCategory } from '@korvane/instruments';
import { createEnumTypeguard, includes } from '@korvane/utils';

/** What a search finds, in the order in which it is shown. */
export const SearchSection = {
  INSTRUMENTS: 'instruments',
  PROFILES: 'profiles',
  ACTIVITIES: 'activities',
} as const;
export type SearchSection = (typeof SearchSection)[keyof typeof SearchSection];

/** People whom the signed-in person has blocked, or may want to. */
export const BlockedSearchSection = {
  BLOCKED_PROFILES: 'BLOCKED_PROFILES',
  BLOCKING_PROFILES: 'BLOCKING_PROFILES',
} as const;
export type BlockedSearchSection = (typeof BlockedSearchSection)[keyof typeof BlockedSearchSection];

/** Each names one list of a search screen: of what was found, or of what is popular. */
export const SearchCategory = { ...SearchSection, ...InstrumentCategoryEnum } as const;
export type SearchCategory = (typeof SearchCategory)[keyof typeof SearchCategory];

/** How reports name a result. */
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

/** The results of every category of instruments are instruments. */
export const mapSearchCategoryToSection = (category: string): SearchSection =>
  isSearchSection(category) ? category : SearchSection.INSTRUMENTS;

type Lists<Item> = Partial<Record<string, readonly Item[]>>;

/** What a category's list holds: something found, or what is popular of its kind. */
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
