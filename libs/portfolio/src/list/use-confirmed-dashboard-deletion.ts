import { deleteOnce, showExpected, useQueryClient } from '@korvane/query';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { useStore } from 'react-redux';
import { DELETE_DASHBOARD, GET_DASHBOARDS } from '../documents/dashboards';
import { getDashboardEventParams } from '../event-params';
import { AGGREGATED } from '../record/dashboard-key';
import { getDashboardOverview } from '../store/cached-overview';
import type { PortfolioRootState } from '../store/dashboard-state';
import { getDashboards } from './dashboards';
import { useSelectLastDashboard, useSyncSelectedOnDelete } from './selection';
import { useRefreshPortfolios } from './use-dashboard-refetch';

interface Options {
  /** For example, closes the screens that show the portfolio. */
  onBeforeDelete?: () => void;
  /** Removes the portfolio from the list at once, and restores it if the server refuses. */
  optimistic?: boolean;
  showToastOnError?: boolean;
}

/**
 * Returns a function that deletes a portfolio without asking the user. It resolves to whether the
 * portfolio was deleted, and never rejects.
 */
export const useConfirmedDashboardDeletion = ({
  onBeforeDelete,
  optimistic = false,
  showToastOnError = false,
}: Options = {}) => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();
  const selectLast = useSelectLastDashboard();
  const syncSelected = useSyncSelectedOnDelete();
  const refreshPortfolios = useRefreshPortfolios();

  const send = async (uuid: string) => {
    const result = { deleteDashboard: true };
    const deletion = { mutation: DELETE_DASHBOARD, variables: { uuid }, result };
    const hideExpected = optimistic && showExpected(queryClient.getCache(), deletion);
    try {
      await deleteOnce(queryClient, deletion);
      return true;
    } catch (error) {
      Logger.error(error);
      if (showToastOnError) Toast.error();
      return false;
    } finally {
      if (hideExpected) hideExpected();
    }
  };

  return async (uuid: string): Promise<boolean> => {
    onBeforeDelete?.();
    const isOnly = getDashboards(queryClient).length <= 1;
    const isPart = getDashboardOverview(queryClient, uuid).use_for_aggregation;
    const params = getDashboardEventParams(queryClient, store, uuid);

    const isDeleted = await send(uuid);
    try {
      await Promise.all([
        // The server may have created a sample portfolio in its place.
        isOnly && queryClient.refetchQueries([GET_DASHBOARDS]).then(selectLast),
        // The pages of instruments include every portfolio.
        isDeleted && refreshPortfolios(isPart ? [AGGREGATED] : []),
      ]);
    } catch (error) {
      Logger.error(error);
    }
    syncSelected();
    if (isDeleted) Analytics.log(Analytics.EVENTS.DASHBOARD_DELETED, params);
    return isDeleted;
  };
};
