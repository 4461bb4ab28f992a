/*
 * Loads follow suggestions for a logged-in user, extends them by offset and can drop one from the
 * cached list. The list is read from the query result, so a cache change shows up without local
 * state.
 */
import { useIsLoggedIn } from '@korvane/auth';
import { GET_FOLLOW_SUGGESTION, useFollowSuggestions } from '@korvane/profile';
import { useQueryClient } from '@korvane/query';
import { useOneAtATime } from '@korvane/utils';
import { runListLinearLayoutAnimation } from '../../navigation/layout-animations';

/**
 * The query and `deleteSuggestion` share these variables, so the removal addresses the same cached
 * entry that the list reads.
 */
const PAGE = { limit: 10, offset: 0 };

/** People whom one might want to follow, page after page. */
export const useProfileRecomendations = () => {
  const client = useQueryClient();
  const isLoggedIn = useIsLoggedIn();
  const alone = useOneAtATime();
  const result = useFollowSuggestions({ skip: !isLoggedIn, variables: PAGE });
  const suggestions = result.data?.suggestions;
  const data = suggestions?.results ?? [];

  /** The server isn't told. */
  const deleteSuggestion = (id: number) => {
    runListLinearLayoutAnimation();
    client.getCache().updateQuery({ query: GET_FOLLOW_SUGGESTION, variables: PAGE }, (cached) => {
      if (!cached?.suggestions) return;
      const results = cached.suggestions.results.filter((profile) => profile.id !== id);
      return { suggestions: { ...cached.suggestions, results } };
    });
  };

  const fetchMoreData = async (variables?: object) => {
    // With a `count` of 25, paging stops at 25 rows; a missing or zero `count` doesn't stop it.
    if (result.loading || (suggestions?.count && data.length >= suggestions.count)) return;
    // Limit and offset come last, so they override the caller's: with 10 rows loaded, the offset
    // is 10.
    const next = { ...variables, limit: PAGE.limit, offset: data.length };
    await alone(() => result.fetchMore({ variables: next }));
  };

  return {
    ...result,
    data,
    count: data.length,
    isInitialLoading: result.queryStatus.initialLoading,
    deleteSuggestion,
    fetchMoreData,
  };
};
