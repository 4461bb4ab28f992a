import {
  type AdjustedPoint,
  type DashboardChart,
  useDashboardReturn,
  useTimeseriesLiveValue,
} from '@korvane/portfolio';
import { ReturnState, type TimeseriesPeriod } from '@korvane/utils';
import { InteractablePerformanceChart } from '../../../components/chart/InteractablePerformanceChart';
import { getExtent } from '../../../components/chart/model/extent';
import { CHART } from './PerformanceChartSkeleton';
import { useCalmValue } from './use-calm-value';
import { useSelectionTexts } from './use-selection-texts';

type Props = {
  chart: DashboardChart;
  period: TimeseriesPeriod;
  hasCryptoData: boolean;
  hasIntradayData: boolean;
  /** Called with the selected point of the chart. */
  onPoint: (point: AdjustedPoint | undefined) => void;
};

/**
 * The line of the portfolio's value, which follows live prices. Most prices change only one of many
 * positions, and the end of the line by less than is visible.
 */
export const ValueChart = ({ chart, onPoint, ...series }: Props) => {
  const { returnType, threshold, timeseries } = chart;
  const now = useTimeseriesLiveValue(chart);
  const [low, high] = getExtent([threshold, ...timeseries.map(({ value }) => value)]);
  const span = Math.max(high, now ?? high) - Math.min(low, now ?? low);
  // A quarter of a pixel, or less, since the chart has some space around its values.
  const currentPrice = useCalmValue(now, span / CHART.height / 4);
  const isGain = useDashboardReturn(chart).state === ReturnState.POSITIVE;
  const texts = useSelectionTexts(chart);
  return (
    <InteractablePerformanceChart
      {...series}
      {...texts}
      currentPrice={currentPrice}
      onPointHover={(point) => onPoint((point as AdjustedPoint | null) ?? undefined)}
      positive={isGain}
      returnType={returnType}
      style={CHART}
      threshold={threshold}
      timeseries={timeseries}
    />
  );
};
