import { SearchSection } from '@korvane/search';
import { partition } from 'es-toolkit/array';

/** How many entries each account keeps. */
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
  /** Only this account sees the entry. A guest's entry goes to the next account that signs in. */
  accountId?: number;
}

export const categoryOf = ({ __typename = '' }: SearchedItem): SearchSection =>
  TYPENAME_TO_CATEGORY[__typename] ?? SearchSection.INSTRUMENTS;

/**
 * The field that identifies an entry in its section. Posts have none, and may be in the list twice.
 */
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
  const isSame = (entry: SearchedItem) =>
    identity && entry[identity] === item[identity] && entry.accountId === item.accountId;
  return list.filter((entry) => !isSame(entry));
};

/** Puts the item first. Removes the account's oldest entry if there are too many. */
export const withLastSearch = (item: SearchedItem, list: SearchedItem[]): SearchedItem[] => {
  const [own, others] = partition(
    filterOutItemFromLastSearch(item, list),
    ({ accountId }) => accountId === item.accountId,
  );
  return [
    { lastSearched: true, ...item },
    ...own.slice(0, LAST_SEARCH_BUFFER_LIMIT - 1),
    ...others,
  ];
};

/** Moves a guest's searches to the account that signs in. */
export const adoptLastSearches = (accountId: number, list: SearchedItem[]): SearchedItem[] => {
  const [adopted, others] = partition(list, (item) => item.accountId === undefined);
  return adopted.reduceRight((all, item) => withLastSearch({ ...item, accountId }, all), others);
};
