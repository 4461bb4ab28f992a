import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayout } from '../../controls/use-layout';
import { ChartSkeleton } from './ChartSkeleton';
import { FailedTimeseries } from './FailedTimeseries';

export type Size = { width: number; height: number };

export type ContainerProps = {
  /** Must set the height. */
  style?: StyleProp<ViewStyle>;
  /** The prices could not be loaded. */
  failed?: boolean;
  /** Called by the button that is shown when loading has failed. */
  onRetry?: () => void;
  /** While false, a skeleton is shown. */
  loaded?: boolean;
};

type Props = ContainerProps & { children: (size: Size) => ReactNode };

/** Measures the space of a chart and draws the chart, a skeleton or an error there. */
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
