import { isFetchingMore, type NetworkStatus } from '@korvane/query';
import { useState } from 'react';
import { useRefetchWhenPossible } from '../../hooks/use-refetch-when-possible';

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
  const [page, setPage] = useState<'loading' | 'failed'>();
  // The status changes shortly before a failure is known here. If the list drew nothing below the
  // comments in between, its height would change, and it would request the page again.
  const isFetchMore = page === 'loading' || isFetchingMore(query.networkStatus);

  // The API also counts comments that no longer exist, so a list may end before its count: at the place
  // where the next page brought nothing.
  const place = list ? `${list.nextOffset} of ${list.count}` : undefined;
  const [lastPlace, setLastPlace] = useState<string>();
  if (lastPlace && lastPlace !== place) setLastPlace(undefined);

  const loadNext = async () => {
    if (!list || list.nextOffset >= list.count || place === lastPlace) return;
    setPage('loading');
    const { error } = await fetchPage(list.nextOffset).catch((error: unknown) => ({ error }));
    setPage(error ? 'failed' : undefined);
    if (!error) setLastPlace(place);
  };
  // Lists report the same end only once, so it also counts while the comments are loaded again.
  const loadWhenPossible = useRefetchWhenPossible(!query.loading, loadNext);
  const loadMore = () => {
    if (list && !isFetchMore) loadWhenPossible();
  };
  const isListFailed = !list && !query.loading && Boolean(query.error);
  const retryPage = page === 'failed' && !isFetchMore ? loadMore : undefined;
  return {
    isFetchMore,
    loadMore,
    /** Set if the list or its next page couldn't be loaded. */
    onRetry: isListFailed ? () => query.refetch() : retryPage,
  };
};
