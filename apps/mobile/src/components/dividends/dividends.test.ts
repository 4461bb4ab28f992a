import {
  getDividends,
  getDividendsSections,
  getGrowthRate,
} from '../../features/instrument/dividends/get-dividends';
import { formatUnitPayout } from './format-payout';
import { getDividendsOverviewData } from './overview-data';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 15) }));
afterAll(() => jest.useRealTimers());

const pay = (pay_date: string, amount = 10, rest: object = {}) => ({
  isin: 'A',
  pay_date,
  amount,
  ...rest,
});

describe('the overview', () => {
  const PAID = ['2026-05-20', '2026-04-01', '2026-03-01', '2026-02-01', '2026-01-01'];

  test.each([
    ['the latest months', PAID, 'May 26, Apr 26, Mar 26, Feb 26'],
    [
      'the next month first',
      ['2026-07-01', '2026-06-01', ...PAID],
      'Jun 26, May 26, Apr 26, Mar 26',
    ],
    [
      'more future months if there are few paid ones',
      ['2026-07-01', '2026-06-01', '2026-05-20'],
      'Jul 26, Jun 26, May 26',
    ],
    ['only future months', ['2026-07-01', '2026-06-01'], 'Jul 26, Jun 26'],
  ])('shows %s', (_, dates, months) => {
    const overview = getDividendsOverviewData(dates.map((date) => pay(date)));
    expect(overview.map(({ month }) => month).join(', ')).toBe(months);
  });

  test('a month with a paid dividend isn’t announced, and its total is after taxes', () => {
    const dividends = [pay('2026-05-20', 10, { taxes: 2 }), pay('2026-05-21', 5)];
    expect(getDividendsOverviewData(dividends)).toMatchObject([
      { announced: false, total: 13, dividends: [{ announced: true }, { announced: false }] },
    ]);
  });
});

describe('the history', () => {
  const getLabels = (...dates: string[]) =>
    getDividends(
      dates.map((date) => pay(date)),
      'all',
    )[0].map(({ group }) => group);

  test('covers a minimum number of years', () => {
    expect(getLabels('2023-03-01')).toEqual(['2018', '2019', '2020', '2021', '2022', '2023']);
    const labels = getLabels('2015-03-01', '2023-03-01');
    expect([labels[0], labels.length]).toEqual(['2011', 13]);
    expect(getDividends([], 'all')).toEqual([[], []]);
    expect(getDividends([pay('2023-03-01', 0)], 'all')).toEqual([[], []]);
  });

  test('puts paid dividends into their month, and future ones first', () => {
    const [months, upcoming] = getDividends(
      [
        pay('2026-01-10', 10, { units: 4 }),
        pay('2026-03-10', 5, { units: 4 }),
        pay('2026-03-20', 7, { units: 4 }),
        pay('2026-06-10', 8, { units: 4 }),
        pay('2025-01-10'),
      ],
      '2026',
    );
    expect(months).toHaveLength(12);
    expect(months[0]).toMatchObject({ group: 'January', dividends: [{ units: 4, price: 2.5 }] });
    expect(months[2]).toMatchObject({ amount: 12, dividends: [{ units: 1, price: 12 }] });
    expect(months[5]).toMatchObject({ paid: false, amount: 0 });
    expect(getDividendsSections(months, upcoming)).toMatchObject([
      { title: 'dashboard:upcoming', data: [{ amount: 8, pay_date: '2026-06-10' }] },
      { title: 'March' },
      { title: 'January' },
    ]);
  });

  test('calculates the growth of a payment', () => {
    const pairs = [
      [15, 10],
      [7, 7],
      [5, 0],
      [5, null],
    ] as const;
    expect(pairs.map(([value, previous]) => getGrowthRate(value, previous))).toEqual([
      0.5,
      0,
      null,
      null,
    ]);
  });
});

test.each([
  [0.998, 'EUR', '€1.00'],
  [0.2165, 'EUR', '€0.22'],
  [42.4, 'JPY', '¥42'],
  [0.0012, 'EUR', '€0.0012'],
])('%d per unit in %s is shown as %s', (price, currency, text) => {
  expect(formatUnitPayout(price, { currency, locale: 'en' })).toBe(text);
});
