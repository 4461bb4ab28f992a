import { TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook } from '@testing-library/react';
import { AGGREGATED } from '../record/dashboard-key';
import { getTimeseries, setPortfolio } from '../store/actions';
import { setUpPortfolioApi } from '../testing/api';
import { createSeries } from '../testing/contents';
import { getAdjustedTimeseries, getPointedItemReturn } from './adjusted-timeseries';
import { beginFirstPeriod } from './begin-page';
import { useDashboardReturn, useTimeseriesLiveValue } from './live-figures';
import { useDashboardTimeseries } from './use-dashboard-timeseries';

const { INTRADAY, MONTH, WEEK } = TimeseriesPeriod;

const rows = [
  { value: 100, cash_in: 0, timestamp: '2024-05-08T20:00:00Z' },
  { value: 110, cash_in: 0, timestamp: '2024-05-09T10:00:00Z' },
  { value: 180, cash_in: 50, timestamp: '2024-05-09T11:00:00Z' },
];

test.each([
  ['a day without the previous close', INTRADAY, 'absolute', [110, 180]],
  ['a week from its first value', WEEK, 'absolute', [100, 110, 180]],
  ['relative returns around the first value', WEEK, 'relative', [100, 100.1, 100.2]],
] as const)('the chart draws %s', (_, period, returnType, values) => {
  const { threshold, timeseries } = getAdjustedTimeseries({ returnType, period, timeseries: rows });
  expect(threshold).toBe(100);
  expect(timeseries.map(({ value }) => value)).toEqual(values);
  const item = timeseries.at(-1) as (typeof timeseries)[number];
  expect(getPointedItemReturn({ item, returnType, threshold })).toEqual({
    absolute: 30,
    relative: 20,
    total: 180,
    state: 'positive',
  });
});

const SECOND = 1000;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A portfolio with series for the `filled` periods alone. Requests for the `failing` ones fail. */
const setUp = async (filled: Set<string>, failing = new Set<string>()) => {
  const { requests, store, wrapper } = setUpPortfolioApi(({ variables }) => {
    const period = variables.period as string;
    if (failing.has(period)) throw new Error('no network');
    if (filled.has(period)) return createSeries(100, 105, 110);
    // The intraday series has only the previous close and the current value.
    return period === INTRADAY ? createSeries(100, 110) : createSeries();
  });
  store.dispatch(setPortfolio({ uuid: AGGREGATED, total: 120, loading: false }));
  store.dispatch(beginFirstPeriod(AGGREGATED));
  const { rerender, result } = renderHook(
    ({ active }) => {
      const all = useDashboardTimeseries({ active, returnType: 'absolute', uuid: AGGREGATED });
      return {
        ...all,
        dashboardReturn: useDashboardReturn(all.chart),
        liveValue: useTimeseriesLiveValue(all.chart),
      };
    },
    { wrapper, initialProps: { active: true } },
  );
  await pass(SECOND);
  const countRequests = (period: string) =>
    requests.filter(({ variables }) => variables.period === period).length;
  return { countRequests, rerender, result, store };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('replaces an empty period by the next one, and enables it when it has data', async () => {
  const filled = new Set<string>([MONTH]);
  const { countRequests, rerender, result } = await setUp(filled);
  expect(result.current).toMatchObject({
    selectedPeriod: MONTH,
    disabledPeriods: [INTRADAY, WEEK],
    hasTimeseries: true,
    liveValue: 120,
    dashboardReturn: { absolute: 20, relative: 20, total: 120 },
  });

  filled.add(WEEK);
  await pass(2 * SECOND);
  expect(result.current.disabledPeriods).toEqual([INTRADAY]);

  rerender({ active: false });
  const count = countRequests(INTRADAY);
  await pass(60 * SECOND);
  expect(countRequests(INTRADAY)).toBe(count);
  filled.add(INTRADAY);
  rerender({ active: true });
  await pass(0);
  expect(result.current.disabledPeriods).toEqual([]);
});

test('if all periods were empty, shows the first one that has data', async () => {
  const filled = new Set<string>();
  const { result } = await setUp(filled);
  expect(result.current.hasTimeseries).toBe(false);
  filled.add(MONTH);
  await pass(10 * SECOND);
  expect(result.current).toMatchObject({
    selectedPeriod: MONTH,
    chart: { timeseries: { length: 3 } },
  });
});

test('periods that failed while offline can be selected again when online', async () => {
  const failing = new Set<string>(Object.values(TimeseriesPeriod));
  const { result, store } = await setUp(new Set(failing), failing);
  expect(result.current.hasTimeseries).toBe(false);
  failing.clear();
  await act(() => store.dispatch(getTimeseries({ uuid: AGGREGATED })));
  expect(result.current).toMatchObject({ disabledPeriods: [], hasTimeseries: true });
});

test('if today is empty, shows the first period that can be loaded', async () => {
  const failing = new Set<string>([WEEK]);
  const { countRequests, result } = await setUp(new Set([MONTH]), failing);
  expect(result.current).toMatchObject({
    selectedPeriod: MONTH,
    chart: { timeseries: { length: 3 } },
  });
  expect(countRequests(WEEK)).toBeLessThan(5);
});

test('shows a failure soon if one period fails and the others get no answer', async () => {
  const silence = new Promise<never>(() => {});
  const { store, wrapper } = setUpPortfolioApi(({ variables }) => {
    if (variables.period === INTRADAY) throw new Error('no network');
    return silence;
  });
  store.dispatch(beginFirstPeriod(AGGREGATED));
  const { result } = renderHook(
    () => useDashboardTimeseries({ returnType: 'absolute', uuid: AGGREGATED }),
    { wrapper },
  );
  await pass(100);
  expect(result.current).toMatchObject({ hasTimeseries: true, isReturnKnown: false });
  await pass(2 * SECOND);
  expect(result.current).toMatchObject({ hasTimeseries: false, isReturnKnown: true });
  act(() => void store.dispatch(setPortfolio({ uuid: AGGREGATED, timeseriesFailed: false })));
  expect(result.current.hasTimeseries).toBe(true);
});

test('the return is unknown until the series of its period has arrived', async () => {
  const { result } = await setUp(new Set<string>([INTRADAY, MONTH]));
  expect(result.current).toMatchObject({ shownPeriod: INTRADAY, isReturnKnown: true });
  act(() => void result.current.changePeriod(MONTH, 'network-only'));
  expect(result.current).toMatchObject({ shownPeriod: INTRADAY, isReturnKnown: false });
  await pass(0);
  expect(result.current).toMatchObject({ shownPeriod: MONTH, isReturnKnown: true });
});

test('requests empty periods less and less often, and again after a trade', async () => {
  const filled = new Set<string>();
  const { countRequests, result, store } = await setUp(filled);
  expect(result.current.hasTimeseries).toBe(false);
  const before = countRequests(WEEK);
  await pass(200 * SECOND);
  expect(countRequests(WEEK)).toBe(before + 5);

  filled.add(WEEK);
  act(() => {
    store.dispatch(setPortfolio({ uuid: AGGREGATED, max_unrealized_purchase_price: 500 }));
  });
  await pass(SECOND);
  expect(result.current).toMatchObject({ selectedPeriod: WEEK, hasTimeseries: true });
  expect(result.current.disabledPeriods).not.toContain(WEEK);
});

test('if the page has loaded the intraday period, the chart requests only the others', async () => {
  const { requests, store, wrapper } = setUpPortfolioApi(() => createSeries(100, 105, 110));
  store.dispatch(beginFirstPeriod(AGGREGATED));
  await pass(SECOND);
  expect(requests.map(({ variables }) => variables.period)).toEqual([INTRADAY]);
  renderHook(() => useDashboardTimeseries({ returnType: 'absolute', uuid: AGGREGATED }), {
    wrapper,
  });
  await pass(SECOND);
  expect(requests.map(({ variables }) => variables.period).sort()).toEqual(
    Object.values(TimeseriesPeriod).sort(),
  );
});
