/*
 * Checks the totals, yields and growth rates of instruments and portfolios, and how values are
 * formatted. The clock is fixed for the whole run, because the calculations read the current date
 * to find paid dividends, the last twelve months and the last complete year.
 */
import { getFormattedValue } from './get-formatted-value';
import { getGrowthType, getKPIS as getInstrumentKPIS } from './instrument/kpis';
import { getPaidTotals } from './key-figures';
import { getKPIS } from './portfolio/kpis';

// Months count from 0 here, so this is 20 May 2026, and 2025 is the last complete year.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 15) }));
afterAll(() => jest.useRealTimers());

const pay = (pay_date: string, amount: number, taxes?: number | null) => ({
  amount,
  pay_date,
  taxes,
});

test('includes dividends from their pay date, and for twelve months in `ttm`', () => {
  const [yearAgo, since, today, tomorrow] = [
    pay('2025-05-20', 1),
    pay('2025-05-21', 10, null),
    pay('2026-05-20', 100, 25),
    pay('2026-05-21', 1000),
  ];
  // The payment of exactly a year ago is in `total` but not in `ttm`: 1 + 10 + (100 - 25) is 86,
  // and without the 1 it's 85. Missing taxes count as 0.
  expect(getPaidTotals([tomorrow, today, since, yearAgo])).toEqual({
    paid: [today, since, yearAgo],
    ttmPaid: [today, since],
    total: 86,
    totalBrutto: 111,
    ttm: 85,
  });
});

describe('a portfolio', () => {
  const getFigures = (dividends: object[], portfolioCost = 100, portfolioTotal = 200) =>
    getKPIS({ dividends: dividends as never, portfolioCost, portfolioTotal });

  test('compares its first year with its last complete one', () => {
    const figures = getFigures([pay('2021-03-01', 10), pay('2025-07-01', 20, 5)]);
    // Growth uses amounts before taxes: 10 in 2021 and 20 in 2025. These are five years, but only
    // four steps.
    expect(figures.cagr).toBeCloseTo(2 ** (1 / 4) - 1);
    // The yields use amounts after taxes: 25 / 100 / 5 years is 0.05, and the 15 of the last
    // twelve months / 100 is 0.15.
    expect(figures).toMatchObject({
      total_brutto: 30,
      total: 25,
      yoc_annual: 0.05,
      yoc_ttm: 0.15,
      yield_annual: 0.025,
      yield_ttm: 0.075,
    });
  });

  test('has no ratios without values to compare', () => {
    const nothing = { cagr: null, yoc_annual: null, yield_annual: null };
    expect(getFigures([])).toMatchObject({ ...nothing, total: 0, yoc_ttm: 0, yield_ttm: 0 });
    // A portfolio that began this year has 0 complete years, so the annual figures would divide by
    // 0 and become null.
    expect(getFigures([pay('2026-03-01', 10)])).toMatchObject({ ...nothing, yoc_ttm: 0.1 });
    expect(getFigures([pay('2026-03-01', 10)], 0, 0)).toMatchObject({
      yoc_ttm: null,
      yield_ttm: null,
    });
  });
});

test('calculates the growth of an instrument’s dividends for four periods', () => {
  const dividends = [
    pay('2026-02-01', 0.4),
    pay('2025-08-01', 1.6),
    pay('2024-08-01', 1.5),
    pay('2022-08-01', 1.2),
    pay('2020-08-01', 1),
  ];
  const { cagr, ratio, yield_ttm } = getInstrumentKPIS(dividends, 50, null);
  expect(ratio).toBeNull();
  // The payment of 2026 counts here, (0.4 + 1.6) / 50, but not in the growth rates below, which
  // end with the 1.6 of 2025.
  expect(yield_ttm).toBeCloseTo(0.04);
  expect(cagr['1y'].value).toBeCloseTo(0.0667, 4);
  expect(cagr['3y'].value).toBeCloseTo(0.1006, 4);
  expect(cagr['5y']).toEqual({ value: expect.closeTo(0.0986, 4), growthType: 'strong' });
  // Nothing was paid in 2015, and a growth from 0 isn't finite.
  expect(cagr['10y']).toEqual({ value: null, growthType: null });
  // Each limit belongs to the higher class, so exactly 0.03 is already moderate.
  expect([-0.01, 0, 0.03, 0.06].map(getGrowthType)).toEqual([
    'negative',
    'low',
    'moderate',
    'strong',
  ]);
});

test.each([
  [0.000345, undefined, '0.0345%'],
  [0.034, undefined, '3.4%'],
  [0.3254, 'EUR', '€0.3254'],
  [0, 'EUR', '€0.00'],
  [null, undefined, null],
])('formats %d in %s as %s', (value, currency, text) => {
  expect(getFormattedValue(value, 'en', currency)).toBe(text);
});
