/*
 * Renders the hook with two prices five minutes apart and changes only the live price between
 * renders, to check which results change and which keep their identity.
 */
import { TimeseriesPeriod } from '@korvane/utils';
import { renderHook } from '@testing-library/react';
import { useTimeseriesChart } from './use-timeseries-chart';

const mockDevice = { isAndroid: false };
jest.mock('@korvane/platform', () => ({
  ...jest.requireActual('@korvane/platform'),
  // A getter is read at each access, so a test can switch the platform after the hook was
  // imported.
  get IS_ANDROID() {
    return mockDevice.isAndroid;
  },
}));

const timeseries = [
  { timestamp: '2024-03-15T14:00:00Z', value: 10 },
  { timestamp: '2024-03-15T14:05:00Z', value: 12 },
];

const open = (points = timeseries) =>
  renderHook(
    (currentPrice: number) =>
      useTimeseriesChart({
        currentPrice,
        hasIntradayData: true,
        height: 125,
        period: TimeseriesPeriod.WEEK,
        timeseries: points,
        width: 100,
      }),
    { initialProps: 11 },
  );

test('a new live price moves the last point only', () => {
  jest.useFakeTimers();
  const { result, rerender } = open();
  const before = result.current;
  expect(before.chartData.at(-1)).toMatchObject({ live: true, value: 11 });
  // The live point follows five minutes after the last, so 14:05 is at half the width. The axis
  // goes from 9.8 to 12.3, 50 pixels for each unit: 12 is at 15 and 11 at 65.
  expect(before.livePointLine).toBe('M50,15L100,65');

  jest.advanceTimersByTime(2000);
  rerender(10);
  // 10 is still within the range of the series, so the vertical scale stays the same.
  expect(result.current.livePointLine).toBe('M50,15L100,115');
  expect(result.current.timeseriesLine).toBe(before.timeseriesLine);
  expect(result.current.scaleX).toBe(before.scaleX);
  jest.useRealTimers();
});

test('a line leads from the only price to the live price, such as before the first session of a year', () => {
  const { result } = open(timeseries.slice(0, 1));
  expect(result.current.livePointLine).toBe('M0,115L100,15');
});

test('charts on Android end with the last price of the series', () => {
  mockDevice.isAndroid = true;
  const { result } = open();
  expect(result.current).toMatchObject({ chartData: timeseries, livePointLine: null });
});
