import { graphql } from '../generated';

/** What somebody has written, or the posts that they have marked. */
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

/** The API brings the post that somebody keeps on top; the cache follows it when that changes. */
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
