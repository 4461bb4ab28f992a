/*
 * Defines the requests for a single post, which is addressed by its `code`. The cache rules for
 * pins, bookmarks and votes belong to the field names and read the arguments `code` and
 * `vote_isin`, so these can't be renamed here alone, while an alias such as `result` has no effect
 * on them.
 */
import { graphql } from '../generated';

export const GET_ACTIVITY = graphql(`
  query getActivity($code: String!, $languages: [String]!, $skipTranslated: Boolean = false) {
    activity: getActivity(code: $code) {
      ...Activity
    }
  }
`);

export const DELETE_ACTIVITY = graphql(`
  mutation deleteActivity($code: String!) {
    deleteActivity(code: $code)
  }
`);

export const PIN_ACTIVITY = graphql(`
  mutation pinActivity($code: String!) {
    result: pinActivity(code: $code)
  }
`);

export const UNPIN_ACTIVITY = graphql(`
  mutation unpinActivity($code: String!) {
    result: unpinActivity(code: $code)
  }
`);

export const BOOKMARK_ACTIVITY = graphql(`
  mutation bookmarkActivity($code: String!) {
    result: bookmarkActivity(code: $code)
  }
`);

export const DELETE_BOOKMARK_ACTIVITY = graphql(`
  mutation deleteBookmarkActivity($code: String!) {
    result: deleteBookmarkActivity(code: $code)
  }
`);

export const CREATE_ACTIVITY_VOTE = graphql(`
  mutation createActivityVote($code: String!, $vote_isin: String!) {
    result: createActivityVote(code: $code, vote_isin: $vote_isin)
  }
`);

/**
 * The defaults let callers pass only `code` and `payload`. The two language variables are there
 * for the `Activity` fragment.
 */
export const UPDATE_ACTIVITY = graphql(`
  mutation updateActivity(
    $code: String!
    $payload: ActivityUpdateInput!
    $languages: [String]! = []
    $skipTranslated: Boolean = true
  ) {
    activity: updateActivity(code: $code, payload: $payload) {
      ...Activity
    }
  }
`);

/**
 * Selects just a few plain fields, so the answer doesn't carry the whole post as the mutation
 * above does.
 */
export const UPDATE_ACTIVITY_TS = graphql(`
  mutation updateActivity($code: String!, $payload: ActivityUpdateInput!) {
    activity: updateActivity(code: $code, payload: $payload) {
      id
      code
      activity_type
      is_time_sensitive
    }
  }
`);
