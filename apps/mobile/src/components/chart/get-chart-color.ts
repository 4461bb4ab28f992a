import type { Theme } from '@korvane/ui-kit';

/** The colour of a line, or of a figure about it, that means a gain or a loss. */
export const getChartColor = (isPositive: boolean, { palette }: Theme) =>
  isPositive ? palette.timeseriesChartPositive : palette.timeseriesChartNegative;
