/*
 * Reads the signed-in member's follow of one profile from the cache and offers the functions that
 * change it. Each change gives `changeRelation` two things: `getVariables`, which decides from the
 * known relation whether a request is needed, and `expected`, the answer assumed until the real
 * one arrives. The flags derive from the cached follow, so they change along with the expected
 * answer.
 */
import { useQueryClient } from '@korvane/query';
import { FOLLOW, UNFOLLOW, UPDATE_FOLLOW } from '../documents/relations';
import { getRefusalText } from '../reports/refusal-text';
import { FOLLOW_STATUS, RelationsTypes } from '../vocabulary';
import { changeRelation } from './change-relation';
import { getFollowOptimistic, PLACEHOLDER_ID } from './expected-answers';
import { type RelatedProfile, useRelation } from './relations';

/**
 * Follows, unfollows and mutes a profile. The functions reject when the server refuses the change.
 */
export const useFollowRelations = ({ id, is_public }: Pick<RelatedProfile, 'id' | 'is_public'>) => {
  const client = useQueryClient();
  const following = useRelation(id, RelationsTypes.RELATION_FOLLOWING);
  const followStatus = following?.status;
  const isFollowing = followStatus === FOLLOW_STATUS.ACCEPTED;
  // Also true if there is no follow at all, so it says something only together with `isFollowing`.
  const isMuted = following?.send_notification !== true;

  const follow = (): Promise<unknown> => {
    const variables = { payload: { followee: id, send_notification: true } };
    return changeRelation(client, {
      mutation: FOLLOW,
      profileId: id,
      // Sends nothing if the profile is followed or a request is open. A rejected request doesn't
      // count as asked, so it doesn't stop a new one.
      getVariables: (known) => (isAsked(known.following?.status) ? null : variables),
      expected: { variables, result: getFollowOptimistic({ id, is_public }) },
      errorText: (error) => getRefusalText(error, 'relations:follow_refused'),
    });
  };

  const unfollow = (): Promise<unknown> =>
    changeRelation(client, {
      mutation: UNFOLLOW,
      profileId: id,
      // Without a known follow there is nothing to delete, and no variables are given. The id
      // comes from the known relation, because the render may not have the server's id yet.
      getVariables: (known) => known.following && { id: known.following.subscription_id },
      expected: {
        variables: { id: following?.subscription_id ?? PLACEHOLDER_ID },
        result: { result: true },
      },
    });

  const toggleMute = async () => {
    if (!following || !isFollowing) return;
    // The new value is the current `isMuted`: a muted profile (true) gets `send_notification:
    // true`, and one that isn't muted gets false.
    const payload = { send_notification: isMuted };
    await changeRelation(client, {
      mutation: UPDATE_FOLLOW,
      profileId: id,
      // Skips the request if the known follow already has the wanted value. `isMuted` is the value
      // from the render in which the button was pressed.
      getVariables: ({ following: known }) =>
        known && known.send_notification !== isMuted && { id: known.subscription_id, payload },
      expected: {
        variables: { id: following.subscription_id, payload },
        result: {
          result: {
            __typename: 'Follower',
            id: following.subscription_id,
            followee: id,
            status: followStatus,
            ...payload,
          },
        },
      },
    });
  };

  return {
    followStatus,
    isRejected: followStatus === FOLLOW_STATUS.REJECTED,
    isFollowing,
    isPending: followStatus === FOLLOW_STATUS.PENDING,
    isMuted,
    /** The server has answered that there is neither a follow nor a request for one. */
    isGuest: following !== undefined && !followStatus,
    follow,
    unfollow,
    toggleMute,
  };
};

/** The profile is followed already, or a request is open. */
const isAsked = (status: unknown) =>
  status === FOLLOW_STATUS.ACCEPTED || status === FOLLOW_STATUS.PENDING;
