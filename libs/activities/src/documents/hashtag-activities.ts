/*
 * Requests a page of posts with the given tags, together with their total number; `hasMore` is
 * added by the cache.
 */
import { graphql } from '../generated';

export const GET_HASHTAG_ACTIVITIES = graphql(`
  query getActivities(
    $tags: [String]
    $ordering: String
    $limit: Int
    $offset: Int
    $languages: [String]!
    $skipTranslated: Boolean = false
  ) {
    feed: getActivities(
      tags: $tags
      ordering: $ordering
      offset: $offset
      limit: $limit
      languages: $languages
    ) {
      count
      results {
        ...Activity
      }
      hasMore @client
    }
  }
`);
