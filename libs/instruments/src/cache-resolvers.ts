import { Currency } from '@korvane/gql';
import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldReadFunction,
  getBaseQueryResolver,
  type QueryClientCache,
} from '@korvane/query';

type Price = { currency?: string | null; timestamp?: string | null };

/** The price in the currency in which the query asks for prices. */
const readPrice = (
  fieldName: 'lastValue' | 'eodValue',
  { readField, variables }: FieldFunctionOptions,
) => readField<Price>({ fieldName, args: { currency: variables?.currency } });

const readCurrency: FieldReadFunction = (_, options) =>
  readPrice('lastValue', options)?.currency ||
  readPrice('eodValue', options)?.currency ||
  Currency.NOT_AVAILABLE;

const readNoIntradayData: FieldReadFunction = (_, options) => {
  const timestamp = readPrice('lastValue', options)?.timestamp;
  return Boolean(timestamp) && timestamp === readPrice('eodValue', options)?.timestamp;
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
        currency: readCurrency,
        noIntradayData: readNoIntradayData,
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
