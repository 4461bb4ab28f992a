import { refusal } from '@korvane/testing';
import { defaultDashboardOverview } from '../record/dashboard-overview';
import { select, setPortfolio } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createPosition, createSeries } from '../testing/contents';
import { prefetchDashboards } from './dashboards';
import { lookAgain } from './look-again';
import { refetch } from './refetch';

const uuid = 'P';

/**
 * Answers about a portfolio that was worth `begin` in the morning and has gained 100 since.
 * `paidIn` was paid for a purchase on another device today.
 */
const createAnswers = (begin: number, paidIn: number) => {
  const series = createSeries(begin, begin + paidIn + 100);
  for (const row of series.data.timeseries.slice(1)) row.cash_in = paidIn;
  const positions = [createPosition('A', 110), createPosition('B', 100)];
  return { series, contents: createContents(positions.slice(0, (begin + paidIn) / 1000)) };
};

const other = 'Q';
const dashboards = [uuid, other].map((one) => ({ ...defaultDashboardOverview, uuid: one }));

test.each([
  ['nothing', createAnswers(1000, 0), ['getDashboardTimeSeries', 'getDashboard'], 1100],
  [
    'a purchase of today',
    createAnswers(1000, 1000),
    [
      'getDashboardTimeSeries',
      'getDashboard',
      'getDashboard',
      'getDashboardTimeSeries',
      'getDashboardTransactions',
    ],
    2100,
  ],
  [
    'a purchase of last week',
    createAnswers(2000, 0),
    [
      'getDashboardTimeSeries',
      'getDashboard',
      'getDashboard',
      'getDashboardTimeSeries',
      'getDashboardTransactions',
    ],
    2100,
  ],
])(
  'finds %s on another device, and never shows it as a gain',
  async (_, later, questions, total) => {
    let answers = createAnswers(1000, 0);
    const { queryClient, requests, store } = setUpPortfolioApi(({ operationName }) => {
      if (operationName === 'getDashboards') return { data: { dashboards } };
      seen.push(read());
      return operationName === 'getDashboard' ? answers.contents : answers.series;
    });
    const read = () => {
      const { returns, total: value } = getDashboard(store.getState(), uuid);
      return [value, returns.absolute];
    };
    const seen: number[][] = [];
    await prefetchDashboards(queryClient);
    store.dispatch(select(uuid));
    store.dispatch(setPortfolio({ uuid: other }));
    await refetch({ ...store, uuid });

    answers = later;
    requests.length = 0;
    seen.length = 0;
    await lookAgain(uuid, { ...store, queryClient });
    expect(requests.map(({ operationName }) => operationName)).toEqual(questions);
    // The figures stay the same until all answers have arrived.
    expect(seen).toEqual(questions.map(() => [1100, 100]));
    expect(read()).toEqual([total, 100]);
    // If one portfolio was changed, others may have been changed as well.
    expect(getDashboard(store.getState(), other).outdated).toBe(questions.length > 2);
  },
);

test.each([
  ['the first load', false],
  ['a later one', true],
])('loads everything if %s has failed', async (_, isLoaded) => {
  let { contents, series } = createAnswers(1000, 0);
  let isBroken = false;
  const { queryClient, store } = setUpPortfolioApi(({ operationName }) => {
    if (isBroken) return refusal({}, 500);
    return operationName === 'getDashboard' ? contents : series;
  });
  if (isLoaded) await refetch({ ...store, uuid });
  ({ contents, series } = createAnswers(1000, 1000));
  isBroken = true;
  await refetch({ ...store, uuid });
  expect(getDashboard(store.getState(), uuid)).toMatchObject({ failed: true, loaded: isLoaded });
  isBroken = false;
  await lookAgain(uuid, { ...store, queryClient });
  expect(getDashboard(store.getState(), uuid)).toMatchObject({ failed: false, total: 2100 });
});
