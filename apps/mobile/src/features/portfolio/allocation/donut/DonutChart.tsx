import { px2dp, RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, useWindowDimensions, View } from 'react-native';
import { TEST_IDS } from '../../../../test-ids';
import { DonutChartCore, type DonutChartCoreProps } from './DonutChartCore';
import { findSlice } from './geometry';
import { isDefaultIndex } from './slices';

/** The space beside the chart, and its maximum width. */
const SPACE = px2dp(94);
const MOST = px2dp(340);

type Props = Omit<DonutChartCoreProps, 'height' | 'width'> & {
  onSlicePress?: (index: number) => void;
  /** Called for a press outside of the slices. */
  onBackgroundClick?: () => void;
  /** Rendered on top of the chart. */
  renderChildren?: (height: number, width: number) => ReactNode;
};

/** A donut chart whose slices can be pressed. */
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
      {/* Without pointer events on its content, a press is located relative to the chart itself. */}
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
