/*
 * Reads and changes the notification flag of an instrument.
 */
import { graphql } from '@korvane/gql';

/**
 * `symbol` is the cache key, through which the mutations' resolvers find the record to update.
 */
export const GET_INSTRUMENT_NOTIFIED = graphql(`
  query getInstrument($symbol: String!) {
    getInstrument(symbol: $symbol) {
      notified
      symbol
    }
  }
`);

export const CREATE_NOTIFICATION_INSTRUMENT = graphql(`
  mutation createNotificationInstrument($symbol: String!) {
    createNotificationInstrument(symbol: $symbol) {
      symbol
    }
  }
`);

/**
 * Returns no object, so the cache resolver takes the symbol from the variables.
 */
export const DELETE_NOTIFICATION_INSTRUMENT = graphql(`
  mutation deleteNotificationInstrument($symbol: String!) {
    deleteNotificationInstrument(symbol: $symbol)
  }
`);
