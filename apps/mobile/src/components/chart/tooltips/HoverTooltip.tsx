/*
 * Draws a vertical line, a date label and a dot that all follow the same shared `x` on the UI
 * thread. The index only selects the point for the text, so a render is needed when the point
 * changes but not for each movement. Touches pass through to the chart below.
 */
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Divider } from '../../../controls/Divider';
import { useLayout } from '../../../controls/use-layout';
import { useTimeseriesChartContext } from '../TimeseriesChartContext';
import { ABOVE, Dot } from './Dot';
import { formatTooltipDate, getExchangeName } from './format-tooltip-date';

type Props = { x: DerivedValue<number>; index: number };

/** The marker under a finger, with the date of its point. */
export const HoverTooltip = ({ x, index }: Props) => {
  const { palette } = useTheme();
  const { data, hasCryptoData, period, width } = useTimeseriesChartContext();
  // The label is transparent while its width is 0, as it can't be centred before it is measured.
  // In a chart of 320, a label of 100 starts at 0 for a finger at 20, and at 220 for one at 300.
  const [{ width: labelWidth }, handleLayout] = useLayout({ ignore: ['x', 'y'] });

  const lineStyle = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  // Keeps the label inside the chart; a label that is wider is aligned to the right.
  const labelStyle = useAnimatedStyle(() => ({
    opacity: labelWidth ? 1 : 0,
    transform: [
      { translateX: Math.min(Math.max(x.get() - labelWidth / 2, 0), width - labelWidth) },
    ],
  }));

  const point = data[index];
  const exchange = getExchangeName(period, hasCryptoData);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Animated.View onLayout={handleLayout} style={[styles.label, ABOVE, labelStyle]}>
        <Typography color="secondary" numberOfLines={1} size="medium">
          {point && formatTooltipDate(point.timestamp, period, point.live)}
          {exchange && ` (${exchange})`}
        </Typography>
      </Animated.View>
      <Animated.View style={[styles.line, ABOVE, lineStyle]}>
        <Divider color={palette.timeseriesChartTooltipLineColor} style={styles.line} vertical />
      </Animated.View>
      <Dot x={x} />
    </View>
  );
};

/**
 * `flex-start` keeps the label as narrow as its text, so the measured width is that of the text.
 */
const styles = RStyleSheet.create({
  label: { alignSelf: 'flex-start' },
  line: { flex: 1 },
});
