import { FOLLOW_STATUS, loadBothProfiles, removeFollower } from '@korvane/profile';
import { deleteOnce, reportRevertedChange, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import {
  BULK_RESPOND_TO_FOLLOW_REQUEST,
  RESPOND_TO_FOLLOWER_REQUEST,
} from '../documents/follow-requests';
import { QUERIES_TO_REFETCH, renewLists } from './renew-lists';

export type FollowAnswer = (typeof FOLLOW_STATUS)['ACCEPTED' | 'REJECTED'];

/**
 * Returns a function that accepts or rejects a follow request. It shows an error when that fails.
 */
export const useAnswerOnFollowRequest = (requestId: number, username: string) => {
  const client = useQueryClient();
  return async (status: FollowAnswer) => {
    // Only the cache rules read `since`. It isn't sent.
    const variables = { id: requestId, payload: { status }, since: Date.now() };
    const answer = deleteOnce(client, {
      // An answered request no longer exists, as if it were deleted.
      mutation: RESPOND_TO_FOLLOWER_REQUEST,
      variables,
      result: { updatePendingFollower: { __typename: 'Follower', id: requestId } },
      // Another device may have accepted it, or this one without getting the answer.
      whenGone: () => status === FOLLOW_STATUS.REJECTED && removeFollower(client, username),
    });
    const isGone = await reportRevertedChange(answer);
    renewLists(client, QUERIES_TO_REFETCH);
    Analytics.log(EVENTS[status], { username });
    // Perhaps another device has given another answer, or the member has withdrawn the request.
    if (isGone) await loadBothProfiles(client, username);
  };
};

/** Returns a function that answers all follow requests at once. */
export const useBulkAnswerOnFollowRequests = () => {
  const client = useQueryClient();
  return async (status: FollowAnswer) => {
    const payload = { all_pending: true, status, followers: [] };
    const variables = { payload, since: Date.now() };
    await client.mutate(BULK_RESPOND_TO_FOLLOW_REQUEST, { variables });
    renewLists(client, QUERIES_TO_REFETCH);
  };
};
