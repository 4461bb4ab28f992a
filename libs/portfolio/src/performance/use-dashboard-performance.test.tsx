import { renderHook } from '@testing-library/react';
import { defaultPosition } from '../record/position';
import { setPortfolio } from '../store/actions';
import { setUpPortfolioClient } from '../testing/api';
import { useDashboardPerformance } from './use-dashboard-performance';

const held = {
  ...defaultPosition,
  returns: { ...defaultPosition.returns, all: { absolute: 1000, relative: 0.1 } },
  unrealized_gain_purchase_price: 10_000,
};
const sold = { ...defaultPosition, realizedGains: -500, realized_gain_purchase_price: 2000 };
const income = { costs: 20, dividends_received: 300, interests_received: 0, taxes: 50 };

test.each([
  [
    'is held',
    { positions: [held], max_unrealized_purchase_price: 10_000 },
    { absolute: 730, relative: 730 / 10_070 },
    { priceGain: 0.1, dividends: 0.03, interests: 0, realizedGain: -0.25 },
  ],
  [
    'was sold',
    { positions: [], max_unrealized_purchase_price: 0 },
    { absolute: -270, relative: -270 / 2070 },
    { priceGain: 0, dividends: 0, interests: 0, realizedGain: -0.25 },
  ],
])('calculates the return of a portfolio that %s from its record', (_, record, total, shares) => {
  const { store, wrapper } = setUpPortfolioClient();
  const contents = { ...income, ...record, sold: { total: [sold], partial: [] } };
  store.dispatch(setPortfolio({ uuid: 'P', ...contents }));
  const {
    breakdown,
    sections,
    total: earned,
  } = renderHook(() => useDashboardPerformance('P'), {
    wrapper,
  }).result.current;

  expect(earned).toEqual(total);
  expect(breakdown).toMatchObject(
    Object.fromEntries(Object.entries(shares).map(([name, relative]) => [name, { relative }])),
  );
  const [, gains, costs] = sections.map(({ rows }) =>
    rows.map(({ title, absolute }) => [title, absolute]),
  );
  expect(gains).toEqual([
    ['Price Gain', record.positions.length * 1000],
    ['Dividends', 300],
    ['Realized losses', -500],
  ]);
  expect(costs).toEqual([
    ['Costs', -20],
    ['Taxes', -50],
  ]);
});
