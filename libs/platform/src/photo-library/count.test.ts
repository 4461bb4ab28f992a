import { count } from './count';

test.each([0, 1, 2, 3, 4, 7, 8, 10_000])('%s photos are counted in few looks', async (photos) => {
  const look = jest.fn(async (number: number) => photos > number);
  expect(await count(look)).toBe(photos);
  expect(look.mock.calls.length).toBeLessThanOrEqual(2 * Math.log2(photos + 1) + 2);
});
