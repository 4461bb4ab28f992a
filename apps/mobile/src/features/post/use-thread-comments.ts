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
  /** The code of the post. */
  code: string;
  params: {
    /** The ID of the thread's first comment. */
    parent: number;
    /** The ID of the answer at which the thread opens. */
    highlighted?: number;
  };
}

/** The number of answers that are shown before the highlighted one. */
const ANSWERS_BEFORE = 3;

/** A comment with its answers, starting shortly before the highlighted one. */
export const useThreadComments = ({ code, params: { parent, highlighted } }: Options) => {
  const languages = useFeedLanguages();
  const { isLocated, position } = usePosition({ parent, highlighted });
  const { data, fetchMore, ...query } = useQuery(GET_THREAD_COMMENTS, {
    variables: {
      parent,
      languages,
      limit: PAGE_SIZE,
      offset: Math.max(0, position - ANSWERS_BEFORE),
    },
    context: { isListStart: true },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !parent || !code || !isLocated,
  });
  useClearQueryCacheOnUnmount({ queryName: 'getComments', args: { parent } });

  const fetchPage = (offset: number, limit = PAGE_SIZE) =>
    fetchMore({ context: {}, variables: { offset, limit, skipParent: true } });
  const { isFetchMore, loadMore, onRetry } = useCommentPages({
    list: data?.thread,
    query,
    fetchPage,
  });
  const { pointer = 0, results } = data?.thread ?? {};
  const answers = results?.filter(isNotNullish) ?? [];
  return {
    comments: uniqBy([data?.comment, ...answers].filter(isNotNullish), ({ id }) => id),
    /** The number of answers before the first one that is loaded. */
    offset: pointer,
    /** The row of the highlighted answer, once the thread is loaded. */
    highlightedIndex:
      position >= 0 && answers.length > 0 ? Math.min(position, ANSWERS_BEFORE) + 1 : undefined,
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
    /** Loads all pages that are shown, not only the first one. */
    refetch: () =>
      query.refetch(data && { offset: pointer, limit: Math.max(answers.length, PAGE_SIZE) }),
  };
};

/** After this time, the thread opens at its start. */
const POSITION_TIMEOUT_MS = 5_000;

/** The index of the highlighted answer in the thread; -1 if it is unknown. */
const usePosition = ({ parent, highlighted }: Options['params']) => {
  // The parameter is removed after the answer was seen; the position must stay.
  const [id] = useState(highlighted === parent ? undefined : highlighted);
  const { data, loading } = useQuery(GET_COMMENT_INDEX, {
    variables: { id: id ?? 0, flat: true },
    context: { timeLimit: POSITION_TIMEOUT_MS },
    errorPolicy: 'all',
    fetchPolicy: 'network-only',
    skip: !id,
  });
  return { isLocated: !id || !loading, position: data?.index ?? -1 };
};
