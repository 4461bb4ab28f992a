import type { DashboardEntry } from '../list/dashboards';
import { useDashboardsWithoutAggregated } from '../list/use-dashboards';
import { useReportedUpdate } from './use-dashboard-update';

type Drop = {
  reordered: readonly DashboardEntry[];
  /** The new place of the one that was moved. */
  to: number;
};

/** The person's portfolios, and a function that stores another order of them. */
export const usePortfolioReorder = () => {
  const list = useDashboardsWithoutAggregated();
  const update = useReportedUpdate();
  return {
    list,
    onDragEnd({ reordered, to }: Drop) {
      const moved = reordered[to];
      // The cached list follows by itself, and goes back if the server refuses.
      if (moved) update(moved.uuid, { order: to });
    },
  };
};
