import { graphql } from '@korvane/gql';

export const BASE_DASHBOARD_DIVIDEND = graphql(`
  fragment BaseDashboardDividend on DashboardDividend {
    isin
    pay_date
    amount
    price
    units
    growth
    dividend_type
    ex_date
    yield_amount
    taxes
  }
`);

export const GET_DASHBOARD_DIVIDENDS = graphql(`
  query getDashboardDividends(
    $uuid: String!
    $currency: String!
    $dividend_type: [DividendType!]!
  ) {
    dividends: getDashboardDividends(
      uuid: $uuid
      currency: $currency
      dividend_type: $dividend_type
    ) {
      ...BaseDashboardDividend
    }
  }
`);

export const GET_AGGREGATED_DASHBOARD_DIVIDENDS = graphql(`
  query getAggregatedDashboardDividends(
    $currency: String!
    $dividend_type: [DividendType!]!
    $isin: String
  ) {
    dividends: getAggregatedDashboardDividends(
      currency: $currency
      dividend_type: $dividend_type
      isin: $isin
    ) {
      ...BaseDashboardDividend
    }
  }
`);

export const GET_SHARED_AGGREGATED_DIVIDENDS = graphql(`
  query getSharedAggregatedDashboardDividends(
    $code: String!
    $currency: String!
    $dividend_type: [DividendType!]!
  ) {
    dividends: getSharedAggregatedDashboardDividends(
      code: $code
      currency: $currency
      dividend_type: $dividend_type
    ) {
      ...BaseDashboardDividend
    }
  }
`);
