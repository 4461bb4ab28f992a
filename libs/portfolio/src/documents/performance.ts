import { graphql } from '@korvane/gql';

export const GET_TIMESERIES = graphql(`
  query getDashboardTimeSeries($uuid: String!, $period: String, $currency: String!) {
    timeseries: getDashboardTimeSeries(
      uuid: $uuid
      period: $period
      currency: $currency
    ) {
      value
      cash_in
      timestamp
    }
  }
`);

export const GET_AGGREGATED_TIMESERIES = graphql(`
  query getDashboardAggregatedTimeSeries($period: String, $currency: String!) {
    timeseries: getDashboardAggregatedTimeSeries(
      period: $period
      currency: $currency
    ) {
      value
      cash_in
      timestamp
    }
  }
`);

export const GET_SHARED_AGGREGATED_TIMESERIES = graphql(`
  query getSharedAggregatedDashboardTimeSeries(
    $code: String!
    $period: String
    $currency: String!
  ) {
    timeseries: getSharedAggregatedDashboardTimeSeries(
      code: $code
      period: $period
      currency: $currency
    ) {
      value
      cash_in
      timestamp
    }
  }
`);

export const GET_PORTFOLIO_PERFORMANCE = graphql(`
  query getPortfolioPerformance(
    $currency: String!
    $interval: PortfolioPerformanceInterval
    $uuid: String
    $shared_aggregated: Boolean
  ) {
    performance: getPortfolioPerformance(
      currency: $currency
      interval: $interval
      uuid: $uuid
      shared_aggregated: $shared_aggregated
    ) {
      real_time {
        beginning_value
        sells
        buys
        twr
      }
      timeseries {
        costs
        coupons
        date
        dividends
        interests
        invested_capital
        price_gains
        realized_gains
        relative_return
        taxes
      }
    }
  }
`);
