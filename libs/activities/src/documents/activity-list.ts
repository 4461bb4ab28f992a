/*
 * Requests a filtered page of posts, or just their number: `$without_results` leaves out `results`
 * but keeps `count`. It has no default, so callers must decide. `hasMore` is worked out in the
 * cache and not requested.
 */
import { graphql } from '../generated';

export const GET_ACTIVITIES = graphql(`
  query getActivities(
    $activity_type: String
    $exclude_activity_types: [String]
    $languages: [String]!
    $limit: Int!
    $offset: Int!
    $ordering: String
    $symbol: String
    $tags: [String]
    $without_results: Boolean!
    $skipTranslated: Boolean = false
  ) {
    activities: getActivities(
      activity_type: $activity_type
      activity_type__not_in: $exclude_activity_types
      isin: $symbol
      languages: $languages
      limit: $limit
      offset: $offset
      ordering: $ordering
      tags: $tags
    ) {
      count
      hasMore @client
      results @skip(if: $without_results) {
        ...Activity
      }
    }
  }
`);
