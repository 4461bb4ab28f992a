import { GET_COMMENTS } from '@korvane/activities';
import { useQuery } from '@korvane/query';
import { isNotNullish } from '@korvane/utils';
import { useFeedLanguages } from '../../store/selectors/settings';
import { PAGE_SIZE, useCommentPages } from './use-comment-pages';

/** The comments on a post without the answers to them, page by page. */
export const usePostDetailsComments = (code: string) => {
  const languages = useFeedLanguages();
  const { data, fetchMore, ...query } = useQuery(GET_COMMENTS, {
    variables: { activity: code, parent__isnull: true, languages, offset: 0, limit: PAGE_SIZE },
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !code,
  });
  const { isFetchMore, loadMore, onRetry } = useCommentPages({
    list: data?.comments,
    query,
    fetchPage: (offset) => fetchMore({ variables: { offset, limit: PAGE_SIZE } }),
  });
  const comments = data?.comments?.results?.filter(isNotNullish);
  return {
    comments,
    isFetchMore: isFetchMore || (query.loading && !data),
    onEndReached: loadMore,
    onRetry,
    /** Loads all pages that are shown, not only the first one. */
    refetch: () => query.refetch({ limit: Math.max(comments?.length ?? 0, PAGE_SIZE) }),
  };
};
