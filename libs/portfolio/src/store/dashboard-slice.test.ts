/*
 * Tests how the store handles contents and series that arrive late, out of order, in the wrong
 * currency or not at all. Thunks are dispatched to a real store, while a fake API holds back each
 * request until the test answers it, so a test decides the order of the answers. The assertions
 * then read the portfolio's record, where totals and returns have been calculated from whatever
 * was accepted.
 */
import { loginActionCreator, logoutActionCreator } from '@korvane/auth';
import { useKnownInstrument } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { renderHook, waitFor } from '@testing-library/react';
import { updatePositionsValue } from '../calculation/live-prices';
import { AGGREGATED } from '../record/dashboard-key';
import { setUpPortfolioApi, setUpSlowApi } from '../testing/api';
import { createContents, createPosition, createSeries } from '../testing/contents';
import { getBaseDashboard, getTimeseries, setPortfolio, switchPeriod } from './actions';
import { getDashboard } from './dashboard-state';

const uuid = '4f0c5b7e-0000-4000-8000-000000000001';
const { INTRADAY, MONTH } = TimeseriesPeriod;

const terms = { currency: 'EUR', lang: 'en' };
const period = { currency: 'EUR', period: 'intraday' };

test.each([
  [uuid, 'getDashboard', { uuid, ...terms }, 'getDashboardTimeSeries', { uuid }],
  [
    'aggregated',
    'getAggregatedDashboard',
    { ...terms, withIntradayPerformance: true },
    'getDashboardAggregatedTimeSeries',
    {},
  ],
  [
    'abcdefghij',
    'getSharedDashboard',
    { code: 'abcdefghij', ...terms },
    'getDashboardTimeSeries',
    { uuid: 'abcdefghij' },
  ],
  [
    'abcdefghijk',
    'getSharedAggregatedDashboard',
    { code: 'abcdefghijk', ...terms },
    'getSharedAggregatedDashboardTimeSeries',
    { code: 'abcdefghijk' },
  ],
])('%s is loaded with %s', async (key, contents, variables, series, own) => {
  // Every request fails, since only what is sent matters here. The failed contents also keep the
  // series from being requested again, so the list holds exactly two requests.
  const { requests, store } = setUpPortfolioApi(() => ({ errors: [{ message: 'nothing' }] }));
  await store.dispatch(getBaseDashboard({ uuid: key }));
  await store.dispatch(getTimeseries({ uuid: key }));
  expect(requests).toMatchObject([
    { operationName: contents, variables },
    { operationName: series, variables: { ...own, ...period } },
  ]);
});

/**
 * Gives each test its own store and API, so that no answers or records leak from one test to the
 * next.
 */
const setUp = () => {
  const { store, waiting, ...api } = setUpSlowApi();
  const read = () => getDashboard(store.getState(), uuid);
  /** Sends a request and returns the function that answers it. */
  const ask = async (load: (typeof LOADS)[keyof typeof LOADS]) => {
    const done = store.dispatch(load as never) as unknown as Promise<unknown>;
    // The request is sent asynchronously. Waiting for a timer lets it reach the list, so that pop
    // takes the request of this thunk and not an earlier one.
    await new Promise((resolve) => setTimeout(resolve));
    const request = waiting.pop();
    // Waits for the thunk as well, so the store has dealt with the answer when this resolves. That
    // also works for failures, because the promise of a dispatched thunk doesn't reject.
    return async (answer: Parameters<NonNullable<typeof request>['answer']>[0]) => {
      request?.answer(answer);
      await done;
    };
  };
  return { ...api, ask, read, store };
};

/**
 * These are thunks that haven't run yet. Each dispatch creates a new request id, so one entry can
 * be sent several times and still count as separate requests.
 */
const LOADS = {
  contents: getBaseDashboard({ uuid }),
  day: switchPeriod({ uuid, period: INTRADAY }),
  month: switchPeriod({ uuid, period: MONTH }),
  shown: getTimeseries({ uuid }),
};

const FAILURE = new Error('no network');

/**
 * The value is the price of one unit, and the position has ten of them: 110 gives a total of 1100.
 */
const createAnswer = (value: number, timestamp?: string) =>
  createContents([createPosition('A', value, { timestamp })]);

test('calculates all figures when the contents arrive', async () => {
  const { ask, read } = setUp();
  const answer = await ask(LOADS.contents);
  expect(read()).toMatchObject({ loading: true, loaded: false, failed: false });
  // The gain is 600 − 500 = 100. B still has units and so is sold in part, while C has none left
  // and is sold completely.
  const halved = { realized_gain_purchase_price: 500, realized_gain_selling_price: 600 };
  const closed = { units: 0, closed: '2024-02-01', unrealized_gain_purchase_price: 0 };
  const contents = createContents([
    createPosition('A', 110),
    createPosition('B', 90, halved),
    createPosition('C', 90, { ...closed, ...halved }),
    createPosition('D', 90, { units: -1 }),
  ]);
  // The API can answer with null in place of an entry.
  contents.data.dashboard.positions.unshift(null as never);
  contents.data.intraday.unshift(null as never);
  await answer(contents);
  // The total is 1100 for A plus 900 for B. D is listed as open, but its negative units add
  // nothing.
  expect(read()).toMatchObject({
    loading: false,
    loaded: true,
    eod: 3000,
    total: 2000,
    positions: [
      {
        isin: 'A',
        title: 'Stock A',
        current_value: 1100,
        instrument: { currency: 'EUR', noIntradayData: true },
      },
      { isin: 'B' },
      { isin: 'D' },
    ],
    sold: { total: [{ isin: 'C', realizedGains: 100 }], partial: [{ isin: 'B' }] },
  });
});

test('of the contents, only the instruments are written to the cache', async () => {
  const { ask, queryClient, wrapper } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110));
  const { result } = renderHook(() => useKnownInstrument('A', 'EUR'), { wrapper });
  await waitFor(() =>
    expect(result.current).toMatchObject({ name: 'Stock A', lastValue: { value: 110 } }),
  );
  // The extract has one key for each normalized object, so a portfolio or position written to the
  // cache would appear here too.
  const cached = Object.keys(queryClient.getCache().extract());
  expect(cached).toEqual([expect.stringContaining('Instrument'), '__META']);
});

// Contents without intraday values are refused as a whole: the price of 120 in the first case must
// not turn the total into 1200.
test.each([
  ['without intraday values', { data: { ...createAnswer(120).data, intraday: null } }],
  ['without contents', { data: null, errors: [{ message: 'broken' }] }],
  ['that never arrives', FAILURE],
])('an answer %s doesn’t change the contents', async (_, failure) => {
  const { ask, read } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110));
  await (await ask(LOADS.contents))(failure);
  expect(read()).toMatchObject({ failed: true, loading: false, loaded: true, total: 1100 });
});

// The outcomes are numbers of requests in the order in which they are answered, and a minus sign
// means failure. Request 1 brings a total of 1100 and request 2 one of 1200.
test.each([
  ['the newer answer stays when the older one arrives late', [2, 1], 1200, false],
  ['the older answer is shown until the newer one arrives', [1], 1100, false],
  ['the older answer stays if the newer request fails', [1, -2], 1100, true],
  ['the older answer is shown even if the newer request has failed before', [-2, 1], 1100, false],
  ['a late failure of the older request changes nothing', [2, -1], 1200, false],
])('of two requests, %s', async (_, outcomes, total, failed) => {
  const { ask, read } = setUp();
  const loads = [await ask(LOADS.contents), await ask(LOADS.contents)];
  for (const outcome of outcomes) {
    const number = Math.abs(outcome);
    await loads[number - 1]?.(outcome < 0 ? FAILURE : createAnswer(100 + 10 * number));
  }
  expect(read()).toMatchObject({ failed, loaded: true, total });
});

test('keeps a live price that is newer than the answer', async () => {
  const { ask, read, store } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110, '2024-05-09T10:00:00Z'));
  // This request has to be sent before the live price is stored, so that its answer is older than
  // the price already shown.
  const reload = await ask(LOADS.contents);
  const positions = updatePositionsValue(
    read().positions,
    { isin: 'A', value: 130, timestamp: '2024-05-09T10:00:09Z' },
    'EUR',
  );
  store.dispatch(setPortfolio({ uuid, positions }));
  // The price of 130 is four seconds newer than this answer and stays. The next answer is one
  // second newer than the live price, so 125 replaces it.
  await reload(createAnswer(115, '2024-05-09T10:00:05Z'));
  expect(read().total).toBe(1300);
  await (await ask(LOADS.contents))(createAnswer(125, '2024-05-09T10:00:10Z'));
  expect(read().total).toBe(1250);
  // A price from before a split can't be compared with one after it.
  const split = { units: 100, splits: [{ start_date: '2024-05-09', ratio: 10 }] };
  // This is older than the price of 125 that is stored, but the split makes the answer win: 100 ×
  // 12 = 1200. Keeping the old price would give 12,500.
  const timestamp = '2024-05-09T10:00:05Z';
  await (await ask(LOADS.contents))(
    createContents([createPosition('A', 12, { ...split, timestamp })]),
  );
  expect(read().total).toBe(1200);
});

test.each([
  ['with rows', createSeries(1000, 900, 1100)],
  ['that is empty', createSeries()],
])('ignores a series %s if another period was selected meanwhile', async (_, late) => {
  const { ask, read } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110));
  const [day, month] = [await ask(LOADS.day), await ask(LOADS.month)];
  await month(createSeries(800, 1000));
  await day(late);
  // The return compares the current total with the start of the series: 1100 − 800 = 300, and 300
  // / 800 = 0.375.
  expect(read()).toMatchObject({
    timespan: MONTH,
    timeseriesLoading: false,
    timeseries: [{ value: 800 }, { value: 1000 }],
    returns: { absolute: 300, relative: 0.375 },
  });
});

test('goes back to the period that is shown if another one can’t be loaded', async () => {
  const { ask, read } = setUp();
  await (await ask(LOADS.day))(createSeries(1000, 1050, 1100));
  const month = await ask(LOADS.month);
  // The new period is selected as soon as it is requested, so a failure has to undo that.
  expect(read()).toMatchObject({ timespan: MONTH, timeseriesLoading: true });
  await month(FAILURE);
  expect(read()).toMatchObject({ timespan: INTRADAY, timeseriesLoading: false });
  expect(read().timeseries).toHaveLength(3);
});

test('never compares amounts in two currencies', async () => {
  const { ask, read, setCurrency, store } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110));
  await (await ask(LOADS.day))(createSeries(1000, 1100));
  store.dispatch(setCurrency('JPY'));
  // The contents are still in euros, so the return comes from the series alone: 176,000 − 160,000.
  // Subtracting from the total of 1100 would mix the currencies.
  await (await ask(LOADS.shown))(createSeries(160_000, 176_000));
  expect(read().returns).toEqual({ absolute: 16_000, relative: 0.1 });
  await (await ask(LOADS.contents))(createAnswer(17_600));
  expect(read().returns).toEqual({ absolute: 16_000, relative: 0.1 });
  // Sent while yen are selected and answered after the change to euros, so the result is rejected.
  // Loading the contents then clears the yen series that was stored before, and the return comes
  // from the contents.
  const late = await ask(LOADS.shown);
  store.dispatch(setCurrency('EUR'));
  await late(createSeries(160_000, 176_000));
  await (await ask(LOADS.contents))(createAnswer(110));
  expect(read()).toMatchObject({ timeseries: [], returns: { absolute: 100, relative: 0.1 } });
});

test('clears amounts in the old currency, also if the new ones can’t be loaded', async () => {
  const { ask, read, setCurrency, store } = setUp();
  await (await ask(LOADS.contents))(createAnswer(110));
  await (await ask(LOADS.day))(createSeries(1000, 1100));
  store.dispatch(setCurrency('JPY'));
  const renewal = await ask(LOADS.contents);
  // The old amounts are cleared when the request starts, before any answer. The failure below
  // therefore has nothing to bring back.
  expect(read()).toMatchObject({ loaded: false, positions: [], timeseries: [], total: 0 });
  await renewal(FAILURE);
  expect(read()).toMatchObject({ failed: true, loaded: false, positions: [], total: 0 });
});

// Nothing was stored before, so any amount in the record would come from the late answer.
test.each([
  ['contents', LOADS.contents, createAnswer(110), { loaded: false, total: 0 }],
  ['series', LOADS.day, createSeries(1000, 1050, 1100), { timeseries: [] }],
])('never shows late %s in the old currency', async (_, load, answer, nothing) => {
  const { ask, read, setCurrency, store } = setUp();
  const late = await ask(load);
  store.dispatch(setCurrency('JPY'));
  await late(answer);
  expect(read()).toMatchObject(nothing);
});

// The aggregated portfolio depends on who is signed in, so its record must go in both directions.
test.each([loginActionCreator, logoutActionCreator])(
  '%s removes the aggregated portfolio',
  (change) => {
    const { store } = setUp();
    store.dispatch(setPortfolio({ uuid: AGGREGATED, total: 1100 }));
    store.dispatch(change());
    expect(store.getState().dashboard.dashboards).toEqual({});
  },
);

test.each([
  ['ignores answers about the user’s portfolios', AGGREGATED, []],
  // A guest can open it before the server has answered the sign-out.
  ['still loads a shared portfolio', 'abcdefghij', [['abcdefghij', 1100]]],
])('after a sign-out, %s', async (_, key, shown) => {
  const { store, waiting } = setUpSlowApi();
  const loads = [getBaseDashboard({ uuid: key }), getTimeseries({ uuid: key })].map((load) =>
    store.dispatch(load as never),
  );
  // Both requests must be under way before the sign-out, or their answers wouldn't be late.
  await new Promise((resolve) => setTimeout(resolve));
  store.dispatch(logoutActionCreator());
  for (const { answer, request } of waiting) {
    answer(request.operationName.includes('Series') ? createSeries(1, 2) : createAnswer(110));
  }
  await Promise.all(loads);
  const { dashboards } = store.getState().dashboard;
  // Listing all records also shows whether a late answer has created the removed one again.
  expect(Object.entries(dashboards).map(([uuid, { total }]) => [uuid, total])).toEqual(shown);
});
