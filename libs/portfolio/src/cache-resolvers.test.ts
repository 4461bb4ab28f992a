import { GET_ANALYSIS, GET_HAS_ANALYSIS } from './documents/analysis';
import { CREATE_DASHBOARD, DELETE_DASHBOARD, GET_DASHBOARDS } from './documents/dashboards';
import { defaultDashboardOverview } from './record/dashboard-overview';
import { setUpSlowApi } from './testing/api';

const connection = {
  __typename: 'AdapterConnection',
  id: 5,
  slug: 'bank',
  type: 'OPEN_BANKING',
  broker_name: 'Bank',
  is_ready: true,
  extra: null,
};
const dashboards = [
  { ...defaultDashboardOverview, uuid: 'A', connection },
  { ...defaultDashboardOverview, uuid: 'B' },
] as never;

test.each([
  ['succeeds', { data: { deleteDashboard: true } }, ['B'], false],
  ['fails', { errors: [{ message: 'refused' }] }, ['A', 'B'], true],
])(
  'a portfolio leaves the list at once, and the list is right when the deletion %s',
  async (_, answer, left, isThere) => {
    const { queryClient, waiting } = setUpSlowApi();
    queryClient.getCache().writeQuery({ query: GET_DASHBOARDS, data: { dashboards } });
    const read = () => queryClient.readQuery({ query: GET_DASHBOARDS }, true)?.dashboards;
    const deletion = queryClient
      .mutate(DELETE_DASHBOARD, {
        variables: { uuid: 'A' },
        optimisticResponse: { deleteDashboard: true },
      })
      .catch(() => {});
    expect(read()).toMatchObject([{ uuid: 'B' }]);

    await new Promise((resolve) => setTimeout(resolve));
    waiting[0]?.answer(answer);
    await deletion;
    expect(read()?.map(({ uuid }) => uuid)).toEqual(left);
    expect(read()?.[0]?.connection).toEqual(isThere ? connection : null);
    expect('AdapterConnection:5' in queryClient.getCache().extract()).toBe(isThere);
  },
);

test('a portfolio can be created while the cached list is the null of a guest', async () => {
  const { queryClient, waiting } = setUpSlowApi();
  queryClient.getCache().writeQuery({ query: GET_DASHBOARDS, data: { dashboards: null } });
  const creation = queryClient.mutate(CREATE_DASHBOARD, { variables: { payload: { name: 'C' } } });
  await new Promise((resolve) => setTimeout(resolve));
  waiting[0]?.answer({ data: { dashboard: { ...defaultDashboardOverview, uuid: 'C' } } });
  expect((await creation).data?.dashboard).toMatchObject({ uuid: 'C' });
});

test('results of an old analysis are never shown for a newer one', () => {
  const cache = setUpSlowApi().queryClient.getCache();
  const tell = (created_at: string, found?: object) =>
    cache.writeQuery({
      query: found ? GET_ANALYSIS : GET_HAS_ANALYSIS,
      data: {
        analysis: { __typename: 'Analysis', created_at, status: 'COMPLETED', ...found },
      } as never,
    });
  const read = () => cache.readQuery({ query: GET_ANALYSIS });
  tell('monday', { analysis: null });
  tell('monday');
  expect(read()).not.toBeNull();
  tell('tuesday');
  expect(read()).toBeNull();
});
