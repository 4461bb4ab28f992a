import { count } from './count';

test.each([0, 1, 2, 3, 4, 7, 8, 10_000])('counts %s photos with few calls', async (photos) => {
  const hasMore = jest.fn(async (number: number) => photos > number);
  expect(await count(hasMore)).toBe(photos);
  expect(hasMore.mock.calls.length).toBeLessThanOrEqual(2 * Math.log2(photos + 1) + 2);
});
