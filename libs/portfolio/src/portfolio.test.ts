import { GET_TOKEN } from '@korvane/auth';
import { getAuthorizationHeaderValue } from '@korvane/query';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { TimeseriesPeriod } from '@korvane/utils';
import { sumBy } from 'es-toolkit/math';
import { getPortfolioAllTimeReturns, getTotalReturn } from './calculation/returns';
import { GET_PORTFOLIO_PERFORMANCE } from './documents/performance';
import { SHARE_DASHBOARD } from './documents/sharing';
import { getDashboards, prefetchDashboards } from './list/dashboards';
import { AGGREGATED, isAggregated } from './record/dashboard-key';
import { getBaseDashboard, getTransactions, switchPeriod } from './store/actions';
import { getDashboard } from './store/dashboard-state';
import { setUpPortfolioClient } from './testing/api';

let token = '';
let client: ReturnType<typeof setUpPortfolioClient>;
let stop = () => false;

beforeAll(async () => {
  stop = await startSandbox();
  // Stops the clock, so that prices don't change during the test.
  await control('clock', { now: new Date().toISOString() });
  const getHeaders = (): Record<string, string> =>
    token ? { Authorization: getAuthorizationHeaderValue(token) } : {};
  client = setUpPortfolioClient(getHeaders);
  const payload = { email: 'demo@example.com', password: 'Invest2026!' };
  const { data } = await client.queryClient.query(GET_TOKEN, { variables: { payload } });
  token = data?.getToken?.token ?? '';
  await prefetchDashboards(client.queryClient);
});
afterAll(() => stop());

const open = async (uuid: string) => {
  const { dispatch, getState } = client.store;
  const period = TimeseriesPeriod.ALLTIME;
  await Promise.all([
    dispatch(getBaseDashboard({ uuid })),
    dispatch(switchPeriod({ uuid, period })),
    dispatch(getTransactions({ uuid, offset: 0, limit: 15 })),
  ]);
  return getDashboard(getState(), uuid);
};

test('record, series and performance of a portfolio have the same total return', async () => {
  const list = getDashboards(client.queryClient);
  expect(list.length).toBeGreaterThan(2);
  for (const { uuid } of list) {
    const record = await open(uuid);
    const { positions, sold, transactions } = record;
    expect(record).toMatchObject({ loaded: true, failed: false, timeseriesLoading: false });
    expect(transactions.list.length).toBeGreaterThan(0);

    const paid = record.max_unrealized_purchase_price;
    const earned = getTotalReturn(
      [...positions, ...sold.total],
      getPortfolioAllTimeReturns(positions, paid),
      paid,
      { taxes: record.taxes, costs: record.costs, dividendsReceived: record.dividends_received },
    );
    const { data } = await client.queryClient.query(GET_PORTFOLIO_PERFORMANCE, {
      variables: { currency: 'EUR', uuid: isAggregated(uuid) ? undefined : uuid },
    });
    const points = data?.performance?.timeseries ?? [];
    const total = sumBy(
      points,
      (point) =>
        point.price_gains +
        point.dividends +
        point.interests +
        point.coupons +
        point.realized_gains -
        point.costs -
        point.taxes,
    );
    expect(earned.absolute + record.interests_received).toBeCloseTo(total, 6);
    expect(record.returns.absolute).toBeCloseTo(total, 6);
  }
});

test('a shared portfolio shows its owner and hides its amounts', async () => {
  const own = getDashboards(client.queryClient).find(({ uuid }) => uuid !== AGGREGATED);
  const { data } = await client.queryClient.mutate(SHARE_DASHBOARD, {
    variables: { uuid: own?.uuid ?? '', payload: { covered: true } },
  });
  const shared = await open(data?.shared?.code ?? '');
  const original = await open(own?.uuid ?? '');
  expect(shared).toMatchObject({
    loaded: true,
    is_covered: true,
    profile: { username: 'clara.brandt' },
  });
  // The owner's profile is cached, so that its page can show it at once.
  expect(client.queryClient.getCache().extract()).toHaveProperty(`Profile:${shared.profile?.id}`);
  expect(shared.total).not.toBeCloseTo(original.total, 0);
  // Units are rounded, so that viewers can't calculate the real ones.
  expect(shared.returns.relative).toBeCloseTo(original.returns.relative, 2);
});
