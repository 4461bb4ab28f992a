/** @jest-environment node */
import { PortfolioPerformanceInterval } from '@korvane/gql';
import { sumBy } from 'es-toolkit/math';
import { readPerformance } from '../../../../apps/sandbox/src/figures/performance.ts';
import { readPercent, stories } from '../../../../apps/sandbox/src/figures/testing/stories.ts';
import {
  nowOf,
  readStory,
  workOutStory,
} from '../../../../apps/sandbox/src/figures/testing/story.ts';
import { currentValue } from '../../../../apps/sandbox/src/figures/valuation.ts';
import { build } from './build';
import { toLivePerformance, updateTimeseries } from './live-performance';
import type { PerformancePeriod, PerformanceTree } from './performance-tree';

const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');
const { MONTH } = PortfolioPerformanceInterval;

/** The stories end in 2024. */
const find = ({ alltime, byYear }: PerformanceTree, name: string) =>
  name === 'all'
    ? alltime
    : (byYear?.[Number(name)] ?? byYear?.[2024]?.byMonth[MONTHS.indexOf(name)]);

const expectReturns = (performance: PerformanceTree, cells: string) => {
  for (const cell of cells.split(', ')) {
    const [name = '', percent = ''] = cell.split(' ');
    expect(find(performance, name)?.insights.ttwror).toBeCloseTo(readPercent(percent), 9);
  }
};

const answer = (events: string, interval?: typeof MONTH) => {
  const story = readStory(events);
  const book = workOutStory(story);
  return readPerformance(book, currentValue(book, nowOf(story)), interval);
};

const grow = (periods: Record<number, PerformancePeriod>) =>
  Object.values(periods).reduce((all, { insights }) => all * (1 + insights.ttwror), 1) - 1;

describe.each([
  ['days', undefined],
  ['months', MONTH],
] as const)('from %s', (_, interval) => {
  test.each(stories)('%s: all figures are exact to the cent', async (...story) => {
    const [, events = '', , , , , total, , returns = ''] = story;
    const data = answer(events, interval);
    const performance = await build({ currency: 'EUR', timeseries: data.timeseries });
    expectReturns(performance, returns);
    expect(performance.alltime.insights.total).toBeCloseTo(Number(total), 6);

    const years = Object.values(performance.byYear ?? {});
    expect(sumBy(years, ({ insights }) => insights.total)).toBeCloseTo(Number(total), 6);
    for (const { byMonth, byQuarter, insights } of years) {
      expect(grow(byMonth)).toBeCloseTo(insights.ttwror, 9);
      expect(grow(byQuarter)).toBeCloseTo(insights.ttwror, 9);
    }
  });

  test.each([
    ['purchase', 'May 9 +10 @105 =106.6', 20, 1850, 31.25],
    ['sale', 'May 9 -5 @105 =106.6', 5, 400, 32.890625],
  ])(
    'after a %s today, a live price updates amounts and percentages of all current periods',
    async (...row) => {
      const [, trade, units, purchasePrice, percent] = row;
      const data = answer(`Apr 15 +10 @80; May 8 =100; ${trade}`, interval);
      const { timeseries } = data;
      const performance = await build({ currency: 'EUR', timeseries });
      const live = updateTimeseries({ data, interval, total: units * 107.625 }) ?? [];
      const moved = toLivePerformance({ performance, timeseries, live });
      expectReturns(moved, `May ${percent}, 2024 ${percent}, all ${percent}`);
      expect(moved.byYear?.[2024]?.byQuarter[2]?.insights.ttwror).toBeCloseTo(percent / 100, 9);
      expect(moved).toEqual(await build({ currency: 'EUR', timeseries: live }));
      expect(moved.alltime.insights.price_gains).toBeCloseTo(units * 107.625 - purchasePrice, 6);
    },
  );
});

const TODAY = { beginning_value: 100, buys: 0, sells: 0, twr: 0 };

test.each([
  ['the value is not known yet', 0, TODAY],
  ['there are no figures of today', 100, null],
  ['there is nothing to compare with', 100, { ...TODAY, beginning_value: 0 }],
])('while %s, the series of the server is used', (_, total, real_time) => {
  const { timeseries } = answer(stories[0]?.[1] ?? '');
  expect(updateTimeseries({ data: { real_time, timeseries }, total })).toBe(timeseries);
});
