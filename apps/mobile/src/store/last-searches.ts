import { SearchSection } from '@korvane/search';
import { partition } from 'es-toolkit/array';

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
  /** Whose search it was; nobody else gets to see it. A guest's is that of whoever signs in next. */
  accountId?: number;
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
  const isSame = (entry: SearchedItem) =>
    identity && entry[identity] === item[identity] && entry.accountId === item.accountId;
  return list.filter((entry) => !isSame(entry));
};

/** The item in front of the others; its owner loses their oldest when there are too many. */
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

/** What a guest has looked for joins the searches of whoever signs in. */
export const adoptLastSearches = (accountId: number, list: SearchedItem[]): SearchedItem[] => {
  const [adopted, others] = partition(list, (item) => item.accountId === undefined);
  return adopted.reduceRight((all, item) => withLastSearch({ ...item, accountId }, all), others);
};
