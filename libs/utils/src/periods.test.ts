import { getDatesDiff, getDiffByPeriod, getPeriod } from '.';
import { getElementsGroupedByMonth } from './periods';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;
// Far from a change to or from summer time.
const start = new Date(2024, 0, 1).valueOf();

test.each([
  [0, 0, 'seconds', 0, 'seconds'],
  [90 * SECOND, 1, 'minutes', 1, 'minutes'],
  [-3 * HOUR, -3, 'hours', 0, 'seconds'],
  [7 * DAY - HOUR, 6, 'days', 6, 'days'],
  [7 * DAY, 7, 'days', 1, 'weeks'],
  [45 * DAY, 45, 'days', 1, 'months'],
  [400 * DAY, 400, 'days', 1, 'years'],
])(
  'a difference of %d ms is %d %s for getPeriod and %d %s for getDatesDiff',
  (distance, range, period, amount, unit) => {
    expect(getPeriod(start, start + distance)).toEqual({ range, period });
    expect(getDatesDiff(start, start + distance)).toEqual([amount, unit]);
  },
);

test('a missing date counts as now, an invalid one gives NaN', () => {
  // Half a day more, because one of these days can have 23 or 25 hours.
  expect(getDiffByPeriod(Date.now() - 3.5 * DAY)).toBe(3);
  expect(getPeriod('yesterday-ish', start)).toEqual({ range: Number.NaN, period: 'days' });
});

test('groups records by month, and sorts groups and records from the newest', () => {
  const records = ['2023-12-31', '2024-01-02', '2024-01-20', '2023-12-01'].map((day) => ({
    day: `${day}T12:00`,
  }));
  const months = getElementsGroupedByMonth(records, 'day');
  expect(months.map(({ elements }) => elements)).toEqual([
    [records[2], records[1]],
    [records[0], records[3]],
  ]);
  expect(new Date(months[1]?.date ?? 0).getMonth()).toBe(11);
});
