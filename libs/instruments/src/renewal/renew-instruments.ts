import { type QueryClient, renewQueries } from '@korvane/query';

/** Root fields with data of an instrument or its prices. */
const OF_INSTRUMENTS = /^(getInstrument|getEODValue|timeSeries)\b/;

/**
 * Reloads everything on screen about one instrument, or about all of them, and removes the rest
 * from the cache.
 */
export const renewInstruments = (queryClient: QueryClient, symbol = '') =>
  renewQueries(queryClient, (field) => OF_INSTRUMENTS.test(field) && field.includes(symbol));
