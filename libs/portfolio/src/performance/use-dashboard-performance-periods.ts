import { PortfolioPerformanceInterval } from '@korvane/gql';
import { type PerformanceOptions, usePerformanceTree } from './use-performance-tree';

/** The performance by month, for overviews that don't need single days. */
export const useDashboardPerformancePreview = (options: PerformanceOptions) =>
  usePerformanceTree({ ...options, interval: PortfolioPerformanceInterval.MONTH });

/**
 * The performance by day. Until it has arrived, the one by month is shown, which loads faster. Days
 * aren't cached, because writing those of several years and reading them back blocks a phone.
 */
export const useDashboardPerformanceDetailed = (
  options: Omit<PerformanceOptions, 'fetchPolicy'>,
) => {
  const months = useDashboardPerformancePreview({ ...options, fetchPolicy: 'cache-first' });
  const days = usePerformanceTree({ ...options, fetchPolicy: 'no-cache' });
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
