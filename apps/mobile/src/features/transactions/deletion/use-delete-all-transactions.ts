import {
  DELETE_ALL_TRANSACTIONS,
  DELETE_DASHBOARD_TRANSACTIONS,
  GET_DASHBOARDS_META,
  getDashboardOverview,
  isAggregated,
  useDashboardRefetch,
} from '@korvane/portfolio';
import { deleteOnce, type QueryClient, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { waitForFigures } from '../form/model/short-waits';

type Options = {
  isin: string;
  /** The UUID of a portfolio, or of the aggregated one. */
  dashboardUuid: string;
  onCompleted: () => void;
};

/** Returns a function that deletes all transactions of a position, without asking the user. */
export const useDeleteAllTransactions = ({ isin, dashboardUuid, onCompleted }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { refetchDashboard } = useDashboardRefetch();

  return async () => {
    try {
      await (isAggregated(dashboardUuid)
        ? deleteFromAggregated(isin, queryClient)
        : deleteFrom(getDashboardOverview(queryClient, dashboardUuid).id, isin, queryClient));
      onCompleted();
      // The position is deleted even if the refetch fails or takes too long.
      await waitForFigures(refetchDashboard(dashboardUuid));
      Toast.success({ text: t('transactions:delete_position_success') });
      Analytics.log(Analytics.EVENTS.POSITION_DELETED);
    } catch (error) {
      Logger.error(error);
      Toast.error();
    }
  };
};

const deleteFrom = (dashboard_id: number, isin: string, queryClient: QueryClient) =>
  deleteOnce(queryClient, {
    mutation: DELETE_DASHBOARD_TRANSACTIONS,
    variables: { payload: { dashboard_id, isin } },
    result: { cleanUpDashboardTransactions: true },
  });

/** Deletes from the portfolios that are part of the aggregated one. */
const deleteFromAggregated = async (isin: string, queryClient: QueryClient) => {
  const { data } = await queryClient.query(GET_DASHBOARDS_META);
  const all = data?.dashboards ?? [];
  const counted = all.filter(({ use_for_aggregation }) => use_for_aggregation);
  if (counted.length === all.length) {
    await deleteOnce(queryClient, {
      mutation: DELETE_ALL_TRANSACTIONS,
      variables: { payload: { isin } },
      result: { cleanUpAllTransactions: true },
    });
  } else {
    await Promise.all(counted.map(({ id }) => deleteFrom(id, isin, queryClient)));
  }
};
