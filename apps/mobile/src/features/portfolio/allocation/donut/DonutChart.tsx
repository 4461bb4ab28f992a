import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, useWindowDimensions, View } from 'react-native';
import { TEST_IDS } from '../../../../test-ids';
import { DonutChartCore, type DonutChartCoreProps } from './DonutChartCore';
import { findSlice } from './geometry';
import { isDefaultIndex } from './slices';

/** What the window leaves beside the chart, and how wide the chart gets at most. */
const SPACE = px2dp(94);
const MOST = px2dp(340);

type Props = Omit<DonutChartCoreProps, 'height' | 'width'> & {
  onSlicePress?: (index: number) => void;
  /** Anywhere but on a slice. */
  onBackgroundClick?: () => void;
  /** Lies over the chart. */
  renderChildren?: (height: number, width: number) => ReactNode;
};

/** A donut that answers to a finger as soon as it is there. */
export const DonutChart = ({
  half = false,
  data,
  onSlicePress,
  onBackgroundClick,
  renderChildren,
  ...props
}: Props) => {
  const width = Math.min(useWindowDimensions().width - SPACE, MOST);
  const height = half ? width / 2 : width;

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const ratios = data.map(({ y }) => y);
    const touch = { x: nativeEvent.locationX, y: nativeEvent.locationY };
    const slice = findSlice(ratios, width, half, touch);
    if (isDefaultIndex(slice)) onBackgroundClick?.();
    else onSlicePress?.(slice);
  };

  return (
    <View
      onResponderGrant={press}
      onStartShouldSetResponder={() => true}
      style={[styles.chart, { width, height }]}
      testID={TEST_IDS.PORTFOLIO_SCREEN.ANALYTICS.CHART}
    >
      {/* Places are measured from what is touched, so that has to be the chart itself. */}
      <View style={[styles.content, half && styles.half]}>
        <DonutChartCore {...props} data={data} half={half} height={height} width={width} />
        {renderChildren?.(height, width)}
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  chart: { alignSelf: 'center' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  half: { justifyContent: 'flex-end' },
});
