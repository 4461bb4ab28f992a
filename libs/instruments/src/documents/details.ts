/*
 * GraphQL documents for the page of an instrument: its details, its price history and the mutation
 * that counts a view. Fragments are spread by name and without an import, also those from other
 * modules such as InstrumentWithEOD. Renaming one therefore means changing each document that
 * spreads it.
 */
import { graphql } from '@korvane/gql';

/**
 * `id` and `currency` must stay selected, because together they are the cache key of a dividend.
 * The id alone is the same in every currency, so amounts in two currencies would share one record.
 */
export const BASE_DIVIDEND = graphql(`
  fragment BaseDividend on Dividend {
    amount
    currency
    id
    pay_date
    ex_date
    isin
    dividend_type
    yield_amount
  }
`);

/**
 * Holdings are selected without an id, as plain pairs of a name and a value.
 */
export const BASE_HOLDING = graphql(`
  fragment BaseHolding on Holding {
    name
    value
  }
`);

/**
 * `$currency` is also used inside InstrumentWithEOD, which can't declare it itself. Each kind of
 * instrument has its own block under `fundamentals`, so a new kind needs a block here before its
 * fields are loaded. Fields that share a name across blocks must have compatible types, or GraphQL
 * rejects the query.
 */
export const GET_INSTRUMENT_DETAILS_QUERY = graphql(`
  query getInstrumentDetails(
    $symbol: String!
    $lang: String!
    $currency: String!
    $useFallback: Boolean
    $dividend_type: [DividendType!]
  ) {
    details: getInstrument(symbol: $symbol, useFallback: $useFallback) {
      ...InstrumentWithEOD
      dividend_frequency
      performance(currency: $currency) {
        currency
        periods
      }
      tags
      fundamentals(currency: $currency, lang: $lang) {
        ... on Crypto {
          circulating_supply
          description
          dominance
          market_cap
          market_cap_currency
          max_supply
          rank
        }
        ... on ETF {
          asset_class
          currency
          description
          fund_size
          is_distributing
          kiid_ongoing_charge
          region
          replication_method
          invest_countries {
            name
            value
          }
          sectors {
            name
            rank
            value
          }
          dividends(currency: $currency, dividend_type: $dividend_type) {
            ...BaseDividend
          }
          holdings {
            ...BaseHolding
          }
        }
        ... on Stock {
          asset_class
          beta
          buy
          currency
          description
          ebitda
          free_float
          hold
          industry
          market_capitalization
          number_employees
          region
          sector
          sell
          shares_outstanding
          strong_buy
          strong_sell
          target_price
          price_earnings_ratio
          earnings_per_share
          dividend_yield_ttm
          revenue
          free_cashflow
          dividends(currency: $currency, dividend_type: $dividend_type) {
            ...BaseDividend
          }
          holdings {
            ...BaseHolding
          }
        }
        ... on Index {
          country
          total_holdings
          holdings {
            ...BaseHolding
          }
        }
        ... on Bond {
          description
          isin
          name
          country
          coupon_rate
          last_coupon
          base_currency
          region
          duration
          issuer
          issue_date
          maturity
          wkn
        }
        ... on MutualFund {
          description
          issuer
          invest_countries {
            name
            value
          }
          sectors {
            name
            rank
            value
          }
          holdings {
            ...BaseHolding
          }
          dividends(currency: $currency, dividend_type: $dividend_type) {
            ...BaseDividend
          }
        }
      }
    }
  }
`);

/**
 * Loads the latest end-of-day value, the category and the series in one request. The one `$isin`
 * also serves as the symbol of the instrument. `symbol` is selected because it is the cache key,
 * which puts the category into the same record that other queries use.
 */
export const GET_TIMESERIES_QUERY = graphql(`
  query timeSeries($isin: String!, $period: String!, $currency: String!) {
    eod: getEODValue(isin: $isin, currency: $currency) {
      timestamp
      value
    }
    instrument: getInstrument(symbol: $isin) {
      category
      symbol
    }
    timeseries: timeSeries(isin: $isin, period: $period, currency: $currency) {
      timestamp
      value
    }
  }
`);

/**
 * The result has no fields to select, so the answer changes no instrument in the cache.
 */
export const RATING_UP = graphql(`
  mutation ratingUp($symbol: String) {
    ratingUp(symbol: $symbol)
  }
`);
