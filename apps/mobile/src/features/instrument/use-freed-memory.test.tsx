import { GET_DASHBOARDS_META } from '@korvane/portfolio';
import { renderHook, waitFor } from '@testing-library/react';
import { Providers, queryClient } from '../../testing/application';
import { useFreedMemory } from './use-freed-memory';

test('after ten instruments were closed, the cache no longer remembers how it was read', async () => {
  const query = GET_DASHBOARDS_META;
  const dashboard = {
    __typename: 'Dashboard',
    id: 1,
    uuid: 'P',
    use_for_aggregation: true,
  } as const;
  queryClient.getCache().writeQuery({ query, data: { dashboards: [dashboard] } });
  const read = () => queryClient.readQuery({ query });
  const remembered = read();
  const visit = () => renderHook(useFreedMemory, { wrapper: Providers }).unmount();
  for (let count = 0; count < 9; count += 1) visit();
  expect(read()).toBe(remembered);
  visit();
  await waitFor(() => expect(read()).not.toBe(remembered));
  expect(read()).toEqual(remembered);
});
