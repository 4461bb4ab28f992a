import { isFetchingMore, useQuery } from '@korvane/query';
import { useState } from 'react';
import { SEARCH_INSTRUMENTS } from './documents/search';
import { SearchSection } from './sections';

/** The sections that can be searched page by page, and what asks for a page of each. */
const DOCUMENTS = { [SearchSection.INSTRUMENTS]: SEARCH_INSTRUMENTS } as const;
export type PagedSection = keyof typeof DOCUMENTS;

type Options = { section: PagedSection; search: string; limit: number };

/** Everything of one section that a text finds, page by page. */
export const useSectionSearch = ({ section, search, limit }: Options) => {
  const { data, error, loading, networkStatus, fetchMore, refetch } = useQuery(DOCUMENTS[section], {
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
