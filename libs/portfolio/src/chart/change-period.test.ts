import { TimeseriesPeriod } from '@korvane/utils';
import { prefetchDashboards } from '../list/dashboards';
import { lookAgain } from '../list/look-again';
import { refetch } from '../list/refetch';
import { defaultDashboardOverview } from '../record/dashboard-overview';
import { select } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createPosition, createSeries } from '../testing/contents';
import { beginPage } from './begin-page';
import { changePeriod } from './change-period';
import { prefetchDashboardTimeseries } from './use-period-switching';

const uuid = 'P';
const { INTRADAY, MONTH } = TimeseriesPeriod;

/**
 * A portfolio that has gained 100 today and 300 in a month. If `isBought` is set, 1,000 more was
 * bought on another device.
 */
const setUp = async () => {
  const server = { isBought: false, failing: '', slow: '' };
  const seen = new Set<string>();
  const { queryClient, requests, store } = setUpPortfolioApi(
    async ({ operationName, variables }) => {
      if (operationName === 'getDashboards') {
        return { data: { dashboards: [{ ...defaultDashboardOverview, uuid }] } };
      }
      note();
      const { isBought } = server;
      if ([operationName, variables.period].includes(server.slow)) {
        await new Promise((resolve) => setTimeout(resolve, 30));
      }
      if ([operationName, variables.period].includes(server.failing)) throw new Error('no network');
      if (operationName === 'getDashboard') {
        const positions = [createPosition('A', 110), createPosition('B', 100)];
        return createContents(positions.slice(0, isBought ? 2 : 1));
      }
      const series = createSeries(variables.period === INTRADAY ? 1000 : 800, 1000, 1100);
      const last = series.data.timeseries.at(-1);
      if (isBought && last) Object.assign(last, { value: 2100, cash_in: 1000 });
      return series;
    },
  );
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
  store.subscribe(note);
  return { context, read, requests, seen, server };
};

/** The total and the return in each period, before and after the purchase. */
const TRUTHS = [
  'intraday: 1100, 100',
  'intraday: 2100, 100',
  'month: 1100, 300',
  'month: 2100, 300',
];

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
      Object.assign(server, { isBought: true, failing: INTRADAY });
    },
    'intraday: 1100, 100',
  ],
])('another period never shows a wrong return: %s', async (_, act, outcome) => {
  const visit = await setUp();
  await act(visit);
  await changePeriod({ uuid, period: MONTH }, visit.context);
  expect(visit.read()).toBe(outcome);
  expect(TRUTHS).toEqual(expect.arrayContaining([...visit.seen]));
});

test.each([
  ['is cached', true, 'getDashboard'],
  ['arrives before the contents', false, 'getDashboard'],
  ['arrives after the contents', false, MONTH],
])(
  'a purchase is never a gain or a loss if another period is selected and %s',
  async (_, isCached, slow) => {
    const { context, read, seen, server } = await setUp();
    if (isCached)
      await context.dispatch(prefetchDashboardTimeseries(uuid, TimeseriesPeriod.INTRADAY));
    Object.assign(server, { isBought: true, slow });
    const renewal = refetch({ ...context, uuid });
    await changePeriod({ uuid, period: MONTH }, context);
    await renewal;
    expect(read()).toBe('month: 2100, 300');
    expect(TRUTHS).toEqual(expect.arrayContaining([...seen]));
  },
);

test.each<[string, (visit: Visit) => Promise<unknown>]>([
  [
    'the new contents couldn’t be loaded at first',
    async ({ context, server }) => {
      Object.assign(server, { isBought: true, failing: 'getDashboard' });
      await refetch({ ...context, uuid });
      server.failing = '';
    },
  ],
  [
    'a series from before the purchase arrives last',
    async ({ context, server }) => {
      server.slow = INTRADAY;
      const check = lookAgain(uuid, context);
      Object.assign(server, { isBought: true, slow: '' });
      await refetch({ ...context, uuid });
      await check;
    },
  ],
  [
    'the page was opened again, and its series arrives last',
    async ({ context, server }) => {
      Object.assign(server, { isBought: true, slow: INTRADAY });
      await context.dispatch(beginPage(uuid));
    },
  ],
])('a purchase is never a gain or a loss if %s', async (_, act) => {
  const visit = await setUp();
  await act(visit);
  await changePeriod({ uuid, period: INTRADAY }, visit.context);
  expect(visit.read()).toBe('intraday: 2100, 100');
  expect(TRUTHS).toEqual(expect.arrayContaining([...visit.seen]));
});

test('a prefetched period is shown at once', async () => {
  const { context, read, requests } = await setUp();
  await context.dispatch(prefetchDashboardTimeseries(uuid, TimeseriesPeriod.INTRADAY));
  requests.length = 0;
  await changePeriod({ uuid, period: MONTH }, context);
  expect([read(), requests]).toEqual(['month: 1100, 300', []]);
});
