import { provideLinkedTexts } from '@korvane/translations';
import { makeLazyComponent } from '../../navigation/make-lazy-component';
import { ChartSkeleton } from './ChartSkeleton';
import { createPerformanceChart } from './create-performance-chart';

const Chart = makeLazyComponent(
  async () => {
    const { InteractableTimeseriesChart } = await import('./InteractableTimeseriesChart');
    return InteractableTimeseriesChart;
  },
  { provideTexts: provideLinkedTexts, Substitute: ChartSkeleton },
);

/** Loads the code of the chart while its data is being requested. */
export const prepareChart = () => void Chart.prefetch();

/** An interactive chart. Shows a skeleton until its code has loaded. */
export const InteractablePerformanceChart = createPerformanceChart(Chart);
