import type { Request } from '@korvane/testing';
import { Logger, TimeseriesPeriod } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useDashboardAggregationChange } from '../changes/use-dashboard-aggregation';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { GET_DASHBOARD_DIVIDENDS } from '../documents/dividends';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { GET_DASHBOARD_POSITION_BY_INSTRUMENT } from '../documents/positions';
import { AGGREGATED } from '../record/dashboard-key';
import { type DashboardOverview, defaultDashboardOverview } from '../record/dashboard-overview';
import { defaultDashboard } from '../record/dashboard-record';
import { select, setPortfolio, switchPeriod } from '../store/actions';
import { setUpPortfolioApi } from '../testing/api';
import { createContents, createSeries } from '../testing/contents';
import {
  getDashboards,
  getDashboardsFromResponse,
  getFirstNotSampleDashboardUuid,
} from './dashboards';
import { useSyncSelectedOnAggregation, useSyncSelectedOnDelete } from './selection';
import { useConfirmedDashboardDeletion } from './use-confirmed-dashboard-deletion';
import { useCreateDashboard } from './use-create-dashboard';
import {
  useDashboardHardRefresh,
  useRefreshPortfolios,
  useUpToDateDashboard,
} from './use-dashboard-refetch';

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
])('adds numbers to portfolios of the same name: %#', (dashboards, names) => {
  const list = getDashboardsFromResponse({ dashboards });
  expect(list.map(({ name }) => name)).toEqual(names);
  expect(list.slice(-dashboards.length).map(({ originalName }) => originalName)).toEqual(
    dashboards.map(({ name }) => name),
  );
});

test.each([
  ['the first portfolio', [create('A')], 'uuid of A'],
  ['the aggregated portfolio', [create('A', counted), create('B', counted)], AGGREGATED],
  ['no sample portfolio', [create('A', { is_sample: true })], null],
  ['nothing', [], null],
])('offers %s for a new transaction', async (_, dashboards, uuid) => {
  const { queryClient } = setUpPortfolioApi(() => ({ data: { dashboards } }));
  expect(await getFirstNotSampleDashboardUuid(queryClient)).toBe(uuid);
});

const dashboards = [create('A', counted), create('B', counted), create('C')];

/** Answers every request that the page of a portfolio sends. */
const answer = ({ operationName, variables }: Request) => {
  switch (operationName) {
    case 'createDashboard':
      return variables.payload
        ? { data: { dashboard: create('D', { id: 4 }) } }
        : { errors: [{ message: 'refused' }] };
    case 'updateDashboard':
      return { data: { updateDashboard: create('C', counted) } };
    case 'deleteDashboard':
      return variables.uuid === 'uuid of B'
        ? { errors: [{ message: 'refused' }] }
        : { data: { deleteDashboard: true } };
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

const setUp = async (list = dashboards) => {
  const api = setUpPortfolioApi((request) =>
    request.operationName === 'getDashboards' ? { data: { dashboards: list } } : answer(request),
  );
  await api.queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  api.requests.length = 0;
  const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper: api.wrapper }).result;
  return { ...api, render };
};

test('a new portfolio appears at the end of the list at once', async () => {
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

test('after a change, reloads what is shown at once, and the rest when it is opened', async () => {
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
  const openYear = (uuid: string) =>
    store.dispatch(switchPeriod({ uuid, period: TimeseriesPeriod.YEAR }));
  await Promise.all([openYear('uuid of A'), openYear('uuid of C')]);
  await waitFor(() => expect(requests).toHaveLength(6));

  for (const uuid of ['uuid of A', 'uuid of C', AGGREGATED]) {
    const transactions = { ...defaultDashboard.transactions, offset: 15, limit: 15 };
    store.dispatch(setPortfolio({ uuid, timespan: TimeseriesPeriod.INTRADAY, transactions }));
  }
  store.dispatch(select('uuid of A'));
  const readRequests = () =>
    requests.splice(0).map(({ operationName, variables }) => [operationName, variables.uuid]);
  readRequests();

  // An import can change several portfolios.
  await render(useRefreshPortfolios).current(['uuid of A', 'uuid of B']);
  expect(requests).toContainEqual(
    expect.objectContaining({ variables: { uuid: 'uuid of A', offset: 0, limit: 30 } }),
  );
  expect(readRequests().sort()).toEqual([
    ['getDashboard', 'uuid of A'],
    ['getDashboardDividends', 'uuid of A'],
    ['getDashboardTimeSeries', 'uuid of A'],
    ['getDashboardTransactions', 'uuid of A'],
    ['getPortfolioPerformance', 'uuid of A'],
  ]);
  await Promise.all([openYear('uuid of A'), openYear('uuid of C')]);
  expect(readRequests()).toEqual([['getDashboardTimeSeries', 'uuid of A']]);

  render(() => useUpToDateDashboard('uuid of C', true));
  render(() => useUpToDateDashboard(AGGREGATED, true));
  await waitFor(() => expect(requests).toHaveLength(3));
  expect(readRequests().sort()).toEqual([
    ['getAggregatedDashboard', undefined],
    ['getDashboardAggregatedTimeSeries', undefined],
    ['getDashboardAggregatedTransactions', undefined],
  ]);
});

test('a hard refresh shows no figures until the new ones have arrived, and keeps the period', async () => {
  const { render, requests, store } = await setUp();
  const timespan = TimeseriesPeriod.YEAR;
  store.dispatch(select('uuid of C'));
  store.dispatch(setPortfolio({ uuid: 'uuid of C', loaded: true, timespan }));
  const getRecord = () => store.getState().dashboard.dashboards['uuid of C'];
  render(useDashboardHardRefresh).current.hardRefreshDashboard('uuid of C');
  expect(getRecord()).toMatchObject({ loading: true, loaded: false, timespan });
  await waitFor(() => expect(getRecord()).toMatchObject({ loaded: true, timespan }));
  expect(requests).not.toContainEqual(
    expect.objectContaining({ operationName: 'getAggregatedDashboard' }),
  );
});

type Render = Awaited<ReturnType<typeof setUp>>['render'];

/**
 * Makes a change while another portfolio is shown. Returns whether the aggregated one is outdated
 * afterwards.
 */
const makesAllOld = async (change: (render: Render) => unknown) => {
  const { render, store } = await setUp();
  store.dispatch(select('uuid of B'));
  store.dispatch(setPortfolio({ uuid: AGGREGATED, outdated: false }));
  await change(render);
  expect(store.getState().dashboard.selected).toBe('uuid of B');
  return store.getState().dashboard.dashboards[AGGREGATED]?.outdated;
};

test.each([
  ['A', true],
  ['C', false],
  ['one that isn’t listed yet', true],
])('a change of %s makes the aggregated portfolio outdated: %s', async (name, isOld) => {
  const change = (render: Render) => render(useRefreshPortfolios).current([`uuid of ${name}`]);
  expect(await makesAllOld(change)).toBe(isOld);
});

test('adding a portfolio to the aggregated one makes that outdated', async () => {
  const change = (render: Render) => {
    const count = render(useDashboardAggregationChange).current;
    return act(() => count('uuid of C', true));
  };
  expect(await makesAllOld(change)).toBe(true);
});

test.each([
  ['that is part of the aggregated one', 'A', true, true],
  ['that is not part of it', 'C', true, false],
  ['that the server refuses to delete', 'B', false, false],
])('deletes a portfolio %s', async (_, name, isDeleted, isOld) => {
  jest.spyOn(Logger, 'error').mockReturnValue();
  const change = async (render: Render) =>
    expect(await render(useConfirmedDashboardDeletion).current(`uuid of ${name}`)).toBe(isDeleted);
  expect(await makesAllOld(change)).toBe(isOld);
});

test.each([
  ['is the only one', [create('C')]],
  ['is not part of the aggregated one', dashboards],
])('the page of an instrument forgets a deleted portfolio that %s', async (_, list) => {
  const { queryClient, render, requests } = await setUp(list);
  const variables = { isin: 'X', currency: 'EUR', withIntradayPerformance: true };
  queryClient.watchQuery({ query: GET_DASHBOARDS }).subscribe(() => {});
  queryClient
    .watchQuery({ query: GET_DASHBOARD_POSITION_BY_INSTRUMENT, variables })
    .subscribe(() => {});
  const countAnswers = () => requests.filter((request) => request.variables.isin === 'X').length;
  await waitFor(() => expect(countAnswers()).toBe(1));
  await render(useConfirmedDashboardDeletion).current('uuid of C');
  expect(countAnswers()).toBe(2);
});

test('selects another portfolio when the selected one disappears', async () => {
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
  const count = render(useDashboardAggregationChange).current;
  await act(() => count('uuid of B', false));
  expect(getSelected()).toBe('uuid of A');

  queryClient.clearCache();
  syncOnDelete();
  expect(getSelected()).toBeUndefined();
});
