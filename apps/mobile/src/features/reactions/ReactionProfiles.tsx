/*
 * Loads and lists the members for a single reaction key. The hook's flags lead to a skeleton, a
 * failure with retry, or the list, which gets the callbacks for further pages and for pulling
 * down.
 */
import { useReactionsProfiles } from '@korvane/activities';
import type { CommunityEntity } from '@korvane/profile';
import { LoadFailed } from '../../components/LoadFailed';
import { ProfileList } from '../../components/people/ProfileList';
import { ProfileListSkeleton } from '../../components/people/ProfileListSkeleton';
import { PAGE_PADDING } from '../../controls/page-layout';
import { useRefresh } from '../../hooks/use-refresh';
import type { ReactionsEntity } from './use-reactions-entity-query';

type Props = {
  /**
   * Either the kind of a reaction or ALL_REACTIONS, as it comes from the route's key.
   */
  activeReaction: string;
  entity: ReactionsEntity;
  entityType: CommunityEntity;
};

/** The members who have reacted, for one tab. */
export const ReactionProfiles = ({ activeReaction, entity, entityType }: Props) => {
  const { profiles, isLoading, hasFailed, fetchMore, refetch, retryPage } = useReactionsProfiles({
    selectedReaction: activeReaction,
    entity,
    entityType,
  });
  // Pulling down and the retry button run the same refetch, but only the pull sets isRefreshing.
  const [isRefreshing, refresh] = useRefresh(refetch);

  if (isLoading) return <ProfileListSkeleton />;
  if (hasFailed) return <LoadFailed onRetry={refetch} />;
  return (
    <ProfileList
      contentContainerStyle={CONTENT}
      data={profiles}
      onEndReached={fetchMore}
      onRefresh={refresh}
      onRetryPage={retryPage}
      refreshing={isRefreshing}
      showMenu={false}
    />
  );
};

/**
 * Defined outside the component so that the list receives the same object on each render.
 */
const CONTENT = { paddingHorizontal: PAGE_PADDING };
