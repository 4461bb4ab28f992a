import { act, renderHook, waitFor } from '@testing-library/react';
import { prefetchTimeseries, renewInstruments, useGetTimeseriesQuery } from '..';
import { setUpInstrumentsApi } from '../testing/api';
import { useNewDay } from './use-new-day';

const MINUTE = 60_000;

describe('a new day', () => {
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  const openAt = (time: string, initialProps = { isPossible: true }) => {
    jest.useFakeTimers({ now: new Date(time) });
    const report = jest.fn();
    const { rerender } = renderHook((options) => useNewDay(report, options), { initialProps });
    return { report, rerender };
  };
  const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));

  /**
   * In winter, Berlin is one hour ahead of UTC, so the day of the markets and that of the user
   * start at different times.
   */
  test.each([
    ['isn’t reported within a day', '2026-03-04T12:00:00Z', 60, 0],
    ['is reported at midnight in Berlin', '2026-03-04T22:55:00Z', 10, 1],
    ['isn’t reported until the server’s clock has reached it, too', '2026-03-04T22:55:00Z', 5.5, 0],
    ['is reported at both midnights', '2026-03-04T22:55:00Z', 24 * 60, 2],
  ])('%s', (_, start, minutes, count) => {
    jest.spyOn(Date.prototype, 'toDateString').mockImplementation(function (this: Date) {
      return this.toISOString().slice(0, 10);
    });
    const { report } = openAt(start);
    pass(minutes);
    expect(report).toHaveBeenCalledTimes(count);
  });

  test('that started while the device slept offline is reported once when it is online', () => {
    const { report, rerender } = openAt('2026-03-04T12:00:00Z', { isPossible: false });
    jest.setSystemTime(new Date('2026-03-07T12:00:00Z'));
    pass(1);
    expect(report).not.toHaveBeenCalled();
    rerender({ isPossible: true });
    rerender({ isPossible: false });
    rerender({ isPossible: true });
    expect(report).toHaveBeenCalledTimes(1);
  });
});

test('reloads prices on screen at once, and others when they are opened', async () => {
  const { queryClient, requests, wrapper } = setUpInstrumentsApi(({ variables: { isin } }) => ({
    data: {
      eod: null,
      instrument: { __typename: 'Instrument', category: 'stock', symbol: isin },
      timeseries: [{ __typename: 'TimeSeriesPoint', timestamp: '2026-03-04', value: 100 }],
    },
  }));
  const readRequests = () =>
    requests.splice(0).map(({ variables: { isin, period } }) => `${isin} ${period}`);
  const fetch = (isin: string, period: 'year' | 'month') =>
    prefetchTimeseries({ client: queryClient, currency: 'EUR', isin, period });

  const variables = { currency: 'EUR', isin: 'A', period: 'year' } as const;
  const { result } = renderHook(() => useGetTimeseriesQuery({ variables }), { wrapper });
  await waitFor(() => expect(result.current.timeseries).toHaveLength(1));
  await Promise.all([fetch('A', 'month'), fetch('B', 'month')]);
  readRequests();

  const renewal = renewInstruments(queryClient, 'A');
  // The old prices stay until the new ones have arrived.
  expect(result.current.timeseries).toHaveLength(1);
  await renewal;
  expect(readRequests()).toEqual(['A year']);
  await Promise.all([fetch('A', 'year'), fetch('A', 'month'), fetch('B', 'month')]);
  expect(readRequests()).toEqual(['A month']);
  await renewInstruments(queryClient);
  await fetch('B', 'month');
  expect(readRequests()).toEqual(['A year', 'B month']);
});
