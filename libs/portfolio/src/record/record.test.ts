/*
 * Tests the pure helpers that work on lists of positions, and the check that tells the keys of
 * shared portfolios from others. The sorting cases share four small positions, named by one letter
 * so that an order can be written as a word.
 */
import { createPosition } from '../testing/contents';
import { SortingFilters } from '../vocabulary/sorting';
import { isSharedDashboard } from './dashboard-key';
import type { Position } from './position';
import {
  getFilteredPositions,
  getFirstInvestingDate,
  getTotalPositionsValue,
} from './position-lists';

// Only the exact word is the user's own aggregated portfolio. With a space after it, the same word
// counts as the key of a shared one.
test.each([
  ['aggregated', false],
  ['aggregated ', true],
  [' abcdefghij ', true],
  ['abcdefghijk', true],
  ['4f0c5b7e-0000-4000-8000-000000000001', false],
])('“%s” is the key of a shared portfolio: %s', (key, expected) => {
  expect(isSharedDashboard(key)).toBe(expected);
});

const create = (isin: string, value: number, paid: number, ...returns: [number, number]) =>
  ({
    ...createPosition(isin, value),
    current_value: value,
    unrealized_gain_purchase_price: paid,
    returns: {
      all: { absolute: returns[0], relative: returns[0] / paid },
      intraday: { absolute: returns[1], relative: returns[1] / paid },
    },
  }) as unknown as Position;

const positions = [
  create('A', 100, 50, 50, -1),
  create('B', 300, 310, -10, 5),
  create('C', 100, 20, 80, 2),
  create('D', 200, 100, 100, 0),
];

// Equal values keep their order in the input, whatever the direction: A and C are both worth 100,
// and A and D both have a relative return of 1 (50 / 50 and 100 / 100).
test.each([
  ['ratio', 'all', 'desc', 'BDAC'],
  ['total', 'all', 'asc', 'ACDB'],
  ['buy_in_total', 'all', 'desc', 'BDAC'],
  ['absoluteReturn', 'all', 'desc', 'DCAB'],
  ['relativeReturn', 'all', 'desc', 'CADB'],
  ['absoluteReturn', 'intraday', 'desc', 'BCDA'],
] as const)('sorts positions by %s, %s, %s', (sorting, period, order, expected) => {
  const sorted = getFilteredPositions(positions, SortingFilters[sorting], period, order);
  expect(sorted.map(({ isin }) => isin).join('')).toBe(expected);
  expect(sorted[0]?.returns).toHaveProperty('absolute');
});

test('the first investing date is the month of the first purchase', () => {
  // The empty string has to be dropped before sorting, because it would come first.
  const opened = ['2019-03-04', '2018-11-20', '', null];
  expect(getFirstInvestingDate(opened.map((date) => ({ opened: date })))).toBe('11.2018');
  expect(getFirstInvestingDate([])).toMatch(/^\d\d\.20\d\d$/);
});

test('only units that are held have a value', () => {
  const price = { value: 5 };
  // The first entry falls back to its quote because its last value is 0, so the sum is 2 × 5 + 3 ×
  // 5 = 25. Negative or missing units and a missing price add nothing.
  expect(
    getTotalPositionsValue([
      { units: 2, lastValue: { value: 0 }, quote: price },
      { units: 3, lastValue: price },
      { units: -3, lastValue: price },
      { units: null, lastValue: price },
      { units: 1 },
    ]),
  ).toBe(25);
  expect(getTotalPositionsValue(undefined)).toBe(0);
});
