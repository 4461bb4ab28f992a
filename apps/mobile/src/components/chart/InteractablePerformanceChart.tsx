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

/** What draws comes while its data do, for whoever asks for those. */
export const prepareChart = () => void Chart.prefetch();

/** A chart that can be explored. Its place is there at once. */
export const InteractablePerformanceChart = createPerformanceChart(Chart);
