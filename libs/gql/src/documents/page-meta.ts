/*
 * Small queries for the descriptive fields of an instrument or a profile, plus a value series for
 * one instrument.
 */
import { graphql } from '../generated';

/**
 * `useFallback` is fixed to false in the query text, so callers can't change it through variables.
 */
export const GET_INSTRUMENT_META = graphql(`
  query getInstrumentMeta($symbol: String!) {
    meta: getInstrument(symbol: $symbol, useFallback: false) {
      name
      short_name
      category
      ticker
      symbol
    }
  }
`);

export const GET_PROFILE_META = graphql(`
  query getProfileMeta($username: String!) {
    profile: getProfile(username: $username) {
      description
      first_name
      username
    }
  }
`);

export const GET_INSTRUMENT_TIMESERIES = graphql(`
  query InstrumentTimeseries($isin: String!, $period: String!, $currency: String!) {
    timeseries: timeSeries(isin: $isin, period: $period, currency: $currency) {
      timestamp
      value
    }
  }
`);
