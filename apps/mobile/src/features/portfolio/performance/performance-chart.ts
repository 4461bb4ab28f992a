import type { PerformanceTree } from '@korvane/portfolio';

/** What every chart of the screen is given. */
export type PerformanceChartProps = {
  data: PerformanceTree;
  /** A year, or all time. */
  period: string;
};
