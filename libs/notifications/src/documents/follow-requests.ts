/*
 * Reads the pending follow requests page by page and sends the answers, one at a time or for many.
 */
import { graphql } from '../generated';

export const GET_PENDING_FOLLOWERS = graphql(`
  query getPendingFollowers($limit: Int, $offset: Int) {
    followers: getPendingFollowers(limit: $limit, offset: $offset) {
      count
      results {
        id
        follower {
          ...BaseProfile
        }
      }
    }
  }
`);

/**
 * The id is enough: removeAnswered evicts PendingFollower:7 from the cache when the answer holds
 * id 7.
 */
export const RESPOND_TO_FOLLOWER_REQUEST = graphql(`
  mutation updatePendingFollower($id: Int!, $payload: FollowerPendingUpdateInput!) {
    updatePendingFollower(id: $id, payload: $payload) {
      id
    }
  }
`);

export const BULK_RESPOND_TO_FOLLOW_REQUEST = graphql(`
  mutation bulkUpdatePendingFollower($payload: FollowerPendingBulkUpdateInput) {
    bulkUpdatePendingFollower(payload: $payload) {
      id
    }
  }
`);
