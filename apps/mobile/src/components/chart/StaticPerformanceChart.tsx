import { useTheme } from '@korvane/ui-kit';
import { TimeseriesPeriod } from '@korvane/utils';
import { createPerformanceChart } from './create-performance-chart';
import { BaseTimeseriesChart } from './drawing/BaseTimeseriesChart';
import { getChartColor } from './get-chart-color';
import { type TimeseriesChartOptions, useTimeseriesChart } from './model/use-timeseries-chart';
import type { Size } from './TimeseriesChartContainer';

type Props = TimeseriesChartOptions & {
  /** Uses the colour of a gain, otherwise that of a loss. */
  positive?: boolean;
  /** Whether the line is animated when the prices change. */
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

/** A small chart of one day's prices, for rows of a list. */
export const StaticPerformanceChart = createPerformanceChart(StaticTimeseriesChart);
