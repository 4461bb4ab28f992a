import { useQueryClient } from '@korvane/query';
import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { AGGREGATED, isAggregated } from '../record/dashboard-key';
import { defaultDashboard } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import type { Dispatch, RootState } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';
import { refreshPortfolios } from './refresh-portfolios';

/** Gives the function that every change of portfolios is followed by. */
export const useRefreshPortfolios = () => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  // Callers name it as a dependency.
  return useCallback(
    (uuids: readonly string[]) => refreshPortfolios(uuids, { queryClient, dispatch, getState }),
    [dispatch, getState, queryClient],
  );
};

/** The same for one portfolio, and for the view of all as one when its members have changed. */
export const useDashboardRefetch = () => {
  const queryClient = useQueryClient();
  const refresh = useRefreshPortfolios();
  return useMemo(() => {
    // What was changed in all as one was changed in each of them.
    const getMembers = () =>
      getDashboards(queryClient)
        .filter(({ use_for_aggregation }) => use_for_aggregation)
        .map(({ uuid }) => uuid);
    return {
      refetchAggregated: () => refresh([AGGREGATED]),
      refetchDashboard: (uuid: string) =>
        refresh(isAggregated(uuid) ? [uuid, ...getMembers()] : [uuid]),
    };
  }, [queryClient, refresh]);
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

/** Gives a function that asks again for what the page of a portfolio shows, though nothing changed. */
export const useReloadDashboard = (uuid: string) => {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  // Callers name it as a dependency.
  return useCallback(() => refetch({ uuid, dispatch, getState }), [dispatch, getState, uuid]);
};

/** Brings a portfolio up to date as soon as somebody looks, if it has changed since it was loaded. */
export const useUpToDateDashboard = (uuid: string, isShown: boolean) => {
  const reload = useReloadDashboard(uuid);
  const isOutdated = useDashboard(uuid, 'outdated');
  useEffect(() => {
    if (isShown && isOutdated) reload();
  }, [isOutdated, isShown, reload]);
};
