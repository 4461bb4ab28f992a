import { useTheme } from '@korvane/ui-kit';
import type { TimeseriesPeriod } from '@korvane/utils';
import { throttledHaptic } from '../../store/haptic';
import { BaseTimeseriesChart } from './drawing/BaseTimeseriesChart';
import { getChartColor } from './get-chart-color';
import { ChartTouchArea } from './interactions/ChartTouchArea';
import { useInteractions } from './interactions/use-interactions';
import type { ChartPoint } from './model/point';
import { type TimeseriesChartOptions, useTimeseriesChart } from './model/use-timeseries-chart';
import type { Size } from './TimeseriesChartContainer';
import {
  defaultContext,
  type TimeseriesChart,
  TimeseriesChartContext,
} from './TimeseriesChartContext';
import { useChartSummary } from './use-chart-summary';

export type InteractableChartProps = TimeseriesChartOptions &
  Partial<Pick<TimeseriesChart, 'getSelectionPerformance' | 'getSelectionPointLabel'>> & {
    period: TimeseriesPeriod;
    /** Uses the colour of a gain, otherwise that of a loss. */
    positive?: boolean;
    /** Whether the line is animated when the period changes. */
    animatable?: boolean;
    /** What the line shows at a point, for screen readers. By default, it is the point's label. */
    getHeightLabel?(point: ChartPoint): string;
    /** Gets the point under the marker, or null for the live price and when the marker is gone. */
    onPointHover?(point: ChartPoint | null): void;
  };

/** Line chart of prices or values. Touch, mouse and keyboard show single points and ranges. */
export const InteractableTimeseriesChart = ({
  positive = false,
  animatable,
  onPointHover,
  getSelectionPerformance = defaultContext.getSelectionPerformance,
  getSelectionPointLabel = defaultContext.getSelectionPointLabel,
  getHeightLabel = getSelectionPointLabel,
  ...options
}: InteractableChartProps & Size) => {
  const { width, height, period, hasCryptoData = false } = options;
  const color = getChartColor(positive, useTheme());
  const { chartData, scaleX, timeseriesLine, thresholdLine, livePointLine } =
    useTimeseriesChart(options);
  const summary = useChartSummary(options.timeseries, getHeightLabel);

  const handleHover = (point: ChartPoint | null) => {
    if (point) throttledHaptic();
    onPointHover?.(point?.live ? null : point);
  };
  const { gesture, tooltip } = useInteractions(chartData, scaleX, handleHover, width);

  const drawing = { width, height, color, timeseriesLine, thresholdLine, livePointLine };
  return (
    <TimeseriesChartContext
      value={{
        ...drawing,
        period,
        data: chartData,
        hasCryptoData,
        getSelectionPerformance,
        getSelectionPointLabel,
      }}
    >
      <BaseTimeseriesChart {...drawing} animatable={animatable} />
      <ChartTouchArea gesture={gesture} label={summary}>
        {tooltip}
      </ChartTouchArea>
    </TimeseriesChartContext>
  );
};
