/*
 * Checks the forecast from the typed rate to the yearly amounts, with a fixed clock because the
 * first year depends on today.
 */
import { buildForecast, isValidTimespan } from './forecast-periods';
import { ForecastCalculations, validatedGrowthRate } from './growth-rates';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 20) }));
afterAll(() => jest.useRealTimers());

const build = (expected: number, timespan: number) =>
  buildForecast({ payout: 100, rates: ForecastCalculations.getGrowthRates(expected), timespan });

test('calculates the payout of each year for three growth rates', () => {
  const forecast = build(0.06, 10);
  // A span of 10 years has a step of 2. Half a step is added at each edge, which gives 2026 before
  // the start and 2038 after the end, so 13 years.
  expect(forecast.map(({ period }) => period)).toEqual(
    Array.from({ length: 13 }, (_, index) => 2026 + index),
  );
  expect(forecast[0]).toMatchObject({ expected: 100, optimistic: 100, pessimistic: 100 });
  expect(forecast[11]).toMatchObject({
    expected: expect.closeTo(189.83),
    optimistic: expect.closeTo(213.83),
    pessimistic: expect.closeTo(168.31),
    interactable: true,
  });
  expect(forecast[12]).toMatchObject({ interactable: false, labeled: false });
  const labeled = forecast.filter(({ labeled }) => labeled).map(({ period }) => period);
  expect(labeled).toEqual([2027, 2029, 2031, 2033, 2035, 2037]);
});

test('longer time spans also get earlier years at the edge', () => {
  // The step is now 4, so two years are added at each edge: 2025 and 2026, then 2048 and 2049.
  const forecast = build(0.06, 20);
  expect(forecast[0]).toMatchObject({ period: 2025, expected: expect.closeTo(100 / 1.06) });
  expect(forecast.at(-1)?.period).toBe(2049);
  // With a growth of -100 %, earlier amounts can't be calculated.
  expect(build(-1, 20)[0]).toMatchObject({ period: 2025, expected: 100, pessimistic: 100 });
});

test.each([
  [0, 0.02, -0.02],
  [0.06, 0.071534, 0.048466],
  [-0.1, -0.0807767, -0.1192233],
  [-1, -0.8077673, -1],
])(
  'gives an optimistic and a pessimistic rate for a growth of %d',
  (expected, optimistic, pessimistic) => {
    // The 90 % point lies about 1.2816 standard deviations above the mean: 0.06 + 0.06 × 0.15 ×
    // 1.2816 = 0.071534. For -1 the pessimistic rate would be about -1.19, so it is raised to -1.
    expect(ForecastCalculations.getGrowthRates(expected)).toEqual({
      expected,
      optimistic: expect.closeTo(optimistic, 6),
      pessimistic: expect.closeTo(pessimistic, 6),
    });
  },
);

test('accepts only texts that can be a rate', () => {
  const rates = ['', '-', '100', '-100', '07', '0.5', ' +5 '].map(
    (text) => validatedGrowthRate(text)?.rate,
  );
  expect(rates).toEqual([0, 0, 1, -1, 0.07, 0.005, 0.05]);
  // `six` and `1,5` become NaN, which fails the comparison with 100.
  for (const text of ['100.', '-100.0', '101', '001', '-00', 'six', '1,5']) {
    expect(validatedGrowthRate(text)).toBeUndefined();
  }
  expect([10, 15, '10'].map(isValidTimespan)).toEqual([true, false, false]);
});
