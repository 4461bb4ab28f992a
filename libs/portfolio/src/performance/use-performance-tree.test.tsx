import { InstrumentCategoryEnum } from '@korvane/gql';
import { act, renderHook, waitFor } from '@testing-library/react';
import { refreshPortfolios } from '../list/refresh-portfolios';
import { defaultPosition } from '../record/position';
import { setPortfolio } from '../store/actions';
import { setUpSlowApi } from '../testing/api';
import {
  useDashboardPerformanceDetailed,
  useDashboardPerformancePreview,
} from './use-dashboard-performance-periods';

/** One point, of the first day of a portfolio that cost 1,000. */
const answer = (relative_return: number) => ({
  data: {
    performance: {
      __typename: 'PortfolioPerformance',
      real_time: {
        __typename: 'RealTimePerformance',
        beginning_value: 0,
        buys: 1000,
        sells: 0,
        twr: relative_return,
      },
      timeseries: [
        {
          __typename: 'PerformancePoint',
          costs: 0,
          coupons: 0,
          date: '2024-05-09',
          dividends: 0,
          interests: 0,
          invested_capital: 1000,
          price_gains: 1000 * relative_return,
          realized_gains: 500,
          relative_return,
          taxes: 0,
        },
      ],
    },
  },
});
const FAILURE = { errors: [{ message: 'no' }] };

const setUp = () => {
  const api = setUpSlowApi();
  const reply = async (given: object) => {
    await waitFor(() => expect(api.waiting).not.toHaveLength(0));
    await act(async () => api.waiting.shift()?.answer(given));
  };
  const hold = (record: object) =>
    act(() => void api.store.dispatch(setPortfolio({ uuid: 'P', currency: 'EUR', ...record })));
  return { ...api, hold, reply };
};

test('shows months until the days have arrived, and can be reloaded after a failure', async () => {
  const { reply, wrapper } = setUp();
  const { result } = renderHook(
    () => useDashboardPerformanceDetailed({ uuid: 'P', currency: 'EUR' }),
    { wrapper },
  );
  const expectState = (state: object) => waitFor(() => expect(result.current).toMatchObject(state));
  await expectState({ initialLoading: true, hasFailed: false });
  await reply(FAILURE);
  await expectState({ initialLoading: true, hasFailed: false });
  await reply(FAILURE);
  await expectState({ initialLoading: false, hasFailed: true });

  act(() => void result.current.refetch());
  await reply(answer(0.25));
  const shown = (ttwror: number) => ({
    hasFailed: false,
    initialLoading: false,
    performance: { alltime: { insights: { ttwror } } },
  });
  await expectState(shown(0.25));
  await reply(answer(0.5));
  await expectState(shown(0.5));
});

test('after a trade, months and days are loaded again', async () => {
  const { queryClient, reply, store, wrapper } = setUp();
  const { result } = renderHook(
    () => useDashboardPerformanceDetailed({ uuid: 'P', currency: 'EUR' }),
    { wrapper },
  );
  const expectReturn = (ttwror: number) =>
    waitFor(() => expect(result.current.performance.alltime.insights.ttwror).toBe(ttwror));
  await reply(answer(0.25));
  await reply(answer(0.5));
  await expectReturn(0.5);
  const refresh = refreshPortfolios(['P'], { ...store, queryClient });
  await reply(answer(0.75));
  await reply(answer(1));
  await act(() => refresh);
  await expectReturn(1);
});

test('an answer about another portfolio is not shown', async () => {
  const { reply, wrapper } = setUp();
  const { result, rerender } = renderHook(
    ({ uuid }) => useDashboardPerformancePreview({ uuid, currency: 'EUR' }),
    { initialProps: { uuid: 'P' }, wrapper },
  );
  await reply(answer(0.1));
  await waitFor(() => expect(result.current.initialLoading).toBe(false));
  rerender({ uuid: 'Q' });
  expect(result.current.initialLoading).toBe(true);
  expect(result.current.performance.alltime.insights.ttwror).toBe(0);
});

test('uses the current value only if the record has the same trades and currency', async () => {
  const { hold, reply, wrapper } = setUp();
  const { result } = renderHook(
    () => useDashboardPerformancePreview({ uuid: 'P', currency: 'EUR' }),
    { wrapper },
  );
  await reply(answer(0.1));
  const read = () => {
    const { price_gains, ttwror } = result.current.performance.alltime.insights;
    return [price_gains, ttwror].map((figure) => Number(figure.toFixed(6)));
  };
  await waitFor(() => expect(read()).toEqual([100, 0.1]));
  const held = { max_unrealized_purchase_price: 1000, total: 1200 };
  hold(held);
  expect(read()).toEqual([200, 0.2]);
  hold({ ...held, currency: 'USD' });
  expect(read()).toEqual([100, 0.1]);
  hold({ max_unrealized_purchase_price: 3000, total: 3300 });
  expect(read()).toEqual([100, 0.1]);
});

test('realized gains have a percentage only if all sales are included', async () => {
  const { hold, reply, wrapper } = setUp();
  const share = { ...defaultPosition, realizedGains: 400, realized_gain_purchase_price: 1600 };
  // Of the withdrawn money, only the dollars can have gained something.
  const account = { ...defaultPosition, category: InstrumentCategoryEnum.CASH };
  const dollars = {
    ...account,
    original_currency: 'USD',
    realizedGains: 100,
    realized_gain_purchase_price: 3400,
  };
  const euros = { ...account, original_currency: 'EUR', realized_gain_purchase_price: 38_000 };
  hold({ positions: [share, dollars, euros] });
  const { result } = renderHook(
    () => useDashboardPerformancePreview({ uuid: 'P', currency: 'EUR' }),
    { wrapper },
  );
  await reply(answer(0.1));
  await waitFor(() => expect(result.current.initialLoading).toBe(false));
  const { getPeriodBreakdown, performance } = result.current;
  const rows = [performance.alltime, performance.byYear?.[2024]].map((period) =>
    getPeriodBreakdown(period)
      .flatMap((section) => section.rows)
      .filter(({ absolute }) => absolute !== 0)
      .map(({ id, absolute, relative }) => [id, absolute, relative]),
  );
  const others = [
    ['invested_capital', 1000, undefined],
    ['purchase_price', 100, 0.1],
  ];
  expect(rows).toEqual([
    [...others, ['realized_gain', 500, 0.1]],
    [...others, ['realized_gain', 500, undefined]],
  ]);
});
