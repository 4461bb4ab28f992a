import { allSettled } from './all-settled';
import { getRepeatedArray } from './get-repeated-array';
import { needFetchMore } from './need-fetch-more';

test('the results have the order of their promises', async () => {
  const reason = new Error('refused');
  expect(await allSettled([Promise.resolve(1), null, Promise.reject(reason)])).toEqual([
    { status: 'fulfilled', value: 1 },
    { status: 'fulfilled' },
    { status: 'rejected', value: {}, reason },
  ]);
});

test.each([
  // The window in tests is 844 high.
  [0.5, 177, false],
  [0.5, 178, true],
  [0, 599, false],
  [0, 600, true],
])('less than %d window heights before its end, at offset %d: %s', (threshold, y, expected) => {
  const scroll = {
    layoutMeasurement: { height: 400, width: 0 },
    contentOffset: { x: 0, y },
    contentSize: { height: 1000, width: 0 },
  };
  expect(needFetchMore(scroll, threshold)).toBe(expected);
});

test('a list is repeated as a whole', () => {
  expect(getRepeatedArray(['a', 'b'], 2)).toEqual(['a', 'b', 'a', 'b']);
  expect(getRepeatedArray('a', 2)).toEqual(['a', 'a']);
});
