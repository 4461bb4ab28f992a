import type { DashboardEntry } from '../list/dashboards';
import { useDashboardsWithoutAggregated } from '../list/use-dashboards';
import { useReportedUpdate } from './use-dashboard-update';

type Drop = {
  reordered: readonly DashboardEntry[];
  /** The new index of the portfolio that was moved. */
  to: number;
};

/** The user's portfolios, and a function that saves a new order. */
export const usePortfolioReorder = () => {
  const list = useDashboardsWithoutAggregated();
  const update = useReportedUpdate();
  return {
    list,
    onDragEnd({ reordered, to }: Drop) {
      const moved = reordered[to];
      // The cached list is updated at once, and restored if the server refuses.
      if (moved) update(moved.uuid, { order: to });
    },
  };
};
