/*
 * Checks how values become percentages from the top of the chart, with negative, extended and
 * empty ranges.
 */
import { getHeight, getReach, stack } from './bar';

/**
 * The colour repeats the value, so the expected results show which segment is which.
 */
const createBar = (...values: number[]) => ({
  label: '',
  description: '',
  segments: values.map((value) => ({ value, color: `${value}` })),
});

test('positive segments are stacked upwards from zero, negative ones downwards', () => {
  // The sums reach from 30 down to -10, so zero lies at 30 / 40, or 75%.
  const bars = [createBar(10, 20), createBar(5, -10)];
  const reach = getReach(bars, []);
  expect(getHeight(0, reach)).toBe(75);
  expect(bars.map((bar) => stack(bar, reach))).toEqual([
    [
      { color: '10', y: 50, height: 25 },
      { color: '20', y: 0, height: 50 },
    ],
    [
      { color: '5', y: 62.5, height: 12.5 },
      { color: '-10', y: 75, height: 25 },
    ],
  ]);
});

test('the range includes lines above the bars, and an empty bar has no height', () => {
  const bars = [createBar(10)];
  expect(stack(createBar(10), getReach(bars, [{ value: 20, color: '' }]))).toMatchObject([
    { y: 50, height: 50 },
  ]);
  // Top and bottom are both 0 here; `getHeight` then returns 100 instead of dividing by zero.
  expect(stack(createBar(0), getReach([createBar(0)], []))).toMatchObject([{ y: 100, height: 0 }]);
});
