import { PortfolioPerformanceInterval } from '@korvane/gql';
import { type PerformanceOptions, usePerformanceTree } from './use-performance-tree';

/** For a short view, which needs no single days. */
export const useDashboardPerformancePreview = (options: PerformanceOptions) =>
  usePerformanceTree({ ...options, interval: PortfolioPerformanceInterval.MONTH });

/** The months come first, being few; the days follow. */
export const useDashboardPerformanceDetailed = (
  options: Omit<PerformanceOptions, 'fetchPolicy'>,
) => {
  const months = useDashboardPerformancePreview({ ...options, fetchPolicy: 'cache-first' });
  const days = usePerformanceTree(options);
  const shown = days.initialLoading || days.hasFailed ? months : days;
  const hasFailed = days.hasFailed && months.hasFailed;
  return {
    ...shown,
    hasFailed,
    initialLoading: shown.initialLoading || (shown.hasFailed && !hasFailed),
    refetch() {
      months.refetch();
      days.refetch();
    },
  };
};
