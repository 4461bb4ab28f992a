import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { AGGREGATED, isAggregated } from '../record/dashboard-key';
import { NO_CONTENTS, setPortfolio } from '../store/actions';
import type { Dispatch, PortfolioRootState } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getDashboards } from './dashboards';
import { lookAgain } from './look-again';
import { refetch } from './refetch';
import { type RefreshContext, refreshPortfolios } from './refresh-portfolios';

export const useRefreshContext = (): RefreshContext => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<PortfolioRootState>();
  // Memoised, because callers use it as a dependency.
  return useMemo(() => ({ queryClient, dispatch, getState }), [dispatch, getState, queryClient]);
};

/** After a change of what portfolios hold: updates everything that shows or includes them. */
export const useRefreshPortfolios = () => {
  const context = useRefreshContext();
  return useCallback((uuids: readonly string[]) => refreshPortfolios(uuids, context), [context]);
};

/** When a screen is opened again: reloads a portfolio only if another device has changed it. */
export const useLookAgain = (uuid: string) => {
  const context = useRefreshContext();
  return useCallback(() => {
    lookAgain(uuid, context).catch(Logger.error);
  }, [context, uuid]);
};

/** The same after a change in a single portfolio, or in the aggregated one with all its members. */
export const useDashboardRefetch = () => {
  const queryClient = useQueryClient();
  const refresh = useRefreshPortfolios();
  return useMemo(() => {
    // A change in the aggregated portfolio may concern each portfolio that is part of it.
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

/**
 * After a change of the currency, with which all figures are wrong: clears a portfolio before it is
 * loaded again, with `others` that have changed as well.
 */
export const useDashboardHardRefresh = () => {
  const dispatch = useDispatch<Dispatch>();
  const refresh = useRefreshPortfolios();
  const { refetchDashboard } = useDashboardRefetch();
  const hardRefreshDashboard = useCallback(
    (uuid: string, others: readonly string[] = []) => {
      dispatch(setPortfolio({ ...NO_CONTENTS, uuid }));
      const refreshed =
        others.length > 0 ? refresh([...new Set([uuid, ...others])]) : refetchDashboard(uuid);
      // Components show the failure of the part that they need.
      refreshed.catch(() => {});
    },
    [dispatch, refetchDashboard, refresh],
  );
  return { hardRefreshDashboard };
};

/**
 * After a failure or a long absence: reloads only this portfolio. After a change, this would leave
 * old figures elsewhere, such as in the aggregated portfolio.
 */
export const useReloadDashboard = (uuid: string) => {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<PortfolioRootState>();
  // Memoised, because callers use it as a dependency.
  return useCallback(() => refetch({ uuid, dispatch, getState }), [dispatch, getState, uuid]);
};

/** For pages of portfolios: reloads one that has changed while it wasn't shown. */
export const useUpToDateDashboard = (uuid: string, isShown: boolean) => {
  const reload = useReloadDashboard(uuid);
  const isOutdated = useDashboard(uuid, 'outdated');
  useEffect(() => {
    if (isShown && isOutdated) reload();
  }, [isOutdated, isShown, reload]);
};
