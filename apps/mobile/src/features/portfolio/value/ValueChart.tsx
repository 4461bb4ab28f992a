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
  /** Told which moment is pointed at. */
  onPoint: (point: AdjustedPoint | undefined) => void;
};

/**
 * The line of what the portfolio was worth, which goes on with the market. Most prices move one of
 * many positions, and the end of the line by less than can be seen.
 */
export const ValueChart = ({ chart, onPoint, ...series }: Props) => {
  const { returnType, threshold, timeseries } = chart;
  const now = useTimeseriesLiveValue(chart);
  const [low, high] = getExtent([threshold, ...timeseries.map(({ value }) => value)]);
  const span = Math.max(high, now ?? high) - Math.min(low, now ?? low);
  // The chart has some room around its values, so a quarter of a pixel is even less there.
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
