import { type QueryClient, renewQueries } from '@korvane/query';

/** The root fields that tell of an instrument or its prices. */
const OF_INSTRUMENTS = /^(getInstrument|getEODValue|timeSeries)\b/;

/** Asks anew for what is shown of one instrument, or of all, and forgets what isn't shown. */
export const renewInstruments = (queryClient: QueryClient, symbol = '') =>
  renewQueries(queryClient, (field) => OF_INSTRUMENTS.test(field) && field.includes(symbol));
