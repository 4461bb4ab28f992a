import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayout } from '../../ui-kit/use-layout';
import { ChartSkeleton } from './ChartSkeleton';
import { FailedTimeseries } from './FailedTimeseries';

export type Size = { width: number; height: number };

export type ContainerProps = {
  /** Gives it its height. */
  style?: StyleProp<ViewStyle>;
  /** The prices could not be loaded. */
  failed?: boolean;
  /** Offered then. */
  onRetry?: () => void;
  /** Until then a skeleton stands in the chart's place. */
  loaded?: boolean;
};

type Props = ContainerProps & { children: (size: Size) => ReactNode };

/** Keeps a chart's place, whatever there is to show, and tells it how large that is. */
export const TimeseriesChartContainer = ({
  style,
  failed = false,
  onRetry,
  loaded = true,
  children,
}: Props) => {
  const [{ width, height }, handleLayout] = useLayout({ ignore: ['x', 'y'] });
  const isReady = loaded && width > 0;
  return (
    <View onLayout={handleLayout} style={style}>
      {failed && <FailedTimeseries onRetry={onRetry} />}
      {!failed && !isReady && <ChartSkeleton />}
      {!failed && isReady && children({ width, height })}
    </View>
  );
};
