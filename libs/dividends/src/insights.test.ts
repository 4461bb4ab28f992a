/*
 * Checks how dividends and yields are grouped and then summed up by year, month, instrument and
 * type. The portfolio and instrument calculations are run on small lists whose totals can be
 * worked out by hand. The two group builders are also tested directly, since the calculations take
 * their periods from them. A fixed clock decides which payments are already paid.
 */
import { InsightsCore } from './insights/core';
import { DividendsGroupBuilder } from './insights/group-dividends';
import { YieldsGroupBuilder } from './insights/group-yields';
import { insightsComputations as ofInstruments } from './instrument/insights';
import { type DashboardDividend, insightsComputations } from './portfolio/insights';

// The time is in the afternoon, so the tests also show that a payment dated today counts as paid
// and one dated tomorrow as announced.
beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 15) }));
afterAll(() => jest.useRealTimers());

const pay = (
  isin: string,
  pay_date: string,
  amount: number,
  rest: Partial<DashboardDividend> = {},
): DashboardDividend => ({
  isin,
  pay_date,
  amount,
  taxes: null,
  units: 100,
  price: amount / 100,
  growth: 0,
  dividend_type: 'regular',
  ex_date: null,
  yield_amount: null,
  ...rest,
});

const DIVIDENDS = [
  pay('A', '2025-03-10', 10),
  pay('A', '2026-03-10', 10, { taxes: 2 }),
  pay('A', '2026-05-20', 12, { taxes: 3 }),
  pay('B', '2026-05-21', 6),
  pay('B', '2026-05-01', 4, { dividend_type: 'forecasted' }),
  pay('A', '2027-03-10', 20, { dividend_type: 'forecasted' }),
];

test('groups the dividends of a portfolio by year, instrument and type', () => {
  const yields = [
    { isin: 'A', date: '2026-12-31', amount: 0.03, type: 'yearly' },
    { isin: 'A', date: '2026-03-10', amount: 0.01, type: 'payment' },
    { isin: 'B', date: '2026-05-21', amount: 0.02, type: 'payment' },
  ];
  const { alltime } = insightsComputations.compute({ dividends: DIVIDENDS, yields });
  // After taxes the amounts are 10 + 8 + 9 + 6 + 4 + 20 = 57, of which the first three are paid.
  // The yield is 3 % for A plus 2 % for B, because the yearly record of A replaces its payment
  // record.
  expect(alltime).toMatchObject({ amount: 57, paidAmount: 27, yield: 5 });
  // Years without dividends are listed too: the first payment is from 2025, but the range starts
  // in 2021.
  expect(Object.keys(alltime.byYear)).toEqual([
    '2021',
    '2022',
    '2023',
    '2024',
    '2025',
    '2026',
    '2027',
  ]);

  const year = alltime.byYear[2026];
  // 2025 has a single payment of 10, so 27 is a growth of 170 % and the paid 17 one of 70 %.
  expect(year).toMatchObject({
    amount: 27,
    paidAmount: 17,
    growth: expect.closeTo(170),
    paidGrowth: expect.closeTo(70),
    yield: 5,
  });
  // Payments with the same instrument and type are merged into one row. For A, 8 + 9 = 17 over 200
  // units gives the price 0.085.
  expect(year?.dividends).toMatchObject([
    { isin: 'B', type: 'estimated', amount: 4, growth: null, yield: 2 },
    { isin: 'B', type: 'announced', amount: 6, growth: null },
    {
      isin: 'A',
      type: 'paid',
      amount: 17,
      payments: 2,
      units: 200,
      price: 0.085,
      growth: 70,
      yield: 3,
    },
  ]);
  // A year that hasn't started isn't compared.
  expect(alltime.byYear[2027]).toMatchObject({ amount: 20, growth: null, paidAmount: null });
  // Null tells a year without dividends apart from one whose amounts add up to 0.
  expect(alltime.byYear[2022]).toMatchObject({ amount: null, yield: null, dividends: [] });

  const months = year?.byMonth ?? {};
  expect(Object.keys(months)).toHaveLength(12);
  // Months count from 0, so this is March: 8 after taxes against 10 a year before. The yield is
  // that of the single payment, not the yearly 3 %.
  expect(months[2]).toMatchObject({ amount: 8, growth: expect.closeTo(-20), yield: 1 });
  expect(months[4]?.dividends.map(({ pay_date, type }) => `${pay_date} ${type}`)).toEqual([
    '2026-05-21 announced',
    '2026-05-20 paid',
    '2026-05-01 estimated',
  ]);
  // The months must add up to the year, so no payment is lost or counted twice.
  const monthly = Object.values(months).map(({ amount }) => amount ?? 0);
  expect(monthly.reduce((one, other) => one + other)).toBe(year?.amount);
});

test('the payments of this year are compared with as many of the year before, older years completely', () => {
  const dividends = [
    ...['2024-02-08', '2024-06-06', '2024-10-10', '2025-02-06'].map((day) => pay('A', day, 10)),
    pay('A', '2025-10-09', 14),
    pay('A', '2026-02-12', 11),
  ];
  const { byYear } = insightsComputations.compute({ dividends, yields: [] }).alltime;
  // 2026 has one payment so far, so 11 is compared with the first 10 of 2025. Against all of 2025,
  // which is 24, it would look like a loss. 2025 is over, so its 24 is compared with the full 30
  // of 2024.
  const growth = [2026, 2025].map((year) => byYear[year]?.dividends[0]?.growth);
  expect(growth).toEqual([expect.closeTo(10), expect.closeTo(-20)]);
});

test('finds dividends by type, period and day', () => {
  const builder = new DividendsGroupBuilder<DashboardDividend>();
  const groupedDividends = builder.group([...DIVIDENDS, pay('C', '2026-05-21', 1)]);
  const getIsins = (found: DashboardDividend[]) => found.map(({ isin }) => isin).join('');
  const place = { groupedDividends, type: 'announced', year: 2026 } as const;
  // `getDividends` ignores the year in `place`: the payment of A is from 2027.
  expect(getIsins(builder.getDividends({ ...place, type: 'estimated' }))).toBe('BA');
  expect(getIsins(builder.getDividendsByYear(place))).toBe('BC');
  expect(getIsins(builder.getDividendsByYearAndMonth({ ...place, month: 4 }))).toBe('BC');
  // B and C are both paid on this day, and the one given last is found.
  expect(builder.getDividendByDate({ groupedDividends, date: '2026-05-21' })?.isin).toBe('C');

  // A year without a group gives undefined for the group itself, but an empty list for its
  // dividends.
  const missing = { ...place, month: 4, year: 2020 };
  expect(builder.getGroupFieldByYearAndMonth(missing)).toBeUndefined();
  expect(builder.getDividendsByYearAndMonth(missing)).toEqual([]);
  expect(builder.getDividendByDate({ groupedDividends, date: '2020-01-01' })).toBeUndefined();
});

test('compares each payment of an instrument with the previous one', () => {
  const toRecord = (pay_date: string, amount: number, yield_amount: number) =>
    ({ amount, pay_date, yield_amount, dividend_type: 'regular' }) as never;
  const { alltime } = ofInstruments.compute({
    dividends: [
      toRecord('2026-03-01', 3, 0),
      toRecord('2026-01-01', 2, 0.01),
      toRecord('2025-10-01', 1, 0.01),
    ],
    yields: [],
  });
  // The payment before may lie in another year: 2 in January follows 1 in October, a growth of 100
  // %. A yield of 0 is shown as null.
  expect(alltime.byYear[2026]?.dividends).toMatchObject([
    { growth: 50, yield: null },
    { growth: 100, yield: 1 },
  ]);
  expect(alltime.byYear[2025]?.dividends).toMatchObject([{ growth: null }]);
});

test('counts no yield twice', () => {
  const yields = new YieldsGroupBuilder();
  const yearly = { isin: 'A', date: '2026-12-31', amount: 0.03, type: 'yearly' };
  const payment = { isin: 'A', date: '2026-12-10', amount: 0.03, type: 'payment' };
  const older = { isin: 'A', date: '2025-12-10', amount: 0.01, type: 'payment' };
  const groupedYields = yields.group([payment, yearly, older]);
  // The yearly record stands for all of 2026, so the payment of that year is left out. 2025 has no
  // yearly record and keeps its payment.
  expect(yields.getYields({ groupedYields })).toEqual([older, yearly]);
  // In a single month the payment counts, and the yearly record is left out although its date is
  // in December.
  expect(yields.getYieldsByYearAndMonth({ groupedYields, year: 2026, month: 11 })).toEqual([
    payment,
  ]);
  expect(InsightsCore.getTotalYield([])).toBeNull();
});
