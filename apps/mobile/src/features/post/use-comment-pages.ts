import { isFetchingMore, type NetworkStatus } from '@korvane/query';
import { useState } from 'react';

/** The number of comments per page. */
export const PAGE_SIZE = 10;

interface Options {
  /** The loaded part of the list. */
  list?: { count: number; nextOffset: number } | null;
  query: { error?: Error; loading: boolean; networkStatus: NetworkStatus; refetch: () => unknown };
  fetchPage: (offset: number) => Promise<{ error?: unknown }>;
}

/** Loads the next page of comments at the end of the list, and reports failures. */
export const useCommentPages = ({ fetchPage, list, query }: Options) => {
  const [isPageFailed, setPageFailed] = useState(false);
  const isFetchMore = isFetchingMore(query.networkStatus);

  const loadMore = async () => {
    if (!list || query.loading || list.nextOffset >= list.count) return;
    setPageFailed(false);
    const { error } = await fetchPage(list.nextOffset).catch((error: unknown) => ({ error }));
    setPageFailed(Boolean(error));
  };
  const isListFailed = !list && !query.loading && Boolean(query.error);
  const retryPage = isPageFailed && !isFetchMore ? loadMore : undefined;
  return {
    isFetchMore,
    loadMore,
    /** Set if the list or its next page couldn't be loaded. */
    onRetry: isListFailed ? () => query.refetch() : retryPage,
  };
};
