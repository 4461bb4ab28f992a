import { Analytics, EVENTS } from '@korvane/utils';
import { defaultProfile, type RelatedProfile } from './relations';
import { useRelations } from './use-relations';

/**
 * The press handler of a follow button: it unblocks, unfollows or follows, depending on the
 * relation. It never rejects, because the button itself shows that a change has failed.
 */
export const useFollowClick = (
  profile: RelatedProfile = defaultProfile,
  onFollowed?: () => void,
) => {
  const relations = useRelations(profile);

  const takeNextStep = async () => {
    if (relations.isMe) return;
    const { follow, isBlocked, isFollowing, isPending, isRejected, unblock, unfollow } = relations;
    if (isBlocked) return unblock();
    if (isFollowing || isPending) return unfollow();
    if (isRejected) {
      await unfollow();
      return follow();
    }
    await follow();
    const { is_public, username } = profile;
    Analytics.log(EVENTS.PROFILE_FOLLOWED, { username, is_public });
    onFollowed?.();
  };

  return () => takeNextStep().catch(() => {});
};
