/*
 * Runs the query that belongs to a section and loads further pages when the end of the list is
 * reached. The answers are read in one shape, a count and a list of results, so paging works alike
 * for all sections; only blocked profiles are unwrapped at the end. The number of results loaded
 * so far drives the paging: it is the offset of the next page, and comparing it with the count
 * tells whether there is more.
 */
import { GET_BLOCKED_USERS } from '@korvane/profile';
import {
  type DocumentNode,
  isFetchingMore,
  type OperationVariables,
  type TypedDocumentNode,
  useFailedPage,
  useQuery,
} from '@korvane/query';
import { SEARCH_ACTIVITIES, SEARCH_INSTRUMENTS, SEARCH_PROFILES } from './documents/search';
import type {
  GetActivitiesQuery,
  InstrumentSearchFragment,
  ProfileSearchFragment,
} from './generated';
import { BlockedSearchSection, SearchSection } from './sections';

const { BLOCKED_PROFILES, BLOCKING_PROFILES } = BlockedSearchSection;

export type SearchedSection = BlockedSearchSection | SearchSection;

/** The query for each section. */
const DOCUMENTS: Record<SearchedSection, DocumentNode> = {
  [SearchSection.INSTRUMENTS]: SEARCH_INSTRUMENTS,
  [SearchSection.PROFILES]: SEARCH_PROFILES,
  [SearchSection.ACTIVITIES]: SEARCH_ACTIVITIES,
  [BLOCKED_PROFILES]: GET_BLOCKED_USERS,
  [BLOCKING_PROFILES]: SEARCH_PROFILES,
};

/** A post with all fields that lists of posts show. */
export type FoundActivity = NonNullable<
  NonNullable<GetActivitiesQuery['response']>['results']
>[number];

type BlockedPerson = Pick<
  ProfileSearchFragment,
  'avatarThumbnails' | 'blocked' | 'first_name' | 'id' | 'is_public' | 'last_name' | 'username'
>;

interface Found {
  [SearchSection.INSTRUMENTS]: InstrumentSearchFragment;
  [SearchSection.PROFILES]: ProfileSearchFragment;
  [SearchSection.ACTIVITIES]: FoundActivity;
  /**
   * The person after unwrapping. The entries in the answer hold it under `profile`, which the
   * types don't show.
   */
  [BLOCKED_PROFILES]: BlockedPerson;
  [BLOCKING_PROFILES]: ProfileSearchFragment;
}

type Answer<Item> = { response: { count: number | null; results: readonly Item[] } | null };
type Options<Section> = { section: Section; search: string; limit: number };

/** All results of one section, loaded page by page. */
export const useSectionSearch = <Section extends SearchedSection>({
  section,
  search,
  limit,
}: Options<Section>) => {
  const document = DOCUMENTS[section] as TypedDocumentNode<
    Answer<Found[Section]>,
    OperationVariables
  >;
  const { data, error, loading, networkStatus, fetchMore, refetch } = useQuery(document, {
    // Some queries call the text `search`, others `text`.
    variables: { limit, search, text: search },
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
    notifyOnNetworkStatusChange: true,
  });
  const results = data?.response?.results ?? [];
  const count = data?.response?.count ?? 0;
  // Tells a further page from a first load, so that `loading` below stays false while a page is
  // added.
  const isFetchMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(`${section} ${search}`, results.length);
  const readOn = () => {
    // The empty `catch` keeps a failed page from becoming an unhandled rejection; `isPageFailed`
    // tells of it instead.
    watchPage(fetchMore({ variables: { offset: results.length } })).catch(() => {});
  };

  return {
    data: section === BLOCKED_PROFILES ? results.map(getBlockedPerson) : results,
    loading: loading && !isFetchMore,
    hasResults: results.length > 0 || count > 0,
    isFetchMore,
    onEndReached() {
      // With 20 of 45 results this asks for offset 20, and at 45 it stops. A missing count became
      // 0 above, which ends the paging too. While a request runs, reaching the end again does
      // nothing.
      if (results.length < count && !loading) readOn();
    },
    error,
    retry: () => void refetch(),
    /** Set if the next page couldn't be loaded. Calling it tries again. */
    retryPage: isPageFailed ? readOn : undefined,
  };
};

/** A block has the profile that was blocked. */
const getBlockedPerson = <Item>(block: Item) => (block as { profile: Item }).profile;
