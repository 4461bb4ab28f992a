/*
 * Follows a comparison from the choice of items to their returns: records are toggled into a
 * coloured list, the list becomes query variables, and points become quotes from which returns are
 * calculated. The functions need only plain data, so no hook is rendered and nothing is requested.
 */
import { getBenchmarkingQuotes, getItemsWithReturn, getVariables } from './comparison';
import { type BenchmarkItem, getInitialItemsState, getUpdatedItems } from './items';

const instrument = (symbol: string) => ({ symbol, short_name: `The ${symbol}` });
const all = { uuid: 'aggregated', name: 'Aggregated' };

const toggle = (...symbols: string[]) =>
  symbols.reduce<readonly BenchmarkItem[]>(
    (items, symbol) => getUpdatedItems(instrument(symbol), items),
    [],
  );
const colours = (items: readonly BenchmarkItem[]) => items.map(({ id, color }) => `${id} ${color}`);

test('removing an item keeps the other colours, and adding one assigns all colours again', () => {
  expect(colours(toggle('A', 'B', 'C', 'B'))).toEqual(['A #253BBD', 'C #4DE4A6']);
  // Without B, A and C hold the first and third colours. Adding D colours by position again, so C
  // moves to the second and D gets the third.
  expect(colours(toggle('A', 'B', 'C', 'B', 'D'))).toEqual(['A #253BBD', 'C #4D8FE4', 'D #4DE4A6']);
  expect(toggle('A', 'A')).toEqual([]);
});

test('accepts six items at most, and can remove each of them', () => {
  const six = toggle('A', 'B', 'C', 'D', 'E', 'F');
  // `toBe` expects the very same array back from a full list, not a copy.
  expect(getUpdatedItems(all, six)).toBe(six);
  expect(getUpdatedItems(six[2] as BenchmarkItem, six)).toHaveLength(5);
});

test('starts with the item that it was opened for, and requests each item by its kind', () => {
  const portfolio = { uuid: 'P', name: 'Dividends' };
  const begun = getInitialItemsState([all, portfolio], null, 'aggregated');
  const items = getUpdatedItems(portfolio, getUpdatedItems(instrument('A'), begun));
  expect(getVariables(items)).toEqual({
    symbols: ['A'],
    uuids: ['P'],
    includeAggregated: true,
    currency: 'EUR',
  });
  expect(getInitialItemsState([all, portfolio])).toEqual([]);
});

test('calculates returns up to the selected or last known point, and none without a first value', () => {
  const points = [
    { timestamp: '1', values: { A: 100, B: 100, D: 100 } },
    { timestamp: '2', values: { A: 110, B: 80, D: null } },
    { timestamp: '3', values: { A: 120, B: null, D: 50 } },
  ];
  const items = toggle('A', 'B', 'C', 'D');
  const quotes = getBenchmarkingQuotes(items, points);
  const read = (start: number, end: number) =>
    getItemsWithReturn(points[start] ?? null, points[end] ?? null, items, quotes).map(
      ({ relativeReturn }) => Math.round(relativeReturn),
    );
  // Index -1 finds no point and becomes null, which means the whole time. C has no values at all,
  // so its return is `NaN`.
  expect(read(-1, -1)).toEqual([20, -20, Number.NaN, -50]);
  // D is null at the second point, so its last known value is still 100 and its return 0.
  expect(read(-1, 1)).toEqual([10, -20, Number.NaN, 0]);
  // A goes from 110 to 120, which is 9.09 percent and rounds to 9.
  expect(read(1, 2)).toEqual([9, 0, Number.NaN, -50]);
});
