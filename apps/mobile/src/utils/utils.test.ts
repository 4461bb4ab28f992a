import { allSettled } from './all-settled';
import { getRepeatedArray } from './get-repeated-array';
import { needFetchMore } from './need-fetch-more';

test('each outcome stands where its promise stood', async () => {
  const reason = new Error('refused');
  expect(await allSettled([Promise.resolve(1), null, Promise.reject(reason)])).toEqual([
    { status: 'fulfilled', value: 1 },
    { status: 'fulfilled' },
    { status: 'rejected', value: {}, reason },
  ]);
});

test.each([
  // The test document is 844 high.
  [0.5, 177, false],
  [0.5, 178, true],
  [0, 599, false],
  [0, 600, true],
])('a list within %d windows of its end at %d: %s', (threshold, y, expected) => {
  const scroll = {
    layoutMeasurement: { height: 400, width: 0 },
    contentOffset: { x: 0, y },
    contentSize: { height: 1000, width: 0 },
  };
  expect(needFetchMore(scroll, threshold)).toBe(expected);
});

test('a list is repeated entry by entry', () => {
  expect(getRepeatedArray(['a', 'b'], 2)).toEqual(['a', 'b', 'a', 'b']);
  expect(getRepeatedArray('a', 2)).toEqual(['a', 'a']);
});
