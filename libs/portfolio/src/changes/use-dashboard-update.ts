import type { DashboardUpdateInput } from '@korvane/gql';
import { changeInTurn, mayBeDone, type QueryClient, useQueryClient } from '@korvane/query';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { pick } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';
import { useStore } from 'react-redux';
import { GET_DASHBOARDS, UPDATE_DASHBOARD } from '../documents/dashboards';
import { getDashboardEventParams } from '../event-params';
import { getDashboardOverview } from '../store/cached-overview';
import type { PortfolioRootState } from '../store/dashboard-state';

const CHANGEABLE = [
  'name',
  'use_for_aggregation',
  'order',
  'tax_allowance',
  'tax_allowance_enabled',
] as const;

/**
 * Returns a function that changes a portfolio. The change shows at once, and is sent when earlier
 * changes of the portfolio are done. If the server refuses it, it's undone and the promise rejects.
 */
export const useDashboardUpdate = () => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();

  return async (uuid: string, payload: DashboardUpdateInput) => {
    await changeInTurn(queryClient, {
      records: [
        `Dashboard:${uuid}`,
        // A new place in the list moves the other portfolios, too.
        ...('order' in payload ? ['Dashboard.order'] : []),
        // The server stores an allowance in the user's currency, which may be changing.
        ...('tax_allowance' in payload ? ['User'] : []),
      ],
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
  // A getter, so that the fields are read again if an earlier change is refused and undone.
  get updateDashboard() {
    const known = pick(getDashboardOverview(queryClient, uuid), CHANGEABLE);
    return { __typename: 'Dashboard', uuid, ...known, ...payload };
  },
});

/**
 * Like `useDashboardUpdate`, but shows a message on failure and resolves to whether the change was
 * saved.
 */
export const useReportedUpdate = () => {
  const queryClient = useQueryClient();
  const update = useDashboardUpdate();
  return (uuid: string, payload: DashboardUpdateInput) =>
    update(uuid, payload).then(
      () => true,
      (error) => {
        // The portfolio has been loaded again by now. If it has the change, only the answer has
        // failed.
        const held = getDashboardOverview(queryClient, uuid);
        if (mayBeDone(error) && isEqual({ ...held, ...payload }, held)) return true;
        Logger.error(error);
        Toast.error();
        return false;
      },
    );
};
