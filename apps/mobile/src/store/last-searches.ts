import { SearchSection } from '@korvane/search';

/** The most entries that the list keeps. */
export const LAST_SEARCH_BUFFER_LIMIT = 10;

export const TYPENAME_TO_CATEGORY: Record<string, SearchSection | undefined> = {
  Activity: SearchSection.ACTIVITIES,
  InstrumentSearch: SearchSection.INSTRUMENTS,
  Instrument: SearchSection.INSTRUMENTS,
  Profile: SearchSection.PROFILES,
};

/** An instrument, a person or a post, as the search returned it. */
export interface SearchedItem {
  __typename?: string;
  id?: number | string;
  symbol?: string;
  lastSearched?: boolean;
}

export const categoryOf = ({ __typename = '' }: SearchedItem): SearchSection =>
  TYPENAME_TO_CATEGORY[__typename] ?? SearchSection.INSTRUMENTS;

/** By which field two entries of a section are the same; posts are kept as often as opened. */
const IDENTITIES: Record<string, 'id' | 'symbol' | undefined> = {
  [SearchSection.INSTRUMENTS]: 'symbol',
  [SearchSection.PROFILES]: 'id',
};

export const filterOutItemFromLastSearch = (
  item: SearchedItem,
  list: SearchedItem[],
  category: string = categoryOf(item),
): SearchedItem[] => {
  const identity = IDENTITIES[category];
  return identity ? list.filter((entry) => entry[identity] !== item[identity]) : list;
};

/** The item in front of the others, which lose their oldest when there are too many. */
export const withLastSearch = (item: SearchedItem, list: SearchedItem[]): SearchedItem[] => [
  { lastSearched: true, ...item },
  ...filterOutItemFromLastSearch(item, list).slice(0, LAST_SEARCH_BUFFER_LIMIT - 1),
];
