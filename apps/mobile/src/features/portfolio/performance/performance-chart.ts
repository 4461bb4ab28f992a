import type { PerformanceTree } from '@korvane/portfolio';

/** The props of all charts of the performance screen. */
export type PerformanceChartProps = {
  data: PerformanceTree;
  /** A year, or "alltime". */
  period: string;
};
