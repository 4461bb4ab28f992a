/*
 * Keeps the selection on a portfolio that exists when the list shrinks or is replaced. Each hook
 * returns a stable callback that reads the cached list and the store when it's called, not when
 * it's rendered, so the moment of the call matters.
 */
import { useQueryClient } from '@korvane/query';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { isAggregated } from '../record/dashboard-key';
import { select } from '../store/actions';
import { getSelected, type PortfolioRootState } from '../store/dashboard-state';
import {
  type DashboardEntry,
  getCountForAggregation,
  getDashboards,
  MINIMAL_COUNT_OF_DASHBOARDS_TO_AGGREGATE,
} from './dashboards';

/** Selects a single portfolio if there will soon be too few for the aggregated one. */
export const useSyncSelectedOnAggregation = () => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();
  return useCallback(
    (remaining?: readonly DashboardEntry[]) => {
      const cached = getDashboards(queryClient);
      // Counted before the removal, so call this while the cache still has the old list. Once the
      // count is below the minimum, nothing happens.
      const isLastMoment =
        getCountForAggregation(cached) === MINIMAL_COUNT_OF_DASHBOARDS_TO_AGGREGATE;
      if (!isAggregated(getSelected(store.getState()) ?? '') || !isLastMoment) return;
      // `remaining` leaves out entries that the cache still contains but that are about to go.
      const next = (remaining ?? cached).find(({ uuid }) => !isAggregated(uuid));
      store.dispatch(select(next?.uuid));
    },
    [queryClient, store],
  );
};

/** After a deletion, selects the first remaining portfolio if the selected one is gone. */
export const useSyncSelectedOnDelete = () => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();
  return useCallback(() => {
    const selected = getSelected(store.getState());
    const list = getDashboards(queryClient);
    if (list.some(({ uuid }) => uuid === selected)) return;
    store.dispatch(select(list[0]?.uuid));
  }, [queryClient, store]);
};

export const useSelectLastDashboard = () => {
  const queryClient = useQueryClient();
  const store = useStore<PortfolioRootState>();
  return useCallback(() => {
    // An empty list gives null and leaves the selection as it was.
    const last = getDashboards(queryClient).at(-1)?.uuid ?? null;
    if (last) store.dispatch(select(last));
    return last;
  }, [queryClient, store]);
};
