import { applyAlpha } from './apply-alpha';
import { CHART_UNIT_ALPHA_COLORS, getChartUnitColorByIndex } from './chart-colors';

test.each([
  [-0.2, '#33E0C100'],
  [0.05, '#33E0C10d'],
  [0.3, '#33E0C14d'],
  [0.7, '#33E0C1b3'],
  [0.999, '#33E0C1ff'],
  [1, '#33E0C1'],
  [7, '#33E0C1'],
])('a colour at alpha %p is %p', (alpha, expected) => {
  expect(applyAlpha('#33E0C1', alpha)).toBe(expected);
});

test('the colours of a chart repeat after the last one', () => {
  const [first, last] = ['#253bbd', '#737e7c'];
  expect([-5, 0, 30, 31, 62].map((index) => getChartUnitColorByIndex(index))).toEqual([
    first,
    first,
    last,
    first,
    first,
  ]);
  expect(getChartUnitColorByIndex(2, CHART_UNIT_ALPHA_COLORS)).toBe('#4D8FE433');
});
