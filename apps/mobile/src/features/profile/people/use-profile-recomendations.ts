import { useIsLoggedIn, useUserId } from '@korvane/auth';
import { useFollowSuggestions } from '@korvane/profile';
import { makeVar, useFailedPage, useReactiveVar } from '@korvane/query';
import { useOneAtATime } from '@korvane/utils';
import { runListLinearLayoutAnimation } from '../../../navigation/layout-animations';

const PAGE = { limit: 10, offset: 0 };

/**
 * Suggestions that each member has dismissed. Kept in memory only; the server doesn't know them.
 */
const dismissals = makeVar<readonly { by: number; id: number }[]>([]);

/** Suggested members to follow, page by page. */
export const useProfileRecomendations = () => {
  const by = useUserId();
  const isLoggedIn = useIsLoggedIn();
  const alone = useOneAtATime();
  const result = useFollowSuggestions({ skip: !isLoggedIn, variables: PAGE });
  const suggestions = result.data?.suggestions;
  // The offset of the next page counts the dismissed ones as well, because the server does.
  const loaded = suggestions?.results ?? [];
  const dismissed = new Set(
    useReactiveVar(dismissals).flatMap((dismissal) => (dismissal.by === by ? dismissal.id : [])),
  );
  const data = loaded.filter(({ id }) => !dismissed.has(id));

  const deleteSuggestion = (id: number) => {
    runListLinearLayoutAnimation();
    dismissals([...dismissals(), { by, id }]);
  };

  const [isPageFailed, watchPage] = useFailedPage(String(by), loaded.length);
  const fetchMoreData = async () => {
    if (result.loading || !suggestions) return;
    if (suggestions.count && loaded.length >= suggestions.count) return;
    const next = { limit: PAGE.limit, offset: loaded.length };
    await alone(() => watchPage(result.fetchMore({ variables: next })).catch(() => {}));
  };

  return {
    ...result,
    data,
    count: data.length,
    isInitialLoading: result.queryStatus.initialLoading,
    deleteSuggestion,
    fetchMoreData,
    /** Set if the next page couldn't be loaded. Calling it tries again. */
    retryPage: isPageFailed ? fetchMoreData : undefined,
  };
};
