import { graphql } from '../generated';

export const AD_CAMPAIGN = graphql(`
  fragment ADCampaign on ADCampaign {
    id
    campaign_name
    advertiser_name
    target_link
    activity_id
    link_preview
    link_description
  }
`);

export const GET_AD_BANNERS = graphql(`
  query getADBanners(
    $limit: Int
    $offset: Int
    $session: String!
    $page: ADBannerPage!
    $instrument_category: String
    $instrument_symbol: String
  ) {
    banners: getADBanners(
      limit: $limit
      offset: $offset
      page: $page
      instrument_category: $instrument_category
      session: $session
      instrument_symbol: $instrument_symbol
    ) {
      results {
        advertiser_name
        campaign_name
        id
        target_link
        activity {
          code
          activity_type
          profile {
            username
            id
            thumbnail @client {
              avatar {
                small {
                  height
                  url
                  width
                }
              }
            }
            avatarThumbnails(configs: [{width: 115, height: 115, mode: CROP, crop: CENTER}]) {
              url
              width
              height
              config {
                width
                height
                mode
                crop
              }
            }
            user_id
          }
          description
          description_delta
        }
      }
    }
  }
`);
