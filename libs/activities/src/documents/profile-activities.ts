import { graphql } from '../generated';

/** The posts that a member has written or bookmarked. */
export const GET_PROFILE_ACTIVITIES = graphql(`
  query getActivities(
    $profile: String
    $isin: String
    $limit: Int
    $offset: Int
    $bookmark_profile: String
    $ordering: String
    $languages: [String]!
    $skipTranslated: Boolean = false
  ) {
    feed: getActivities(
      profile: $profile
      isin: $isin
      limit: $limit
      offset: $offset
      bookmark_profile: $bookmark_profile
      ordering: $ordering
    ) {
      hasMore @client
      count
      results {
        ...Activity
      }
    }
  }
`);

/**
 * Loads the pinned post of a member. The second field reads it from the cache, so that changes are
 * shown.
 */
export const GET_PINNED_ACTIVITY = graphql(`
  query getPinnedActivity(
    $profile: String!
    $languages: [String]!
    $skipTranslated: Boolean = false
  ) {
    activities: getActivities(profile: $profile, limit: 1, pinned: true) {
      results {
        ...Activity
      }
    }
    pinned: getPinnedActivity(profile: $profile) @client {
      ...Activity
    }
  }
`);
