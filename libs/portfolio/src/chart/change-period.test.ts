import { TimeseriesPeriod } from '@korvane/utils';
import { prefetchDashboardTimeseries } from '../fetching/timeseries-query';
import { prefetchDashboards } from '../list/dashboards';
import { refetch } from '../list/refetch';
import { defaultDashboardOverview } from '../record/dashboard-overview';
import { select } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createPosition, createSeries } from '../testing/contents';
import { changePeriod } from './change-period';

const uuid = 'P';
const { INTRADAY, MONTH } = TimeseriesPeriod;

/**
 * A portfolio that has gained 100 today and 300 in a month. If `isBought` is set, 1,000 more was
 * bought on another device.
 */
const setUp = async () => {
  const server = { isBought: false, isFailing: '' };
  const seen = new Set<string>();
  const { queryClient, requests, store } = setUpPortfolioApi(({ operationName, variables }) => {
    if (operationName === 'getDashboards') {
      return { data: { dashboards: [{ ...defaultDashboardOverview, uuid }] } };
    }
    note();
    const { isBought } = server;
    if (variables.period && variables.period === server.isFailing) throw new Error('no network');
    if (operationName === 'getDashboard') {
      const positions = [createPosition('A', 110), createPosition('B', 100)];
      return createContents(positions.slice(0, isBought ? 2 : 1));
    }
    const series = createSeries(variables.period === INTRADAY ? 1000 : 800, 1000, 1100);
    const last = series.data.timeseries.at(-1);
    if (isBought && last) Object.assign(last, { value: 2100, cash_in: 1000 });
    return series;
  });
  const context = { ...store, queryClient };
  const read = () => {
    const { returns, series, total } = getDashboard(store.getState(), uuid);
    return `${series?.timespan}: ${total}, ${returns.absolute}`;
  };
  const note = () => seen.add(read());
  await prefetchDashboards(queryClient);
  store.dispatch(select(uuid));
  await refetch({ ...store, uuid });
  seen.clear();
  requests.length = 0;
  return { context, read, requests, seen, server };
};

type Visit = Awaited<ReturnType<typeof setUp>>;

test.each<[string, (visit: Visit) => unknown, string]>([
  ['nothing was bought', () => {}, 'month: 1100, 300'],
  [
    'something was bought',
    ({ server }) => {
      server.isBought = true;
    },
    'month: 2100, 300',
  ],
  [
    'something was bought, but the check fails',
    ({ server }) => {
      Object.assign(server, { isBought: true, isFailing: INTRADAY });
    },
    'intraday: 1100, 100',
  ],
])('another period never shows a wrong return: %s', async (_, act, outcome) => {
  const visit = await setUp();
  await act(visit);
  await changePeriod({ uuid, period: MONTH }, visit.context);
  expect(visit.read()).toBe(outcome);
  const truths = ['intraday: 1100, 100', 'intraday: 2100, 100', 'month: 2100, 300'];
  expect(truths).toEqual(expect.arrayContaining([...visit.seen]));
});

test('a prefetched period is shown at once', async () => {
  const { context, read, requests } = await setUp();
  await prefetchDashboardTimeseries(uuid, INTRADAY, context.queryClient);
  requests.length = 0;
  await changePeriod({ uuid, period: MONTH }, context);
  expect([read(), requests]).toEqual(['month: 1100, 300', []]);
});
