import { graphql } from '@korvane/gql';

export const BASE_DASHBOARD = graphql(`
  fragment BaseDashboard on AggregatedDashboard {
    is_covered
    is_covered_author
    capital_invested
    max_unrealized_purchase_price
    dividends_received: dividends
    interests_received: interests
    positions {
      ...Position
    }
  }
`);

export const FULL_DASHBOARD = graphql(`
  fragment FullDashboard on AggregatedDashboard {
    ...BaseDashboard
    is_sample
    taxes
    costs
    count_views
  }
`);

export const DASHBOARD_PROFILE = graphql(`
  fragment ProfileDashboard on Profile {
    id
    username
    first_name
    last_name
    verified
    is_moderator
    is_public
    description
    followers_count
    thumbnail @client {
      avatar {
        small {
          height
          url
          width
        }
      }
      background {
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
        _note
      }
    }
    backgroundThumbnails(configs: [{width: 1400, height: 350}]) {
      url
      width
      height
      config {
        width
        height
        mode
        crop
        _note
      }
    }
    country {
      code
      name
    }
  }
`);

export const GET_DASHBOARD = graphql(`
  query getDashboard($uuid: String!, $currency: String!, $lang: String!) {
    dashboard: getDashboard(uuid: $uuid, currency: $currency) {
      ...FullDashboard
    }
    intraday: getDashboardIntradayPerformance(uuid: $uuid, currency: $currency) {
      ...IntradayPerformance
    }
  }
`);

export const GET_AGGREGATED_DASHBOARD = graphql(`
  query getAggregatedDashboard(
    $symbol: String
    $currency: String!
    $lang: String!
    $withIntradayPerformance: Boolean!
  ) {
    dashboard: getAggregatedDashboard(isin: $symbol, currency: $currency) {
      ...FullDashboard
    }
    intraday: getAggregatedDashboardIntradayPerformance(
      isin: $symbol
      currency: $currency
    ) @include(if: $withIntradayPerformance) {
      ...IntradayPerformance
    }
  }
`);

export const GET_SHARED_DASHBOARD = graphql(`
  query getSharedDashboard($code: String!, $lang: String!, $currency: String!) {
    dashboard: getDashboard(uuid: $code, currency: $currency) {
      ...FullDashboard
      profile {
        ...ProfileDashboard
      }
    }
    intraday: getDashboardIntradayPerformance(uuid: $code, currency: $currency) {
      ...IntradayPerformance
    }
  }
`);

export const GET_SHARED_AGGREGATED_DASHBOARD = graphql(`
  query getSharedAggregatedDashboard($code: String!, $lang: String!, $currency: String!) {
    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {
      ...FullDashboard
      profile {
        ...ProfileDashboard
      }
    }
    intraday: getSharedAggregatedDashboardIntradayPerformance(
      currency: $currency
      code: $code
    ) {
      ...IntradayPerformance
    }
  }
`);
