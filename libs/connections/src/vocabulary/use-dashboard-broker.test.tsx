import { defaultDashboardOverview, GET_DASHBOARDS } from '@korvane/portfolio';
import { setUpApi } from '@korvane/testing/client';
import { renderHook } from '@testing-library/react';
import { useDashboardBroker } from './use-dashboard-broker';

test('a portfolio without a broker has the application as its source', () => {
  const { queryClient, wrapper } = setUpApi(() => ({}));
  const dashboards = [
    { uuid: 'filled', broker: 'comdirect' },
    { uuid: 'by hand', broker: 'N/A' },
    { uuid: 'sample', broker: 'comdirect', is_sample: true },
  ].map((dashboard, id) => ({ ...defaultDashboardOverview, id, ...dashboard }));
  queryClient.getCache().writeQuery({ query: GET_DASHBOARDS, data: { dashboards } });
  const { result } = renderHook(() => useDashboardBroker(), { wrapper });
  const slugs = ['filled', 'by hand', 'sample', 'unknown'].map((uuid) => result.current(uuid).slug);
  expect(slugs).toEqual(['comdirect', 'korvane', 'korvane', 'korvane']);
});
