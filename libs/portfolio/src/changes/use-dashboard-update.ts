import type { DashboardUpdateInput } from '@korvane/gql';
import { isAnswerMissing, type QueryClient, useQueryClient } from '@korvane/query';
import { changeInTurn } from '@korvane/settings';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { pick } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { useStore } from 'react-redux';
import { GET_DASHBOARDS, UPDATE_DASHBOARD } from '../documents/dashboards';
import { getDashboardEventParams } from '../event-params';
import { getDashboardOverview } from '../store/cached-overview';
import type { RootState } from '../store/dashboard-state';

const CHANGEABLE = [
  'name',
  'use_for_aggregation',
  'order',
  'tax_allowance',
  'tax_allowance_enabled',
] as const;

/**
 * Gives a function that changes a portfolio. The change shows at once and is sent when those before
 * it are done; it rejects, and is taken back, when the server refuses it.
 */
export const useDashboardUpdate = () => {
  const queryClient = useQueryClient();
  const store = useStore<RootState>();

  return async (uuid: string, payload: DashboardUpdateInput) => {
    await changeInTurn(queryClient, {
      // A new place moves the others, too.
      records: [`Dashboard:${uuid}`, ...('order' in payload ? ['Dashboard.order'] : [])],
      mutation: UPDATE_DASHBOARD,
      variables: { uuid, payload },
      expected: expectUpdate(queryClient, uuid, payload),
      query: GET_DASHBOARDS,
    });
    const params = getDashboardEventParams(queryClient, store, uuid);
    Analytics.log(Analytics.EVENTS.DASHBOARD_EDITED, params);
  };
};

const expectUpdate = (queryClient: QueryClient, uuid: string, payload: DashboardUpdateInput) => ({
  // Read anew when a change before this one is refused, or this one would keep that.
  get updateDashboard() {
    const known = pick(getDashboardOverview(queryClient, uuid), CHANGEABLE);
    return { __typename: 'Dashboard', uuid, ...known, ...payload };
  },
});

/** The same, but says by itself when it fails, and answers whether it was done. */
export const useReportedUpdate = () => {
  const queryClient = useQueryClient();
  const update = useDashboardUpdate();
  return (uuid: string, payload: DashboardUpdateInput) =>
    update(uuid, payload).then(
      () => true,
      (error) => {
        // By now the server was asked again; if it holds the change, the answer alone was lost.
        const held = getDashboardOverview(queryClient, uuid);
        if (isAnswerMissing(error) && isEqual({ ...held, ...payload }, held)) return true;
        Logger.error(error);
        Toast.error();
        return false;
      },
    );
};
