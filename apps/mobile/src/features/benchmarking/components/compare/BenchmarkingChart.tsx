import type { BenchmarkQuotes } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { TimeseriesPeriod } from '@korvane/utils';
import { type ComponentProps, createContext, useContext, useMemo } from 'react';
import { createPerformanceChart } from '../../../../components/chart/create-performance-chart';
import {
  type ChartLine,
  MultilineTimeseriesChart,
} from '../../../../components/chart/drawing/MultilineTimeseriesChart';
import { ChartTouchArea } from '../../../../components/chart/interactions/ChartTouchArea';
import { useInteractions } from '../../../../components/chart/interactions/use-interactions';
import type { ChartPoint } from '../../../../components/chart/model/point';
import type { Size } from '../../../../components/chart/TimeseriesChartContainer';
import {
  defaultContext,
  type TimeseriesChart,
  TimeseriesChartContext,
} from '../../../../components/chart/TimeseriesChartContext';
import { throttledHaptic } from '../../../../store/haptic';
import { getBenchmarkingChart } from './get-benchmarking-chart';

type SelectionChartProps = ComponentProps<NonNullable<TimeseriesChart['SelectionChart']>>;

type Props = Pick<TimeseriesChart, 'getSelectionPerformance'> & {
  quotes: BenchmarkQuotes;
  onPointHover: (point: ChartPoint | null) => void;
};

const LinesContext = createContext<readonly ChartLine[]>([]);

/** Keeps the colors of all lines in the selection between two fingers. */
const SelectedLines = (drawing: SelectionChartProps) => (
  <MultilineTimeseriesChart {...drawing} lines={useContext(LinesContext)} />
);

const Chart = ({ quotes, onPointHover, getSelectionPerformance, height, width }: Props & Size) => {
  const { t } = useTranslation();
  // Memoized, because there can be thousands of points.
  const { data, lines, scaleX, threshold } = useMemo(
    () => getBenchmarkingChart(quotes, width, height),
    [quotes, width, height],
  );
  const handleHover = (point: ChartPoint | null) => {
    if (point) throttledHaptic();
    onPointHover(point);
  };
  const { gesture, tooltip } = useInteractions(data, scaleX, handleHover, width);
  return (
    <TimeseriesChartContext
      value={{
        period: TimeseriesPeriod.ALLTIME,
        data,
        width,
        height,
        thresholdLine: threshold,
        hasCryptoData: false,
        getSelectionPointLabel: defaultContext.getSelectionPointLabel,
        getSelectionPerformance,
        SelectionChart: SelectedLines,
      }}
    >
      <MultilineTimeseriesChart
        height={height}
        lines={lines}
        thresholdLine={threshold}
        width={width}
      />
      <LinesContext value={lines}>
        <ChartTouchArea gesture={gesture} label={t('benchmarking:benchmarking')}>
          {tooltip}
        </ChartTouchArea>
      </LinesContext>
    </TimeseriesChartContext>
  );
};

/** A chart with one line for each item. Points can be selected by touch, mouse or keyboard. */
export const BenchmarkingChart = createPerformanceChart(Chart);
