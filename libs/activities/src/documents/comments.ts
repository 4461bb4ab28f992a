import { graphql } from '../generated';

export const GET_COMMENT = graphql(`
  query getComment($id: Int, $languages: [String]!, $skipTranslated: Boolean = false) {
    comment: getComment(id: $id) {
      ...FullComment
    }
  }
`);

/**
 * `$parent` selects the replies to one comment, while `$parent__isnull` separates comments on the
 * post itself from replies.
 */
export const GET_COMMENTS = graphql(`
  query getComments(
    $limit: Int
    $offset: Int
    $activity: String
    $parent: Int
    $parent__isnull: Boolean
    $languages: [String]!
    $skipTranslated: Boolean = false
  ) {
    comments: getComments(
      limit: $limit
      offset: $offset
      activity: $activity
      parent: $parent
      parent__isnull: $parent__isnull
    ) {
      count
      pointer @client
      nextOffset @client
      results {
        ...FullComment
      }
      newComments @client {
        ...FullComment
      }
    }
  }
`);

/**
 * `$parent` is both the id of the comment to load and the filter for its replies. Later pages can
 * set `$skipParent` to avoid loading the comment again.
 */
export const GET_THREAD_COMMENTS = graphql(`
  query getThreadComments(
    $parent: Int
    $limit: Int
    $offset: Int
    $skipParent: Boolean = false
    $languages: [String]!
    $skipTranslated: Boolean = false
  ) {
    comment: getComment(id: $parent) @skip(if: $skipParent) {
      ...FullComment
    }
    thread: getComments(limit: $limit, offset: $offset, parent: $parent) {
      count
      pointer @client
      nextOffset @client
      results {
        ...FullComment
      }
    }
  }
`);

export const GET_COMMENT_INDEX = graphql(`
  query getCommentIndex($id: Int!, $flat: Boolean) {
    index: getCommentIndex(id: $id, flat: $flat)
  }
`);

export const CREATE_COMMENT = graphql(`
  mutation createComment(
    $payload: ActivityCommentCreateInput!
    $languages: [String] = []
    $skipTranslated: Boolean = true
  ) {
    comment: createComment(payload: $payload) {
      ...FullComment
    }
  }
`);

/**
 * Returns only what an edit changes and the `id` that leads to the cached comment, so a former
 * translation isn't replaced by this answer.
 */
export const UPDATE_COMMENT = graphql(`
  mutation updateComment($id: Int!, $payload: ActivityCommentUpdateInput!) {
    comment: updateComment(id: $id, payload: $payload) {
      id
      activity
      message
      tags {
        name
      }
    }
  }
`);

export const DELETE_COMMENT = graphql(`
  mutation deleteComment($id: Int!) {
    deleteComment(id: $id)
  }
`);
