import { useQueryClient } from '@korvane/query';
import { useCallback, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { AGGREGATED, isAggregated } from '../record/dashboard-key';
import { defaultDashboard } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { getDashboardOverview } from '../store/cached-overview';
import type { Dispatch, RootState } from '../store/dashboard-state';
import { getCountForAggregation } from './dashboards';
import { refetch } from './refetch';
import { useDashboards } from './use-dashboards';

/** Functions that ask anew for all that is shown of a portfolio, or of all of them as one. */
export const useDashboardRefetch = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const [list] = useDashboards();
  // Callers name them as dependencies.
  return useMemo(() => {
    const refetchOne = (uuid: string) => refetch({ uuid, queryClient, dispatch, getState });
    const refetchAggregated = async () => {
      if (getCountForAggregation(list) > 1) await refetchOne(AGGREGATED);
    };
    const refetchDashboard = async (uuid: string) => {
      const isPart =
        !isAggregated(uuid) && getDashboardOverview(queryClient, uuid).use_for_aggregation;
      await Promise.all([refetchOne(uuid), isPart && refetchAggregated()]);
    };
    return { refetchAggregated, refetchDashboard };
  }, [dispatch, getState, list, queryClient]);
};

/** The same, and the portfolio shows nothing until it has arrived. */
export const useDashboardHardRefresh = () => {
  const dispatch = useDispatch();
  const { refetchDashboard } = useDashboardRefetch();
  const hardRefreshDashboard = useCallback(
    (uuid: string) => {
      dispatch(setPortfolio({ ...defaultDashboard, uuid }));
      // Each part that fails says so where it is shown.
      refetchDashboard(uuid).catch(() => {});
    },
    [dispatch, refetchDashboard],
  );
  return { hardRefreshDashboard };
};
