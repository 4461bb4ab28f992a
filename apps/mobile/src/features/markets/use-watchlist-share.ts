import { readUserQuery, useUserId } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { ShareEntity, useSharedCode } from '@korvane/sharing';
import { EVENTS } from '@korvane/utils';
import { createUseShare } from '../../components/share/create-use-share';
import { getPersonalSubject } from '../../components/share/entity-shares';

const useShare = createUseShare({
  entity: ShareEntity.WATCHLIST,
  getSubject: getPersonalSubject(ShareEntity.WATCHLIST),
});

/**
 * Returns a function that shares the user's watchlist. Each call requests a new code by the given
 * mutation, and throws if there is none.
 */
export const useWatchlistShare = (
  mutation: Parameters<typeof useSharedCode<Record<string, never>>>[0],
) => {
  const queryClient = useQueryClient();
  const [, requestCode] = useSharedCode(mutation);
  const payload = { user_id: useUserId(), source: 'watchlist' };
  const share = useShare({ analytics: { event: EVENTS.WATCHLIST_SHARED, payload } });

  return () =>
    share({ entityCode: () => requestCode(), profile: readUserQuery(queryClient)?.profile });
};
