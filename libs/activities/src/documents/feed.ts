import { graphql } from '../generated';

// In both, advertisements stand before the feed: its cache rule places those that have just come.

export const GET_ACTIVITY_FEED = graphql(`
  query getActivityFeed(
    $adsLimit: Int
    $adsOffset: Int
    $adsSession: String = ""
    $adsSkip: Boolean = true
    $languages: [String]!
    $feedLanguages: [String]
    $feedLimit: Int
    $feedOffset: Int
    $feedOrdering: String
    $skipTranslated: Boolean = false
  ) {
    ads: getADCampaigns(limit: $adsLimit, offset: $adsOffset, session: $adsSession)
      @skip(if: $adsSkip) {
      count
      results {
        ...ADCampaign
        activity {
          ...Activity
        }
      }
    }
    feed: getActivityFeed(
      languages: $feedLanguages
      limit: $feedLimit
      offset: $feedOffset
      ordering: $feedOrdering
    ) {
      collapsed @client
      hasMore @client
      results {
        ...Activity
      }
    }
  }
`);

/** The form that the feed's screens use. */
export const GET_ACTIVITY_FEED_DEPRECATED = graphql(`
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

export const CREATE_ACTIVITY_EXCLUSION = graphql(`
  mutation createActivityExclusion($payload: ActivityExclusionInput!) {
    createActivityExclusion(payload: $payload)
  }
`);
