/*
 * Requests a page of the feed, with advertisements in the same answer if `$skipAds` is set to
 * false. `$feedLanguages` limits which posts are returned and is left undefined for followed
 * profiles, while `$languages` is there for the fragments.
 */
import { graphql } from '../generated';

/** Advertisements must come before the feed, because its cache rule inserts them. */
export const GET_ACTIVITY_FEED = graphql(`
  query getActivityFeed(
    $offset: Int
    $limit: Int
    $ordering: String
    $languages: [String]!
    $feedLanguages: [String]
    $adOffset: Int
    $adLimit: Int
    $skipAds: Boolean = true
    $adSession: String = ""
    $skipTranslated: Boolean = false
  ) {
    ads: getADCampaigns(limit: $adLimit, offset: $adOffset, session: $adSession)
      @skip(if: $skipAds) {
      count
      results {
        ...ADCampaign
        activity {
          ...Activity
        }
      }
    }
    feed: getActivityFeed(
      offset: $offset
      limit: $limit
      ordering: $ordering
      languages: $feedLanguages
    ) {
      collapsed @client
      hasMore @client
      results {
        ...Activity
      }
    }
  }
`);

/**
 * The answer has no fields to select, so it brings no post into the cache.
 */
export const CREATE_ACTIVITY_EXCLUSION = graphql(`
  mutation createActivityExclusion($payload: ActivityExclusionInput!) {
    createActivityExclusion(payload: $payload)
  }
`);
