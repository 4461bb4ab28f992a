import {
  type DocumentNode,
  isFetchingMore,
  type OperationVariables,
  type TypedDocumentNode,
  useQuery,
} from '@korvane/query';
import { useState } from 'react';
import { SEARCH_ACTIVITIES, SEARCH_INSTRUMENTS, SEARCH_PROFILES } from './documents/search';
import type {
  GetActivitiesQuery,
  InstrumentSearchFragment,
  ProfileSearchFragment,
} from './generated';
import { SearchSection } from './sections';

/** What asks for a page of each section. */
const DOCUMENTS: Record<SearchSection, DocumentNode> = {
  [SearchSection.INSTRUMENTS]: SEARCH_INSTRUMENTS,
  [SearchSection.PROFILES]: SEARCH_PROFILES,
  [SearchSection.ACTIVITIES]: SEARCH_ACTIVITIES,
};

/** A post as the lists of posts show it. */
export type FoundActivity = NonNullable<
  NonNullable<GetActivitiesQuery['response']>['results']
>[number];

interface Found {
  [SearchSection.INSTRUMENTS]: InstrumentSearchFragment;
  [SearchSection.PROFILES]: ProfileSearchFragment;
  [SearchSection.ACTIVITIES]: FoundActivity;
}

type Answer<Item> = { response: { count: number | null; results: readonly Item[] } | null };
type Options<Section> = { section: Section; search: string; limit: number };

/** Everything of one section that a text finds, page by page. */
export const useSectionSearch = <Section extends SearchSection>({
  section,
  search,
  limit,
}: Options<Section>) => {
  const document = DOCUMENTS[section] as TypedDocumentNode<
    Answer<Found[Section]>,
    OperationVariables
  >;
  const { data, error, loading, networkStatus, fetchMore, refetch } = useQuery(document, {
    variables: { limit, text: search },
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
    notifyOnNetworkStatusChange: true,
  });
  const results = data?.response?.results ?? [];
  const count = data?.response?.count ?? 0;
  const isFetchMore = isFetchingMore(networkStatus);

  const [failedAt, setFailedAt] = useState<object>();
  const readOn = () => {
    setFailedAt(undefined);
    fetchMore({ variables: { offset: results.length } }).catch(() => setFailedAt(data));
  };

  return {
    data: results,
    loading: loading && !isFetchMore,
    hasResults: results.length > 0 || count > 0,
    isFetchMore,
    onEndReached() {
      if (results.length < count && !loading) readOn();
    },
    error,
    retry: () => void refetch(),
    /** The next page did not come; asks for it again. */
    retryPage: failedAt && failedAt === data ? readOn : undefined,
  };
};
