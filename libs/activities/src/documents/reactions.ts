/*
 * Adds, removes and lists reactions to posts and comments. Both mutations take a `payload`, from
 * which the cache rules read the target and the kind of reaction.
 */
import { graphql } from '../generated';

/**
 * The cache rule spreads this answer into the member's own reaction, so it has to be an object
 * with at least one field.
 */
export const ADD_REACTION = graphql(`
  mutation createReaction($payload: ReactionCreateInput!) {
    result: createReaction(payload: $payload) {
      content_type
    }
  }
`);

export const REMOVE_REACTION = graphql(`
  mutation deleteReactionByContent($payload: ReactionDeleteByContentInput!) {
    result: deleteReactionByContent(payload: $payload)
  }
`);

/**
 * Posts are addressed by `code` here, although the payload of a reaction refers to them by id.
 */
export const GET_ACTIVITY_REACTIONS = graphql(`
  query getActivityReactions(
    $code: String!
    $limit: Int
    $offset: Int
    $profile: String
    $reaction_type: String
  ) {
    reactions: getActivityReactions(
      code: $code
      limit: $limit
      offset: $offset
      profile: $profile
      reaction_type: $reaction_type
    ) {
      count
      results {
        id
        reaction_type
        profile {
          ...BaseProfile
        }
      }
    }
  }
`);

/**
 * Comments use their numeric `id` in both places, so no lookup is needed.
 */
export const GET_COMMENT_REACTIONS = graphql(`
  query getCommentReactions(
    $id: Int!
    $limit: Int
    $offset: Int
    $profile: String
    $reaction_type: String
  ) {
    reactions: getCommentReactions(
      id: $id
      limit: $limit
      offset: $offset
      profile: $profile
      reaction_type: $reaction_type
    ) {
      count
      results {
        id
        reaction_type
        profile {
          ...BaseProfile
        }
      }
    }
  }
`);

export const REACTION_LIST_RESPONSE = graphql(`
  fragment ReactionListResponse on ReactionListResponse {
    count
    results {
      id
      content_type
      reaction_type
      created
      profile {
        ...BaseProfile
      }
    }
  }
`);
