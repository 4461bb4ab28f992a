import type { Theme } from '@korvane/ui-kit';

/** The colour of a line or a figure that shows a gain or a loss. */
export const getChartColor = (isPositive: boolean, { palette }: Theme) =>
  isPositive ? palette.timeseriesChartPositive : palette.timeseriesChartNegative;
