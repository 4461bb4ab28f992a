import type { ComponentType } from 'react';
import {
  type ContainerProps,
  type Size,
  TimeseriesChartContainer,
} from './TimeseriesChartContainer';

/** Wraps a chart that needs a size: measures the space, and shows loading and errors. */
export const createPerformanceChart = <Props extends object>(
  Chart: ComponentType<Props & Size>,
) => {
  const PerformanceChart = ({
    style,
    failed,
    onRetry,
    loaded,
    ...props
  }: Omit<Props, keyof Size> & ContainerProps) => (
    <TimeseriesChartContainer failed={failed} loaded={loaded} onRetry={onRetry} style={style}>
      {(size) => <Chart {...(props as unknown as Props)} {...size} />}
    </TimeseriesChartContainer>
  );
  return PerformanceChart;
};
