import { isFetchingMore, type NetworkStatus } from '@korvane/query';
import { useState } from 'react';

/** How many comments a page has. */
export const PAGE_SIZE = 10;

interface Options {
  /** As far as it is loaded. */
  list?: { count: number; nextOffset: number } | null;
  query: { error?: Error; loading: boolean; networkStatus: NetworkStatus; refetch: () => unknown };
  fetchPage: (offset: number) => Promise<{ error?: unknown }>;
}

/** Continues a list of comments when its end is reached, and says when that fails. */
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
    /** Given when something is missing at the end. */
    onRetry: isListFailed ? () => query.refetch() : retryPage,
  };
};
