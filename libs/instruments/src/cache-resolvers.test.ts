/** @jest-environment node */
import { GraphqlClient, gql } from '@korvane/query';
import { instrumentsCacheResolvers } from './cache-resolvers';
import { INSTRUMENT_PRICES, INSTRUMENT_VALUES } from './documents/fragments';
import { GET_INSTRUMENT_NOTIFIED } from './documents/notifications';

/**
 * Each call builds a new client, so that entries written by one test can't be read by another.
 */
const createCache = () =>
  new GraphqlClient('/', { cacheResolvers: instrumentsCacheResolvers }).getClient().cache;

const __typename = 'Instrument';
/**
 * The key under which the cache stores the instrument with symbol A. Fragments are written and
 * read by it directly, without a query that leads to the instrument.
 */
const id = 'Instrument:{"symbol":"A"}';
const variables = { currency: 'EUR' };

const OPEN = '2026-03-04T12:00:00Z';
const CLOSE = '2026-03-03T17:00:00Z';
const price = (currency: string, timestamp: string | null, value = 1) => ({
  __typename: 'Price',
  currency,
  timestamp,
  value,
});

// Only equal times of both prices set `noIntradayData`, and two missing times don't count as
// equal. The currency has to come from `eodValue` where `lastValue` is null, and is `N/A` if both
// are.
test.each([
  ['traded today', price('EUR', OPEN), price('EUR', CLOSE), 'EUR', false],
  ['traded until the last close', price('EUR', CLOSE), price('EUR', CLOSE), 'EUR', true],
  ['priced at the last close only', null, price('EUR', CLOSE), 'EUR', false],
  ['priced without a time', price('EUR', null), price('EUR', null), 'EUR', false],
  ['without any price', null, null, 'N/A', false],
])(
  'derives the currency and `noIntradayData` of an instrument %s',
  (_, lastValue, eodValue, currency, noIntradayData) => {
    const cache = createCache();
    const data = { __typename, lastValue, eodValue } as never;
    cache.writeFragment({ id, fragment: INSTRUMENT_VALUES, variables, data });
    const read = (asked: object) =>
      cache.readFragment({
        id,
        fragment: gql`
        fragment Own on Instrument {
          currency @client
          noIntradayData @client
        }
      `,
        variables: asked,
      });
    // The written data contains neither of these fields, so both values must be derived from the
    // stored prices when they are read.
    expect(read(variables)).toEqual({ __typename, currency, noIntradayData });
    // Prices are kept for each currency. Only those in EUR were written, so reading with USD finds
    // none and gives the same result as an instrument without any price.
    expect(read({ currency: 'USD' })).toEqual({
      __typename,
      currency: 'N/A',
      noIntradayData: false,
    });
    expect(read({})).toEqual({ __typename, currency: 'N/A', noIntradayData: false });
  },
);

test('merges the fields that different queries load of an instrument', () => {
  const cache = createCache();
  const write = (fragment: typeof INSTRUMENT_VALUES | typeof INSTRUMENT_PRICES, data: object) =>
    cache.writeFragment({ id, fragment, variables, data: { __typename, ...data } as never });
  write(INSTRUMENT_VALUES, { lastValue: price('EUR', OPEN), eodValue: price('EUR', CLOSE) });
  cache.writeQuery({
    query: GET_INSTRUMENT_NOTIFIED,
    variables: { symbol: 'A' },
    data: { getInstrument: { __typename, symbol: 'A', notified: true } as never },
  });
  // These prices have neither a currency nor a timestamp. They must be merged into the stored
  // ones: if they replaced them, `INSTRUMENT_VALUES` would lack both afterwards.
  write(INSTRUMENT_PRICES, {
    lastValue: { __typename: 'Price', value: 3 },
    eodValue: { __typename: 'Price', value: 2 },
  });

  expect(cache.readFragment({ id, fragment: INSTRUMENT_VALUES, variables })).toMatchObject({
    currency: 'EUR',
    lastValue: price('EUR', OPEN, 3),
    eodValue: price('EUR', CLOSE, 2),
  });
  // The path is an array, so that the key is taken as a single property name instead of being
  // parsed as a path. Finding `notified` here shows that the result of the query went to the same
  // entry as the fragments.
  expect(cache.extract()).toHaveProperty(
    [id],
    expect.objectContaining({ symbol: 'A', notified: true }),
  );
});

test('keeps the amount of a dividend for each currency, also without an id', () => {
  const query = gql`
    query ($currency: String) {
      getInstrument(symbol: "A") {
        symbol
        fundamentals(currency: $currency) {
          ... on Stock {
            dividends(currency: $currency) {
              id
              currency
              amount
            }
          }
        }
      }
    }
  `;
  const cache = createCache();
  const paid = (currency: string, amount: number) => {
    // The amounts in EUR are 8, 9 and 10. The two dividends without an id must stay separate
    // entries, although nothing but their place and amount tells them apart.
    const dividends = ['1', null, null].map((id, place) => ({
      __typename: 'Dividend',
      id,
      currency,
      amount: amount + place,
    }));
    const fundamentals = { __typename: 'Stock', dividends };
    return { getInstrument: { __typename, symbol: 'A', fundamentals } };
  };
  const inEuros = paid('EUR', 8);
  cache.writeQuery({ query, variables, data: inEuros });
  // Written last and with the same id `1`, but with the amount 9 instead of 8. If dividends were
  // stored by id alone, this would overwrite the amount in EUR that is read next.
  cache.writeQuery({ query, variables: { currency: 'USD' }, data: paid('USD', 9) });
  expect(cache.readQuery({ query, variables })).toEqual(inEuros);
});

test('joins the pages of a search, and keeps a list for each text', () => {
  const query = gql`
    query ($text: String!, $offset: Int, $limit: Int) {
      searchInstruments(text: $text, offset: $offset, limit: $limit) {
        results {
          symbol
        }
      }
    }
  `;
  const cache = createCache();
  const write = (text: string, offset: number, ...symbols: string[]) =>
    cache.writeQuery({
      query,
      variables: { text, offset, limit: 2 },
      data: {
        searchInstruments: {
          __typename: 'InstrumentSearchListResponse',
          results: symbols.map((symbol) => ({ __typename: 'InstrumentSearch', symbol })),
        },
      },
    });
  write('x', 0, 'A', 'B');
  // Offset 2 continues after A and B, so C has to be appended to the list of `x` rather than
  // replace it.
  write('x', 2, 'C');
  write('y', 0, 'D');
  // Reads with the text alone. The joined list must therefore not depend on `offset` or `limit`,
  // or nothing would be found without them.
  const read = (text: string) =>
    cache
      .readQuery<{ searchInstruments: { results: { symbol: string }[] } }>({
        query,
        variables: { text },
      })
      ?.searchInstruments.results.map(({ symbol }) => symbol);
  expect([read('x'), read('y')]).toEqual([['A', 'B', 'C'], ['D']]);
});
