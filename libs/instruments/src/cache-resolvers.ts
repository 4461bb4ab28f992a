import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldReadFunction,
  getBaseQueryResolver,
  type QueryClientCache,
} from '@korvane/query';
import { getPriceFacts, type InstrumentPrice } from './details/price-facts';

/** Reads a client field from the prices in the currency of the query. */
const readPriceFact =
  (fact: keyof ReturnType<typeof getPriceFacts>): FieldReadFunction =>
  (_, { readField, variables }) => {
    const read = (fieldName: string) =>
      readField<InstrumentPrice>({ fieldName, args: { currency: variables?.currency } });
    return getPriceFacts({ eodValue: read('eodValue'), lastValue: read('lastValue') })[fact];
  };

/**
 * Also runs for the optimistic result. If the request fails, the cache undoes this change as well.
 */
const setNotified = (cache: FieldFunctionOptions['cache'], symbol: unknown, notified: boolean) =>
  (cache as QueryClientCache).safeModify({
    __typename: 'Instrument',
    keyFields: { symbol },
    fields: { notified: () => notified },
  });

export const instrumentsCacheResolvers = {
  queries: {
    searchInstruments: getBaseQueryResolver('searchInstruments', ['offset', 'limit']),
  },
  mutations: {
    createNotificationInstrument: {
      merge(_, incoming, { cache, readField }) {
        setNotified(cache, readField('symbol', incoming), true);
        return incoming;
      },
    },
    deleteNotificationInstrument: {
      merge(_, incoming, { cache, variables }) {
        setNotified(cache, variables?.symbol, false);
        return incoming;
      },
    },
  },
  types: {
    Instrument: {
      keyFields: ['symbol'],
      merge: true,
      fields: {
        currency: readPriceFact('currency'),
        noIntradayData: readPriceFact('noIntradayData'),
        // These objects have no id, and each query loads other fields of them.
        eodValue: { merge: true },
        lastValue: { merge: true },
        fundamentals: { merge: true },
      },
    },
    InstrumentSearch: { keyFields: ['symbol'], merge: true },
    // A dividend has the same id in every currency.
    Dividend: { keyFields: ['id', 'currency'] },
  },
} satisfies CacheResolvers;
