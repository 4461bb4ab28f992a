import { useQueryClient } from '@korvane/query';
import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { AGGREGATED, isAggregated } from '../record/dashboard-key';
import { defaultDashboard } from '../record/dashboard-record';
import { setPortfolio } from '../store/actions';
import { type Dispatch, getDashboard, type RootState } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getDashboards } from './dashboards';
import { lookAgain } from './look-again';
import { refetch } from './refetch';
import { type RefreshContext, refreshPortfolios } from './refresh-portfolios';

export const useRefreshContext = (): RefreshContext => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  // Callers name what is made of it as a dependency.
  return useMemo(() => ({ queryClient, dispatch, getState }), [dispatch, getState, queryClient]);
};

/** Gives the function that every change of portfolios is followed by. */
export const useRefreshPortfolios = () => {
  const context = useRefreshContext();
  return useCallback((uuids: readonly string[]) => refreshPortfolios(uuids, context), [context]);
};

/** Gives a function that finds out whether a portfolio was changed on another device. */
export const useLookAgain = (uuid: string) => {
  const context = useRefreshContext();
  return useCallback(() => lookAgain(uuid, context), [context, uuid]);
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

/** The same, and the portfolio shows nothing until it has arrived; others may have changed with it. */
export const useDashboardHardRefresh = () => {
  const store = useStore<RootState>();
  const refresh = useRefreshPortfolios();
  const { refetchDashboard } = useDashboardRefetch();
  const hardRefreshDashboard = useCallback(
    (uuid: string, others: readonly string[] = []) => {
      // Who has hidden the amounts doesn't want to see them after a change of the settings.
      const { is_covered_by_user } = getDashboard(store.getState(), uuid);
      store.dispatch(setPortfolio({ ...defaultDashboard, uuid, is_covered_by_user }));
      const refreshed =
        others.length > 0 ? refresh([...new Set([uuid, ...others])]) : refetchDashboard(uuid);
      // Each part that fails says so where it is shown.
      refreshed.catch(() => {});
    },
    [refetchDashboard, refresh, store],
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
