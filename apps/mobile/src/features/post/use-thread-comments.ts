import { GET_COMMENT_INDEX, GET_THREAD_COMMENTS } from '@korvane/activities';
import { useClearQueryCacheOnUnmount, useQuery } from '@korvane/query';
import { isNotNullish } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { useState } from 'react';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';
import { useFeedLanguages } from '../../store/selectors/settings';
import { getOutcome } from './outcome';
import { PAGE_SIZE, useCommentPages } from './use-comment-pages';

interface Options {
  /** The post's. */
  code: string;
  params: {
    /** The comment that began the thread. */
    parent: number;
    /** The answer to open the thread at. */
    highlighted?: number;
  };
}

/** How many answers are shown before the one that the thread opens at. */
const LEAD = 3;

/** A comment with the answers to it, from a few before the highlighted one on. */
export const useThreadComments = ({ code, params: { parent, highlighted } }: Options) => {
  const languages = useFeedLanguages();
  const { isLocated, position } = usePosition({ parent, highlighted });
  const { data, fetchMore, ...query } = useQuery(GET_THREAD_COMMENTS, {
    variables: { parent, languages, limit: PAGE_SIZE, offset: Math.max(0, position - LEAD) },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !parent || !code || !isLocated,
  });
  useClearQueryCacheOnUnmount({ queryName: 'getComments', args: { parent } });

  const fetchPage = (offset: number, limit = PAGE_SIZE) =>
    fetchMore({ variables: { offset, limit, skipParent: true } });
  const { isFetchMore, loadMore, onRetry } = useCommentPages({
    list: data?.thread,
    query,
    fetchPage,
  });
  const { pointer = 0, results } = data?.thread ?? {};
  const answers = results?.filter(isNotNullish) ?? [];
  return {
    comments: uniqBy([data?.comment, ...answers].filter(isNotNullish), ({ id }) => id),
    /** How many answers lie before the first one that is loaded. */
    offset: pointer,
    /** The row with the highlighted answer, once the thread has opened. */
    highlightedIndex:
      position >= 0 && answers.length > 0 ? Math.min(position, LEAD) + 1 : undefined,
    isFetchMore,
    onEndReached: ({ distanceFromEnd }: { distanceFromEnd: number }) =>
      distanceFromEnd >= 0 && loadMore(),
    async onLoadPreviousComments() {
      const { error } = await fetchPage(0, pointer);
      if (error) throw error;
      runListLinearLayoutAnimation();
    },
    onRetry,
    outcome: getOutcome({
      error: query.error,
      isFound: Boolean(data?.comment),
      loading: query.loading || !isLocated,
    }),
    /** Brings all that is shown, not only the first page. */
    refetch: () => query.refetch({ offset: pointer, limit: Math.max(answers.length, PAGE_SIZE) }),
  };
};

/** Nobody waits longer for it: the thread then opens at its start. */
const TIME_LIMIT = 5_000;

/** Where the highlighted answer stands among the others; -1 if there is none, or nobody knows. */
const usePosition = ({ parent, highlighted }: Options['params']) => {
  // The highlight goes when it was seen, and the list stays where it is.
  const [id] = useState(highlighted === parent ? undefined : highlighted);
  const { data, loading } = useQuery(GET_COMMENT_INDEX, {
    variables: { id: id ?? 0, flat: true },
    context: { timeLimit: TIME_LIMIT },
    errorPolicy: 'all',
    fetchPolicy: 'network-only',
    skip: !id,
  });
  return { isLocated: !id || !loading, position: data?.index ?? -1 };
};
