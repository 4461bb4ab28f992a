/*
 * Covers the chart with an overlay and draws the chart again in a window between the fingers, so
 * that only the selected part stands out. Window, copy and border lines follow the shared `range`
 * on the UI thread. The indexes change by render and determine the labels, and an effect
 * calculates the performance from the two points, which also colours the copy.
 */
import { createDynamicStyles, Typography, useTheme } from '@korvane/ui-kit';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';
import { throttledHaptic } from '../../../store/haptic';
import { BaseTimeseriesChart } from '../drawing/BaseTimeseriesChart';
import { getChartColor } from '../get-chart-color';
import type { ChartPoint } from '../model/point';
import { type SelectionPerformance, useTimeseriesChartContext } from '../TimeseriesChartContext';
import { formatTooltipDate } from './format-tooltip-date';

type Props = {
  /** Indexes of the points at both ends. */
  start: number;
  /**
   * Must not be before `start`, as the change is calculated from the first point to the second.
   */
  end: number;
  /** Positions of the fingers. */
  range: DerivedValue<{ start: number; end: number }>;
};

/** Highlights the range between two fingers and shows above it how much the value changed. */
export const SelectionTooltip = ({ start, end, range }: Props) => {
  const theme = useTheme();
  const styles = useStyles();
  const chart = useTimeseriesChartContext();
  // Undefined until the first effect has run. Until then the header shows no numbers, and the copy
  // has the chart's own colour.
  const [performance, setPerformance] = useState<SelectionPerformance>();
  const [from, to] = [chart.data[start], chart.data[end]];

  // An effect event sees the latest `chart` without making it a dependency, so a new context value
  // alone doesn't calculate again.
  const calculate = useEffectEvent(() => {
    // If a point is missing, the former result stays.
    if (from && to) setPerformance(chart.getSelectionPerformance(from, to));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other data have other points.
  useEffect(() => calculate(), [from, to]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when a finger reaches a point.
  useEffect(throttledHaptic, [start, end]);

  // The width is never negative, because `start` is the left finger. Fingers at 40 and 120 give a
  // window at 40 with a width of 80.
  const windowStyle = useAnimatedStyle(() => {
    const { start: left, end: right } = range.get();
    return { left, width: right - left };
  });
  // Moves the copy back by as much as the window is moved: with the window at 40, the copy is at
  // −40 inside it. It so lies exactly above the chart below, and the window seems to uncover it.
  const chartStyle = useAnimatedStyle(() => ({ left: -range.get().start }));
  const startStyle = useAnimatedStyle(() => ({ left: range.get().start }));
  const endStyle = useAnimatedStyle(() => ({ left: range.get().end }));

  const { SelectionChart, width, height, thresholdLine } = chart;
  // The absolute and the relative change have separate colours, since each has its own sign.
  const colors = performance && {
    absolute: getChartColor(performance.positive.absolute, theme),
    relative: getChartColor(performance.positive.relative, theme),
  };
  // The copy needs the full size of the chart and not that of the window, else its line wouldn't
  // match the one below.
  const drawing = { width, height, thresholdLine, animatable: false } as const;
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.overlay]}>
      <Animated.View style={[styles.window, windowStyle]}>
        <Animated.View style={[styles.chart, chartStyle]}>
          {SelectionChart ? (
            <SelectionChart {...drawing} />
          ) : (
            <BaseTimeseriesChart
              {...drawing}
              color={colors?.absolute ?? chart.color}
              livePointLine={chart.livePointLine}
              timeseriesLine={chart.timeseriesLine}
            />
          )}
        </Animated.View>
      </Animated.View>
      <View style={styles.header}>
        <Point point={from} />
        <Column>
          <Typography.Numeric size="medium" style={{ color: colors?.absolute }}>
            {performance?.absolute}
          </Typography.Numeric>
          <Typography.Numeric size="medium" style={{ color: colors?.relative }}>
            {performance?.relative}
          </Typography.Numeric>
        </Column>
        <Point point={to} />
      </View>
      <View style={styles.lines}>
        <Animated.View style={[styles.line, startStyle]} />
        <Animated.View style={[styles.line, endStyle]} />
      </View>
    </View>
  );
};

/**
 * Without a point the column stays, but empty, so that the performance remains in the middle.
 */
const Point = ({ point }: { point: ChartPoint | undefined }) => {
  const { getSelectionPointLabel, period } = useTimeseriesChartContext();
  if (!point) return <Column />;
  return (
    <Column>
      <Typography.Numeric size="medium">{getSelectionPointLabel(point)}</Typography.Numeric>
      <Typography color="secondary" size="medium">
        {formatTooltipDate(point.timestamp, period, point.live)}
      </Typography>
    </Column>
  );
};

/**
 * Columns share the header equally, whatever the length of their text.
 */
const Column = ({ children }: { children?: ReactNode }) => {
  const styles = useStyles();
  return <View style={styles.column}>{children}</View>;
};

/**
 * The window hides what lies outside the range and has an opaque place in front of the overlay.
 * The header comes later in the tree and is drawn above it; `lines` takes the height that the
 * header leaves, so the border lines start below the text.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  overlay: { backgroundColor: palette.selectionOverlay },
  window: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    overflow: 'hidden',
    backgroundColor: palette.backgroundBody,
  },
  chart: { position: 'absolute' },
  header: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  lines: { flex: 1 },
  line: {
    position: 'absolute',
    width: 1,
    height: '100%',
    backgroundColor: palette.timeseriesChartTooltipLineColor,
  },
}));
