import { getHeight, getReach, stack } from './bar';

const createBar = (...values: number[]) => ({
  label: '',
  description: '',
  segments: values.map((value) => ({ value, color: `${value}` })),
});

test('bars are stacked away from the zero line, to both sides', () => {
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

test('a line above all bars is still in the picture, and without anything nothing is drawn', () => {
  const bars = [createBar(10)];
  expect(stack(createBar(10), getReach(bars, [{ value: 20, color: '' }]))).toMatchObject([
    { y: 50, height: 50 },
  ]);
  expect(stack(createBar(0), getReach([createBar(0)], []))).toMatchObject([{ y: 100, height: 0 }]);
});
