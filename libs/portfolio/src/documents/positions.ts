import { graphql } from '@korvane/gql';

export const INTRADAY_PERFORMANCE = graphql(`
  fragment IntradayPerformance on PositionPerformance {
    isin
    simple_base
    eodValue {
      value
      timestamp
    }
    quote {
      value
      timestamp
    }
  }
`);

export const BASE_POSITION = graphql(`
  fragment BasePosition on Position {
    capital_invested
    original_currency
    isin
    realized_gain_purchase_price
    realized_gain_selling_price
    simple_base
    units
    unrealized_gain_purchase_price
    quote {
      value
      timestamp
    }
    lastValue {
      value
      timestamp
    }
  }
`);

export const POSITION = graphql(`
  fragment Position on Position {
    name: security_name
    opened
    closed
    trades
    original_currency
    ...BasePosition
    instrument {
      ...InstrumentWithEOD
      fundamentals(currency: $currency, lang: $lang, is_v2_analytics_enabled: true) {
        ... on ETF {
          asset_class
          assets {
            name
            rank
            value
          }
          currencies {
            code
            name
            value
          }
          currency
          invest_countries {
            code
            name
            value
          }
          invest_regions {
            region
            percentage
          }
          sectors {
            name
            rank
            value
          }
        }
        ... on Stock {
          asset_class
          country
          currency
          home_exchange_currency
          invest_regions {
            region
            percentage
          }
          region
          sector
        }
        ... on MutualFund {
          asset_class
          assets {
            name
            rank
            value
          }
          currencies {
            code
            name
            value
          }
          currency
          invest_countries {
            code
            name
            value
          }
          invest_regions {
            percentage
            region
          }
          region
          sectors {
            name
            rank
            value
          }
        }
        ... on Bond {
          base_currency
          country
          region
        }
      }
    }
    splits {
      start_date
      ratio
    }
  }
`);

export const GET_DASHBOARD_FOR_INSTRUMENT_SELECT = graphql(`
  query getDashboardForInstrumentSelect($uuid: String!) {
    dashboard: getDashboard(uuid: $uuid, currency: "EUR") {
      positions {
        isin
        security_name
        units
        splits {
          start_date
          ratio
        }
        instrument {
          ...BaseInstrument
        }
      }
    }
  }
`);

export const GET_DASHBOARD_POSITION_BY_INSTRUMENT = graphql(`
  query getDashboardPositionByInstrument(
    $isin: String
    $currency: String!
    $withIntradayPerformance: Boolean!
  ) {
    dashboard: getAggregatedDashboard(isin: $isin, currency: $currency) {
      is_sample
      taxes
      costs
      dividends
      positions {
        ...BasePosition
        splits {
          start_date
          ratio
        }
      }
    }
    intraday: getAggregatedDashboardIntradayPerformance(
      isin: $isin
      currency: $currency
    ) @include(if: $withIntradayPerformance) {
      ...IntradayPerformance
    }
  }
`);
