import { FOLLOW_STATUS } from '../vocabulary';
import type { RelatedProfile } from './relations';

/** The id of a record that the server hasn't created yet. It is never sent. */
export const PLACEHOLDER_ID = -1;

export const getFollowOptimistic = ({
  id,
  is_public,
}: Pick<RelatedProfile, 'id' | 'is_public'>) => ({
  result: {
    __typename: 'Follower',
    id: PLACEHOLDER_ID,
    followee: id,
    send_notification: true,
    status: is_public ? FOLLOW_STATUS.ACCEPTED : FOLLOW_STATUS.PENDING,
  },
});

export const getBlockedProfileOptimistic = ({
  isHard,
  profile,
}: {
  isHard: boolean;
  profile: Pick<RelatedProfile, 'id'>;
}) => ({
  blocked: {
    __typename: 'BlockedProfile',
    id: PLACEHOLDER_ID,
    created: new Date().toString(),
    is_hard: isHard,
    profile,
  },
});
