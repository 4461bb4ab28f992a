import type { PerformancePeriod } from '@korvane/portfolio';
import type { useTheme } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';

type Palette = ReturnType<typeof useTheme>['palette'];

/** Returns the background and text color for the return of a period. */
export const getColor = (
  { insights: { ttwror }, timeseries }: PerformancePeriod,
  palette: Palette,
): [background: string, text: string] => {
  const neutral = palette.performanceHeatmapChartHeatNeutral;
  if (timeseries.length === 0) return [neutral, CoreColor.TRANSPARENT];
  if (ttwror <= -0.05) return [palette.performanceHeatmapChartHeatVeryLow, CoreColor.WHITE];
  if (ttwror < -0.02) return [palette.performanceHeatmapChartHeatLow, CoreColor.BLACK];
  if (ttwror < 0) return [palette.performanceHeatmapChartHeatLower, CoreColor.BLACK];
  if (ttwror === 0) return [neutral, palette.textPrimary];
  if (ttwror < 0.02) return [palette.performanceHeatmapChartHeatHigher, CoreColor.BLACK];
  if (ttwror < 0.05) return [palette.performanceHeatmapChartHeatHigh, CoreColor.BLACK];
  return [palette.performanceHeatmapChartHeatVeryHigh, CoreColor.WHITE];
};
