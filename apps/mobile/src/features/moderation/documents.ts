/*
 * Holds the mutation that changes a post by its `code` and returns its text and media.
 */
import { graphql } from '@korvane/gql';

export const UPDATE_ACTIVITY_BY_MODERATOR = graphql(`
  mutation updateActivityByModerator($code: String!, $payload: ActivityUpdateInput!) {
    activity: updateActivity(code: $code, payload: $payload) {
      code
      id
      description
      description_delta
      media {
        id
        file
      }
    }
  }
`);
