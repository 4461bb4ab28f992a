import type { Request } from '@korvane/query/testing';
import { Logger } from '@korvane/utils';
import { renderHook, waitFor } from '@testing-library/react';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { GET_DASHBOARD_DIVIDENDS } from '../documents/dividends';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { AGGREGATED } from '../record/dashboard-key';
import { type DashboardOverview, defaultDashboardOverview } from '../record/dashboard-overview';
import { select, setPortfolio } from '../store/actions';
import { setUpApi } from '../testing/api';
import { createContents, createSeries } from '../testing/contents';
import {
  getDashboards,
  getDashboardsFromResponse,
  getFirstNotSampleDashboardUuid,
} from './dashboards';
import { useSyncSelectedOnAggregation, useSyncSelectedOnDelete } from './selection';
import { useCreateDashboard } from './use-create-dashboard';
import { useDashboardHardRefresh, useDashboardRefetch } from './use-dashboard-refetch';

const create = (name: string, fields: Partial<DashboardOverview> = {}): DashboardOverview => ({
  ...defaultDashboardOverview,
  name,
  uuid: `uuid of ${name}`,
  ...fields,
});
const counted = { use_for_aggregation: true };

test.each([
  [
    [
      create('Growth', { created: '2' }),
      create('Gro wth', { created: '3' }),
      create('growth', { created: '1' }),
    ],
    ['Growth 2', 'Gro wth 3', 'growth'],
  ],
  [
    [create('Same'), create('Same')],
    ['Same', 'Same 2'],
  ],
  [
    [create('My Fund'), create('My  Fund')],
    ['My Fund', 'My  Fund'],
  ],
  [
    [create('Aggregated', counted), create('B')],
    ['Aggregated', 'B'],
  ],
  [
    [create('Aggregated', counted), create('B', counted)],
    ['Aggregated', 'Aggregated 2', 'B'],
  ],
])('portfolios are told apart by their names: %#', (dashboards, names) => {
  const list = getDashboardsFromResponse({ dashboards });
  expect(list.map(({ name }) => name)).toEqual(names);
  expect(list.slice(-dashboards.length).map(({ originalName }) => originalName)).toEqual(
    dashboards.map(({ name }) => name),
  );
});

test.each([
  ['the first portfolio', [create('A')], 'uuid of A'],
  ['all as one', [create('A', counted), create('B', counted)], AGGREGATED],
  ['no sample', [create('A', { is_sample: true })], null],
  ['nothing', [], null],
])('a transaction begins in %s', async (_, dashboards, uuid) => {
  const { queryClient } = setUpApi(() => ({ data: { dashboards } }));
  expect(await getFirstNotSampleDashboardUuid(queryClient)).toBe(uuid);
});

const dashboards = [create('A', counted), create('B', counted), create('C')];

/** What the API answers about anything that a portfolio shows. */
const answer = ({ operationName, variables }: Request) => {
  switch (operationName) {
    case 'getDashboards':
      return { data: { dashboards } };
    case 'createDashboard':
      return variables.payload
        ? { data: { dashboard: create('D', { id: 4 }) } }
        : { errors: [{ message: 'refused' }] };
    case 'getDashboard':
    case 'getAggregatedDashboard':
      return createContents([]);
    case 'getDashboardDividends':
      return { data: { dividends: [] } };
    case 'getPortfolioPerformance':
      return { data: { performance: null } };
    default:
      return operationName.includes('Series')
        ? createSeries()
        : {
            data: {
              transactions: { __typename: 'TransactionListResponse', count: 0, results: [] },
            },
          };
  }
};

const setUp = async () => {
  const api = setUpApi(answer);
  await api.queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  api.requests.length = 0;
  const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: api.wrapper }).result;
  return { ...api, render };
};

test('a new portfolio stands at the end of the list at once', async () => {
  const { queryClient, render } = await setUp();
  const createDashboard = render(useCreateDashboard).current;
  expect(await createDashboard({ name: 'D' })).toMatchObject({ uuid: 'uuid of D', id: 4 });
  expect(getDashboards(queryClient).map(({ name }) => name)).toEqual([
    'Aggregated',
    'A',
    'B',
    'C',
    'D',
  ]);

  const report = jest.spyOn(Logger, 'error').mockReturnValue();
  expect(await createDashboard(undefined as never)).toBeNull();
  expect(report).toHaveBeenCalledTimes(1);
});

test('a portfolio is loaded anew with all that is shown of it, and so is the whole', async () => {
  const { queryClient, render, requests, store } = await setUp();
  const terms = { currency: 'EUR' };
  const shown = ['uuid of A', 'uuid of C'].flatMap((uuid) => [
    queryClient.watchQuery({
      query: GET_DASHBOARD_DIVIDENDS,
      variables: { ...terms, uuid, dividend_type: ['regular'] },
      fetchPolicy: 'network-only',
    }),
    queryClient.watchQuery({
      query: GET_PORTFOLIO_PERFORMANCE,
      variables: { ...terms, uuid },
      fetchPolicy: 'network-only',
    }),
  ]);
  for (const query of shown) query.subscribe(() => {});
  await waitFor(() => expect(requests).toHaveLength(4));
  requests.length = 0;

  store.dispatch(
    setPortfolio({
      uuid: 'uuid of A',
      total: 100,
      transactions: { list: [], count: 30, offset: 15, limit: 15, filter: 'all', search: '' },
    }),
  );
  const { hardRefreshDashboard } = render(useDashboardHardRefresh).current;
  const { refetchDashboard } = render(useDashboardRefetch).current;
  await refetchDashboard('uuid of A');
  const count = (operation: string, uuid?: string) =>
    requests.filter(
      ({ operationName, variables }) => operationName === operation && variables.uuid === uuid,
    ).length;
  expect(count('getDashboard', 'uuid of A')).toBe(1);
  expect(count('getAggregatedDashboard')).toBe(1);
  expect(count('getDashboardTimeSeries', 'uuid of A')).toBe(6);
  expect(count('getDashboardDividends', 'uuid of A')).toBe(1);
  expect(count('getPortfolioPerformance', 'uuid of A')).toBe(1);
  expect(count('getPortfolioPerformance', 'uuid of C')).toBe(0);
  expect(requests).toContainEqual(
    expect.objectContaining({ variables: { uuid: 'uuid of A', offset: 0, limit: 30 } }),
  );

  requests.length = 0;
  hardRefreshDashboard('uuid of C');
  expect(store.getState().dashboard.dashboards['uuid of C']).toMatchObject({ loading: true });
  await waitFor(() => expect(count('getDashboard', 'uuid of C')).toBe(1));
  expect(count('getAggregatedDashboard')).toBe(0);
});

test('what is shown moves on when it is about to go, or has gone', async () => {
  const { queryClient, render, store } = await setUp();
  const getSelected = () => store.getState().dashboard.selected;
  const syncOnAggregation = render(useSyncSelectedOnAggregation).current;
  const syncOnDelete = render(useSyncSelectedOnDelete).current;

  store.dispatch(select(AGGREGATED));
  syncOnDelete();
  expect(getSelected()).toBe(AGGREGATED);
  syncOnAggregation();
  expect(getSelected()).toBe('uuid of A');
  store.dispatch(select('uuid of a deleted one'));
  syncOnDelete();
  expect(getSelected()).toBe(AGGREGATED);

  queryClient.clearCache();
  syncOnDelete();
  expect(getSelected()).toBeUndefined();
});
