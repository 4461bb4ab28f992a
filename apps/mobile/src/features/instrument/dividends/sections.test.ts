/*
 * Checks the yearly sections, the yearly chart groups and the badges with small lists of payments
 * to one instrument.
 */
import { getBadgeType } from './badge-type';
import { getSections } from './sections';
import { getYearGroups } from './year-groups';

const pay = (pay_date: string, amount: number, yield_amount: number | null = 0.01) => ({
  amount,
  currency: 'EUR',
  dividend_type: 'regular' as const,
  ex_date: pay_date,
  id: pay_date,
  isin: 'A',
  pay_date,
  yield_amount,
});

test('payments are compared with the previous one, and years with the last one that had payments', () => {
  // Unsorted on purpose, with two payments on one day. Both of these compare with the 1 of 2022,
  // and the one in September with the 4. The null yield counts as 0, so 2024 has 0.01 + 0.01.
  const sections = getSections([
    pay('2024-09-01', 3),
    pay('2024-03-01', 2),
    pay('2024-03-01', 4, null),
    pay('2022-03-01', 1),
  ]);
  expect(sections).toMatchObject([
    {
      title: '2024',
      totalValue: 9,
      prevTotalValue: 1,
      divYield: 0.02,
      data: [{ prevAmount: 4 }, { prevAmount: 1 }, { prevAmount: 1 }],
    },
    { title: '2022', totalValue: 1, prevTotalValue: null, data: [{ prevAmount: null }] },
  ]);
});

test('the chart includes expected payments, but no years without payments', () => {
  // The labels run from 2017 to 2100, but only three of those years have a row with an amount.
  const dividends = [pay('2020-03-01', 1), pay('2022-03-01', 2), pay('2100-03-01', 3)];
  const groups = getYearGroups(dividends, { name: 'A', logo: '', logo_dark: '' });
  const bars = groups.map((year) => [year.group, year.dividends.map(({ amount }) => amount)]);
  expect(bars).toEqual([
    ['2020', [1]],
    ['2022', [2]],
    ['2100', [3]],
  ]);
});

// The dates are far enough from today to stay past or future.
test.each([
  ['2000-01-01', 'regular', undefined],
  ['2100-01-01', 'regular', 'announced'],
  ['2000-01-01', 'forecasted', 'estimated'],
  ['2100-01-01', 'special', undefined],
])('a payment on %s of the type "%s" has the badge "%s"', (date, type, badge) => {
  expect(getBadgeType(date, type)).toBe(badge);
});
