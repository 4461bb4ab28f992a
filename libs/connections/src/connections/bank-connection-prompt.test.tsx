/*
 * Checks which portfolio the hook names for a renewal when one of two connections needs one.
 */
import { ConnectionType } from '@korvane/gql';
import { AGGREGATED, defaultDashboardOverview, GET_DASHBOARDS } from '@korvane/portfolio';
import { setUpApi } from '@korvane/testing/client';
import { renderHook } from '@testing-library/react';
import { useBankConnectionPrompt } from './use-bank-connection-prompt';

const connect = (id: number, uuid: string, user_action_required: boolean) => ({
  ...defaultDashboardOverview,
  id,
  uuid,
  connection: {
    __typename: 'AdapterConnection',
    id,
    slug: 'bitpanda',
    type: ConnectionType.BITPANDA,
    broker_name: 'Bitpanda',
    is_ready: true,
    extra: {
      __typename: 'BitpandaAdapterConnectionExtra',
      user_action_required,
      last_update: null,
      is_manual_update_available: false,
      last_flow: null,
    },
  },
});

// The view of all portfolios finds the first connection in need, here `expired`. The portfolio
// `active` gets an empty uuid, because outside that view the hook considers only the portfolio's
// own connection.
test.each([
  [AGGREGATED, 'expired'],
  ['expired', 'expired'],
  ['active', ''],
])('the portfolio "%s" asks to renew the connection of "%s"', async (uuid, dashboardUuid) => {
  const dashboards = [connect(1, 'active', false), connect(2, 'expired', true)];
  const { queryClient, wrapper } = setUpApi(() => ({ data: { dashboards } }));
  // Fills the cache before rendering, because the hook reads the list with `cache-only`.
  await queryClient.query(GET_DASHBOARDS, { fetchPolicy: 'network-only' });
  const { result } = renderHook(() => useBankConnectionPrompt(uuid), { wrapper });
  expect(result.current).toMatchObject({ dashboardUuid, showPrompt: dashboardUuid !== '' });
});
