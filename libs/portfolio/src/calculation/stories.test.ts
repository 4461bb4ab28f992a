/** @jest-environment node */
import { sumBy } from 'es-toolkit/math';
import { readDay, readPortfolio } from '../../../../apps/sandbox/src/figures/positions.ts';
import { readSeries } from '../../../../apps/sandbox/src/figures/series.ts';
import { readPercent, stories } from '../../../../apps/sandbox/src/figures/testing/stories.ts';
import {
  nowOf,
  readStory,
  workOutStory,
} from '../../../../apps/sandbox/src/figures/testing/story.ts';
import { currentValue } from '../../../../apps/sandbox/src/figures/valuation.ts';
import { updatePositionsValue } from './live-prices';
import { getRecalculatedDashboard } from './portfolio';
import { getAllPositions, getPositionsWithEod } from './positions';
import { getPortfolioAllTimeReturns, getTotalReturn } from './returns';

/** The answers of the API for the trades of a story. */
const answer = (events: string, cover?: number) => {
  const story = readStory(events);
  const [book, now] = [workOutStory(story, { cover }), nowOf(story)];
  return {
    portfolio: readPortfolio(book, now),
    intraday: readDay(book, now),
    timeseries: readSeries(book, 'all', currentValue(book, now), now),
  };
};

const calculate = ({ portfolio, intraday, timeseries }: ReturnType<typeof answer>) =>
  getRecalculatedDashboard({
    ...portfolio,
    positions: getPositionsWithEod(portfolio.positions, intraday),
    timeseries,
  });

test.each(stories)(
  '%s: all figures are exact to the cent',
  (_, events = '', units, purchase, realized, unrealized, total, money = '') => {
    const answered = answer(events);
    const { positions, returns, ...dashboard } = calculate(answered);
    const { sold } = getAllPositions(answered.portfolio.positions);
    const traded = [...positions, ...sold];
    const { costs, dividends, interests, max_unrealized_purchase_price, taxes } = dashboard;
    const allTime = getPortfolioAllTimeReturns(positions, max_unrealized_purchase_price);
    const extras = { taxes, costs, dividendsReceived: dividends };
    const earned = getTotalReturn(traded, allTime, max_unrealized_purchase_price, extras);

    expect(sumBy(traded, (position) => position.units)).toBe(Number(units));
    expect(max_unrealized_purchase_price).toBeCloseTo(Number(purchase), 6);
    expect(sumBy(traded, ({ realizedGains }) => realizedGains)).toBeCloseTo(Number(realized), 6);
    expect(allTime.absolute).toBeCloseTo(Number(unrealized), 6);
    expect(earned.absolute + interests).toBeCloseTo(Number(total), 6);
    expect(returns.absolute).toBeCloseTo(Number(total), 6);
    expect(returns.relative).toBeCloseTo(readPercent(money), 9);

    // Viewers get rounded numbers and no fees, because fees would reveal the real amounts.
    const free = events.replaceAll(/ fee \d+/g, '');
    const covered = calculate(answer(free, 0.37));
    expect(covered.returns.relative).toBeCloseTo(calculate(answer(free)).returns.relative, 3);
  },
);

test('a live price changes today’s return, also if more was bought today', () => {
  const [, events = ''] = stories.find(([name]) => name === 'bought today') ?? [];
  const dashboard = calculate({ ...answer(events), timeseries: [] });
  expect(dashboard.returns.absolute).toBeCloseTo(82, 6);
  expect(dashboard.returns.relative).toBeCloseTo(0.04, 9);

  const quote = { isin: 'STORY', value: 107.625 };
  const positions = updatePositionsValue(dashboard.positions, quote, 'EUR');
  const { returns } = getRecalculatedDashboard({ ...dashboard, positions });
  expect(returns.absolute).toBeCloseTo(102.5, 6);
  expect(returns.relative).toBeCloseTo(0.05, 9);
});
