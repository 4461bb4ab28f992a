import { GET_TOKEN } from '@korvane/auth';
import { PortfolioPerformanceInterval } from '@korvane/gql';
import { getAuthorizationHeaderValue } from '@korvane/query';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { waitFor } from '@testing-library/react';
import { pick } from 'es-toolkit/object';
import { beginPage } from '../chart/begin-page';
import { CREATE_DASHBOARD } from '../documents/dashboards';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { CREATE_TRANSACTION, UPDATE_TRANSACTION } from '../documents/transactions';
import { getPerformanceVariables } from '../performance/fetch-performance';
import type { DashboardRecord } from '../record/dashboard-record';
import { select } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { setUpPortfolioClient } from '../testing/api';
import { prefetchDashboards } from './dashboards';
import { lookAgain } from './look-again';

const { MONTH } = PortfolioPerformanceInterval;
const APPLE = 'US0378331005';
const TESLA = 'US88160R1014';
const NOW = '2026-05-06T14:00:00Z';
const TODAY = '2026-05-06T08:00:00Z';

let stop = () => false;
beforeAll(async () => {
  stop = await startSandbox();
});
beforeEach(() => control('reset', { now: NOW }));
afterAll(() => stop());

/** A device on which the member is signed in. */
const takeDevice = async () => {
  let token = '';
  const client = setUpPortfolioClient(
    (): Record<string, string> =>
      token ? { Authorization: getAuthorizationHeaderValue(token) } : {},
  );
  const payload = { email: 'demo@example.com', password: 'Invest2026!' };
  const { data } = await client.queryClient.query(GET_TOKEN, { variables: { payload } });
  token = data?.getToken?.token ?? '';
  return client;
};

type Device = Awaited<ReturnType<typeof takeDevice>>;

const trade = (fields: object) => ({
  isin: APPLE,
  price: 100,
  price_currency: 'EUR',
  timestamp: TODAY,
  transaction_type: 'BUYING',
  units: 10,
  ...fields,
});

/** Opens the page of a portfolio, which includes its performance by month. */
const openPage = async ({ queryClient, store }: Device, uuid: string) => {
  await prefetchDashboards(queryClient);
  store.dispatch(select(uuid));
  await store.dispatch(beginPage(uuid));
  const variables = getPerformanceVariables({ uuid, currency: 'EUR', interval: MONTH });
  const query = queryClient.watchQuery({
    query: GET_PORTFOLIO_PERFORMANCE,
    variables,
    fetchPolicy: 'cache-and-network',
  });
  await new Promise((resolve) => query.subscribe(({ data }) => data && resolve(data)));
  const readRecord = () => getDashboard(store.getState(), uuid);
  await waitFor(() => expect(readRecord().timeseriesLoading).toBe(false));
  return () => readPage(readRecord(), query.getCurrentResult().data);
};

const readPage = ({ positions, sold, ...record }: DashboardRecord, performance: unknown) => ({
  ...pick(record, ['costs', 'dividends_received', 'returns', 'taxes', 'timeseries', 'total']),
  positions: [...positions, ...sold.total].map((position) =>
    pick(position, ['isin', 'realizedGains', 'returns', 'units']),
  ),
  performance,
});

const LAST_YEAR = '2025-03-03T08:00:00Z';

test.each([
  ['the price of an old purchase', { old: { price: 80 } }],
  ['the date of an old purchase', { old: { timestamp: '2025-05-12T08:00:00Z' } }],
  ['the fee of an old purchase', { old: { costs: 5, costs_currency: 'EUR' } }],
  ['today’s purchase, with the same amount', { recent: { price: 50, units: 20 } }],
  ['today’s share, with the same amount', { recent: { isin: TESLA } }],
  // The contents of the portfolio stay the same.
  ['the date of a later purchase', { recent: { timestamp: '2026-04-08T08:00:00Z' } }],
  ['an older dividend', { added: [{ transaction_type: 'DIVIDEND', timestamp: LAST_YEAR }] }],
  [
    'a purchase that has been sold since',
    {
      added: [
        { isin: TESLA, timestamp: LAST_YEAR },
        { isin: TESLA, price: 150, timestamp: '2025-04-03T08:00:00Z', transaction_type: 'SELLING' },
      ],
    },
  ],
])('after a correction on another device, a page in "1D" shows %s', async (_, correction) => {
  const { old, recent, added = [] } = correction as Record<string, object> & { added?: object[] };
  const [phone, laptop] = [await takeDevice(), await takeDevice()];
  const { queryClient } = laptop;
  const { data } = await queryClient.mutate(CREATE_DASHBOARD, {
    variables: { payload: { name: 'Two devices' } },
  });
  const { id: dashboard = 0, uuid = '' } = data?.dashboard ?? {};
  const enter = async (fields: object) => {
    const payload = { dashboard, ...trade(fields) };
    const answer = await queryClient.mutate(CREATE_TRANSACTION, { variables: { payload } });
    return answer.data?.transaction?.id ?? 0;
  };
  const ids = { old: await enter({ timestamp: '2025-03-04T08:00:00Z' }), recent: await enter({}) };
  const read = await openPage(phone, uuid);
  const before = read();

  for (const [id, payload] of [
    [ids.old, old],
    [ids.recent, recent],
  ] as const) {
    if (payload) {
      const variables = { id, payload: { price_currency: 'EUR', ...payload } };
      await queryClient.mutate(UPDATE_TRANSACTION, { variables });
    }
  }
  for (const fields of added) await enter(fields);

  await lookAgain(uuid, { ...phone.store, queryClient: phone.queryClient });
  expect(read()).not.toEqual(before);
  const readNewDevice = await openPage(await takeDevice(), uuid);
  expect(read()).toEqual(readNewDevice());
});
