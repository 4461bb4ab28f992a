import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldReadFunction,
  getBaseQueryResolver,
  type QueryClientCache,
} from '@korvane/query';
import { getPriceFacts, type Price } from './details/price-facts';

/** From the prices in the currency in which the query asks for them. */
const readPriceFact =
  (fact: keyof ReturnType<typeof getPriceFacts>): FieldReadFunction =>
  (_, { readField, variables }) => {
    const read = (fieldName: string) =>
      readField<Price>({ fieldName, args: { currency: variables?.currency } });
    return getPriceFacts({ eodValue: read('eodValue'), lastValue: read('lastValue') })[fact];
  };

/** Runs for the optimistic result too, whose change goes again with it when the request fails. */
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
        // These have no key of their own, and each query asks for other parts of them.
        eodValue: { merge: true },
        lastValue: { merge: true },
        fundamentals: { merge: true },
      },
    },
    InstrumentSearch: { keyFields: ['symbol'], merge: true },
    // One payment has the same id in every currency.
    Dividend: { keyFields: ['id', 'currency'] },
  },
} satisfies CacheResolvers;
