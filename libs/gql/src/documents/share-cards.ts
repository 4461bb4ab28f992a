/*
 * Supplies the data for four share cards, each with a fragment on AggregatedDashboard and two
 * queries that spread it. One query looks the code up through getSharedAggregatedDashboard, the
 * other passes the same `$code` as the uuid of getDashboard. Both alias the result to `dashboard`,
 * so a card can read either response in the same way.
 */
import { graphql } from '../generated';

/**
 * A field added here reaches both dividend queries below, so the two responses can't drift apart.
 */
export const DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS = graphql(`
  fragment DashboardForOgDashboardDividends on AggregatedDashboard {
    dividends
    positions {
      isin
      instrument {
        symbol
        category
        logo
        logo_dark
      }
    }
  }
`);

export const GET_SHARED_AGGREGATED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS = graphql(`
  query getSharedAggregatedDashboardForOgDashboardDividends(
    $code: String!
    $currency: String!
  ) {
    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {
      ...DashboardForOgDashboardDividends
    }
  }
`);

/**
 * `$code` has to hold a dashboard uuid here, although the variable has the same name as in the
 * shared query.
 */
export const GET_SHARED_DASHBOARD_FOR_OG_DASHBOARD_DIVIDENDS = graphql(`
  query getSharedDashboardForOgDashboardDividends($code: String!, $currency: String!) {
    dashboard: getDashboard(uuid: $code, currency: $currency) {
      ...DashboardForOgDashboardDividends
    }
  }
`);

/**
 * Both `lastValue` and `quote` are requested, so the consumer decides which price to multiply by
 * `units`. With 3 units and a value of 20, a position is worth 60.
 */
export const BEST_ASSET_CARD_DASHBOARD = graphql(`
  fragment BestAssetCardDashboard on AggregatedDashboard {
    positions {
      units
      unrealized_gain_purchase_price
      security_name
      lastValue {
        value
      }
      quote {
        value
      }
      instrument {
        name
        short_name
        logo
        logo_dark
        category
        symbol
      }
    }
  }
`);

export const GET_BEST_ASSET_CARD_AGGREGATED_DASHBOARD = graphql(`
  query getBestAssetCardAggregatedDashboard($code: String!, $currency: String!) {
    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {
      ...BestAssetCardDashboard
    }
  }
`);

export const GET_BEST_ASSET_CARD_DASHBOARD = graphql(`
  query getBestAssetCardDashboard($code: String!, $currency: String!) {
    dashboard: getDashboard(uuid: $code, currency: $currency) {
      ...BestAssetCardDashboard
    }
  }
`);

/**
 * No total is requested from the API: the consumer has to add up units times value over the
 * positions.
 */
export const DASHBOARD_FOR_TOTAL_VALUE = graphql(`
  fragment DashboardForTotalValue on AggregatedDashboard {
    positions {
      units
      lastValue {
        value
      }
      quote {
        value
      }
    }
  }
`);

export const GET_AGGREGATED_DASHBOARD_FOR_TOTAL_VALUE = graphql(`
  query getAggregatedDashboardForTotalValue($code: String!, $currency: String!) {
    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {
      ...DashboardForTotalValue
    }
  }
`);

export const GET_DASHBOARD_FOR_TOTAL_VALUE = graphql(`
  query getDashboardForTotalValue($code: String!, $currency: String!) {
    dashboard: getDashboard(uuid: $code, currency: $currency) {
      ...DashboardForTotalValue
    }
  }
`);

/**
 * Selects just the instrument of each position, without units or dividend amounts.
 */
export const DIVIDEND_TOP_LIST_CARD_DASHBOARD = graphql(`
  fragment DividendTopListCardDashboard on AggregatedDashboard {
    positions {
      instrument {
        name
        short_name
        logo
        logo_dark
        category
        symbol
      }
    }
  }
`);

export const GET_DIVIDEND_TOP_LIST_CARD_AGGREGATED_DASHBOARD = graphql(`
  query getDividendTopListCardAggregatedDashboard($code: String!, $currency: String!) {
    dashboard: getSharedAggregatedDashboard(code: $code, currency: $currency) {
      ...DividendTopListCardDashboard
    }
  }
`);

export const GET_DIVIDEND_TOP_LIST_CARD_DASHBOARD = graphql(`
  query getDividendTopListCardDashboard($code: String!, $currency: String!) {
    dashboard: getDashboard(uuid: $code, currency: $currency) {
      ...DividendTopListCardDashboard
    }
  }
`);
