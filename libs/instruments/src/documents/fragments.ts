/*
 * Shared selections of instrument fields, from names and logos to prices. An operation that
 * spreads one with prices must declare `$currency`.
 */
import { graphql } from '@korvane/gql';

export const BASE_INSTRUMENT = graphql(`
  fragment BaseInstrument on Instrument {
    category
    logo
    logo_dark
    name
    short_name
    symbol
    ticker
  }
`);

export const INSTRUMENT_VALUES = graphql(`
  fragment InstrumentValues on Instrument {
    eodValue(currency: $currency) {
      value
      timestamp
      currency
    }
    lastValue(currency: $currency) {
      currency
      value
      timestamp
    }
    currency @client
    noIntradayData @client
  }
`);

export const INSTRUMENT_WITH_EOD = graphql(`
  fragment InstrumentWithEOD on Instrument {
    ...BaseInstrument
    ...InstrumentValues
  }
`);

export const INSTRUMENT_PRICES = graphql(`
  fragment InstrumentPrices on Instrument {
    eodValue(currency: $currency) {
      value
    }
    lastValue(currency: $currency) {
      value
    }
  }
`);
