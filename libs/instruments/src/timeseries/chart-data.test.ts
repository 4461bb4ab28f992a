import { getDispersedTimeseries, getYAxisDomain } from './chart-data';

test.each([
  [0, 0],
  [151, 151],
  [152, 150],
  [200, 134],
  [1000, 501],
])('reduces %i points to %i', (count, expected) => {
  const points = Array.from({ length: count }, (_, index) => index);
  const drawn = getDispersedTimeseries(points, 150);
  expect(drawn).toHaveLength(expected);
  expect([drawn[0], drawn.at(-1)]).toEqual([points[0], points.at(-1)]);
});

const data = [100, null, 100.5].map((value) => ({ value }));

test.each([
  [
    'an almost flat line gets a margin',
    { data, threshold: 100.2, currentPrice: 100.4, returnType: 'absolute' },
    [99.6, 100.8],
  ],
  [
    'relative returns get a smaller margin',
    { data, threshold: 100.2, returnType: 'relative' },
    [100, 100.5],
  ],
  [
    'includes the threshold and the current price',
    { data, threshold: 61, currentPrice: 118, returnType: 'relative' },
    [60, 120],
  ],
  [
    'values below 0 get no extra margin',
    { data: [{ value: -5 }, { value: 5 }], threshold: 0, returnType: 'relative' },
    [-6, 6],
  ],
  [
    'without prices, the range starts at 0',
    { data: [], threshold: 97, returnType: 'absolute' },
    [0, 100],
  ],
  [
    'a flat line gets no margin',
    { data: [{ value: 7 }], threshold: 7, returnType: 'absolute' },
    [7, 7],
  ],
] as const)('%s', (_, options, [low, high]) => {
  const domain = getYAxisDomain(options);
  expect(domain[0]).toBeCloseTo(low);
  expect(domain[1]).toBeCloseTo(high);
});
