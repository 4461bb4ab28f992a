import { useTheme } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { createPerformanceChart } from './create-performance-chart';
import { BaseTimeseriesChart } from './drawing/BaseTimeseriesChart';
import { getChartColor } from './get-chart-color';
import { type TimeseriesChartOptions, useTimeseriesChart } from './model/use-timeseries-chart';
import type { Size } from './TimeseriesChartContainer';

type Props = TimeseriesChartOptions & {
  /** Drawn as a gain, else as a loss. */
  positive?: boolean;
  /** Whether new prices grow out of the old ones. */
  animatable?: boolean;
};

const StaticTimeseriesChart = ({ positive = false, animatable, ...options }: Props & Size) => {
  const theme = useTheme();
  const { timeseriesLine, thresholdLine, livePointLine } = useTimeseriesChart({
    ...options,
    period: TimeseriesPeriod.INTRADAY,
  });
  return (
    <BaseTimeseriesChart
      animatable={animatable}
      color={getChartColor(positive, theme)}
      height={options.height}
      livePointLine={livePointLine}
      thresholdLine={thresholdLine}
      timeseriesLine={timeseriesLine}
      width={options.width}
    />
  );
};

/** A small picture of a day's prices, for rows. */
export const StaticPerformanceChart = createPerformanceChart(StaticTimeseriesChart);
