import { act, renderHook, waitFor } from '@testing-library/react';
import { useTimeseries } from '..';
import { setUpInstrumentsApi } from '../testing/api';

const SERIES = [10, 12].map((value) => ({
  __typename: 'TimeSeriesPoint',
  timestamp: `2026-03-04T${value}:00:00Z`,
  value,
}));

type Prices = Record<string, 'known' | 'refused' | 'unreachable'>;

/** A chart of an instrument that has prices only for these periods. */
const open = async (prices: Prices) => {
  const api = setUpInstrumentsApi(({ variables: { isin, period } }) => {
    const state = prices[String(period)];
    if (state === 'unreachable') throw new Error(state);
    const errors = state === 'refused' ? [{ message: state }] : undefined;
    const timeseries = errors ? null : state ? SERIES : [];
    const eod = { __typename: 'Price', timestamp: '2026-03-03T17:00:00Z', value: 8 };
    const instrument = { __typename: 'Instrument', category: 'crypto', symbol: isin };
    return { data: { eod, instrument, timeseries }, errors };
  });
  const { result, rerender } = renderHook(
    ({ isin }) => useTimeseries({ lastValue: 0, variables: { currency: 'EUR', isin } }),
    { wrapper: api.wrapper, initialProps: { isin: 'A' } },
  );
  return { ...api, result, rerender };
};

test.each<[string, Prices, string, string[]]>([
  ['today has prices', { intraday: 'known' }, 'intraday', []],
  ['today is empty', { all: 'known', week: 'known' }, 'all', ['intraday']],
  [
    'today and the longest periods are empty',
    { month: 'known' },
    'month',
    ['intraday', 'all', 'year', 'ytd'],
  ],
  ['today could not be loaded', { intraday: 'refused', all: 'known' }, 'intraday', []],
  ['all periods are empty', {}, 'week', ['intraday', 'all', 'year', 'ytd', 'month', 'week']],
])('selects a period if %s', async (_, prices, selectedPeriod, disabledPeriods) => {
  const { result } = await open(prices);
  await waitFor(() => {
    expect(result.current).toMatchObject({ isLoading: false, selectedPeriod, disabledPeriods });
  });
});

test('keeps its prices if a reload fails, and starts again for another instrument', async () => {
  const prices: Prices = { intraday: 'known', week: 'known' };
  const { result, rerender, requests } = await open(prices);
  await waitFor(() => expect(requests).toHaveLength(6));
  prices.week = 'unreachable';
  act(() => result.current.changePeriod('week'));
  await waitFor(() => expect(result.current.error).toBeDefined());
  expect(result.current).toMatchObject({
    timeseries: SERIES,
    threshold: 10,
    instrumentReturn: { absolute: 2 },
  });

  rerender({ isin: 'B' });
  await waitFor(() => expect(result.current.instrument?.symbol).toBe('B'));
  expect(result.current).toMatchObject({ selectedPeriod: 'intraday', threshold: 8 });
});

test('shows the return at the selected point, then at the current price', async () => {
  const { result } = await open({ intraday: 'known' });
  await waitFor(() => expect(result.current.instrumentReturn?.value).toBe(12));
  act(() => result.current.setPointedValue(4));
  expect(result.current.instrumentReturn).toMatchObject({ absolute: -4, relative: -50 });
  act(() => result.current.setPointedValue(null));
  expect(result.current.instrumentReturn).toMatchObject({ absolute: 4, relative: 50 });
});
