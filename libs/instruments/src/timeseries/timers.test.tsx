import { NetworkStatus, QueryError } from '@korvane/query';
import type { TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { createUseLiveItem, useQueryErrorRefetch, useTimeseriesAutoRefetch } from '..';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const SECOND = 1000;

test('reloads the prices of a focused screen when they are old, also after a change of the period', () => {
  const start = Date.now();
  const times: number[] = [];
  const refetch = () => void times.push((Date.now() - start) / SECOND);
  const { rerender, unmount } = renderHook((options) => useTimeseriesAutoRefetch(options), {
    initialProps: {
      id: 'A',
      refetch,
      selectedPeriod: 'intraday' as TimeseriesPeriod,
      focused: true,
    },
  });
  const show = (selectedPeriod: TimeseriesPeriod, id = 'A') =>
    rerender({ id, refetch, selectedPeriod, focused: true });

  jest.advanceTimersByTime(200 * SECOND);
  show('week');
  jest.advanceTimersByTime(50 * SECOND);
  show('intraday');
  jest.advanceTimersByTime(400 * SECOND);
  show('intraday', 'B');
  jest.advanceTimersByTime(350 * SECOND);
  show('year', 'B');
  jest.advanceTimersByTime(9999 * SECOND);
  expect(times).toEqual([300, 600, 950]);

  times.length = 0;
  show('intraday', 'C');
  const begin = (Date.now() - start) / SECOND;
  const setFocused = (focused: boolean) =>
    rerender({ id: 'C', refetch, selectedPeriod: 'intraday' as TimeseriesPeriod, focused });
  setFocused(false);
  jest.advanceTimersByTime(1000 * SECOND);
  // Old prices are reloaded as soon as they are seen again, and only then.
  for (const isFocused of [true, false, true]) {
    setFocused(isFocused);
    jest.advanceTimersByTime(SECOND);
  }
  expect(times).toEqual([begin + 1000]);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('tries again ten times after a network error, and never after an error of the API', () => {
  const refetch = jest.fn();
  const ready = { networkStatus: NetworkStatus.ready, loading: false, refetch };
  const { rerender, result, unmount } = renderHook((options) => useQueryErrorRefetch(options), {
    initialProps: { ...ready, error: undefined as QueryError | undefined },
  });
  const fail = (networkError: unknown) =>
    rerender({ ...ready, error: new QueryError('failed', [], networkError) });
  /** Milliseconds until the next attempt; undefined if there is none. */
  const wait = () => {
    const from = Date.now();
    const count = refetch.mock.calls.length;
    jest.runOnlyPendingTimers();
    return refetch.mock.calls.length > count ? Date.now() - from : undefined;
  };

  fail(null);
  expect(wait()).toBeUndefined();
  const waits = Array.from({ length: 11 }, () => {
    fail(new Error('offline'));
    return wait();
  });
  expect(waits).toEqual([150, 600, 1350, 2400, 3750, 5400, 7350, 9600, 10_000, 10_000, undefined]);

  rerender({ ...ready, error: undefined });
  fail(new Error('offline'));
  expect(wait()).toBe(150);
  fail(new Error('offline'));
  result.current.stopListening();
  expect(wait()).toBeUndefined();
  result.current.resumeListening();
  fail(new Error('offline'));
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('rebuilds a live item at once for new data, and after a while for new prices', () => {
  const useLiveItem = createUseLiveItem(
    ({ chartData, currentPrice }: { chartData: string[]; currentPrice?: number }) =>
      `${chartData} ${currentPrice}`,
  );
  const [first, second] = [['first'], ['second']];
  const { result, rerender, unmount } = renderHook(
    ([chartData, currentPrice]: [string[], number]) =>
      useLiveItem({ chartData, currentPrice, hasIntradayData: true }),
    { initialProps: [first, 1] },
  );
  const show = (...input: [string[], number]) => {
    rerender(input);
    return result.current;
  };
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
  expect(result.current).toBe('first 1');
  pass(SECOND);
  expect(show(first, 2)).toBe('first 1');
  expect(show(first, 3)).toBe('first 1');
  // The last price before a market closes is applied as well.
  pass(SECOND);
  expect(result.current).toBe('first 3');
  expect(jest.getTimerCount()).toBe(0);
  expect(show(first, 4)).toBe('first 3');
  expect(show(second, 5)).toBe('second 5');
  pass(2 * SECOND);
  expect(show(second, 6)).toBe('second 6');
  show(second, 7);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
