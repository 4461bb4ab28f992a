/*
 * Checks what a reload shows while its answers arrive in different orders or fail. The slow API
 * holds requests in `waiting` until a test answers them by operation name, so the test decides
 * what the store gets next. `renew` completes a first load, starts `refetch` and lets its
 * transactions fail; the tests then answer series and contents and compare total and gain.
 */
import { waitFor } from '@testing-library/react';
import { getBaseDashboard, getTimeseries } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpSlowApi } from '../testing/api';
import { createContents, createPosition, createSeries } from '../testing/contents';
import { refetch } from './refetch';

const uuid = 'P';

const noLine = new Error('No line.');

/**
 * Loads a portfolio that is worth 1,100 and has gained 100, and starts to reload it after a
 * purchase.
 */
const renew = async () => {
  const { store, waiting } = setUpSlowApi();
  const answer = async (operation: string, given: Parameters<(typeof waiting)[0]['answer']>[0]) => {
    const find = () => waiting.findIndex(({ request }) => request.operationName === operation);
    await waitFor(() => expect(find()).toBeGreaterThanOrEqual(0));
    // Taken out of the queue, so that the next answer of this name goes to the repeated request.
    waiting.splice(find(), 1)[0]?.answer(given);
    await new Promise((resolve) => setTimeout(resolve, 20));
  };
  const read = () => {
    const { returns, total } = getDashboard(store.getState(), uuid);
    return [total, returns.absolute];
  };
  store.dispatch(getBaseDashboard({ uuid }));
  store.dispatch(getTimeseries({ uuid }));
  // Both parts must be in before `refetch` starts, or it would take the path of a first load,
  // which shows each part on arrival.
  await answer('getDashboardTimeSeries', createSeries(1000, 1100));
  await answer('getDashboard', createContents([createPosition('A', 110)]));
  expect(read()).toEqual([1100, 100]);

  const done = refetch({ uuid, dispatch: store.dispatch, getState: store.getState });
  await answer('getDashboardTransactions', noLine);
  const getRecord = () => getDashboard(store.getState(), uuid);
  return { answer, done, getRecord, read };
};

const contents = createContents([createPosition('A', 110), createPosition('B', 100)]);
const series = createSeries(1000, 2100);
// The second row has 1,000 paid in, which covers B. The gain is 2,100 - 1,000 - 1,000 = 100;
// without the payment it would be 1,100.
series.data.timeseries.forEach((row, index) => {
  row.cash_in = index * 1000;
});

test.each([
  [
    'the series arrives first',
    [
      ['getDashboardTimeSeries', series],
      ['getDashboard', contents],
    ],
    [2100, 100],
  ],
  [
    'the contents arrive first',
    [
      ['getDashboard', contents],
      ['getDashboardTimeSeries', series],
    ],
    [2100, 100],
  ],
  // Without a series, the gain is today's.
  [
    'the series fails',
    [
      ['getDashboardTimeSeries', noLine],
      ['getDashboard', contents],
    ],
    [2100, 100],
  ],
  [
    'the contents fail',
    [
      ['getDashboardTimeSeries', series],
      ['getDashboard', noLine],
    ],
    [1100, 100],
  ],
] as const)('never shows a purchase as a gain: %s', async (_, answers, outcome) => {
  const { answer, read } = await renew();
  const [first, second] = answers;
  await answer(first[0], first[1]);
  // Half a renewal must leave the old pair in place, whether the first answer succeeded or failed.
  expect(read()).toEqual([1100, 100]);
  await answer(second[0], second[1]);
  expect(read()).toEqual(outcome);
});

test('requests a failed series again, and the chart waits for it', async () => {
  const { answer, done, getRecord, read } = await renew();
  await answer('getDashboardTimeSeries', noLine);
  await answer('getDashboard', contents);
  expect(getRecord()).toMatchObject({ timeseries: [], timeseriesLoading: true });
  // The renewal's own series request failed above. This one comes from `loadSeries`, and is
  // repeated after a failure, too.
  await answer('getDashboardTimeSeries', noLine);
  await answer('getDashboardTimeSeries', series);
  await done;
  expect(getRecord()).toMatchObject({ timeseriesLoading: false, timeseriesFailed: false });
  expect(getRecord().timeseries).toHaveLength(2);
  expect(read()).toEqual([2100, 100]);

  // `done` has resolved although the transactions have only failed so far. Their repeated request
  // is answered here.
  const transactions = { __typename: 'TransactionListResponse', count: 7, results: [] };
  await answer('getDashboardTransactions', { data: { transactions } });
  expect(getRecord().transactions).toMatchObject({ count: 7, loading: false });
});
