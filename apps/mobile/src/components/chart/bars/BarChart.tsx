import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { Bars } from './Bars';
import type { Bar, Line } from './bar';
import { SidewaysScroll } from './SidewaysScroll';

/** So many labels fit beside each other. */
const MOST_LABELS = 6;

type Props = {
  /** What a screen reader calls the chart. */
  label: string;
  bars: readonly Bar[];
  lines?: readonly Line[];
  /** How many bars are seen at once. Earlier ones are a swipe away. */
  visibleCount: number;
  /** How much of its place a bar fills, as a fraction. */
  barWidth: number;
  /** The bars grow anew when it becomes another. */
  period?: string;
  /** The index of the bar that is set off; its colours are up to whoever makes the bars. */
  selected?: number;
  /** Also told of the place of a bar that has no segments. */
  onSelect?: (index: number) => void;
  testID?: string;
};

/** Fills the space that it is given. */
export const BarChart = ({
  label,
  bars,
  lines = NO_LINES,
  visibleCount,
  barWidth,
  period,
  selected,
  onSelect,
  testID,
}: Props) => {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const showLatest = () => scroller.current?.scrollToEnd({ animated: false });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other bars begin at their end, too
  useLayoutEffect(showLatest, [period, bars.length]);

  const shownCount = Math.min(visibleCount, bars.length);
  const labelStep = Math.ceil(shownCount / MOST_LABELS);
  return (
    <SidewaysScroll
      contentContainerStyle={{ width: `${(bars.length / (shownCount || 1)) * 100}%` }}
      isLocked={bars.length <= visibleCount}
      onContentSizeChange={showLatest}
      ref={scroller}
    >
      <View aria-label={label} role="group" style={styles.chart} testID={testID}>
        <Bars
          key={period}
          bars={bars}
          // Few bars lie further apart, and are no wider.
          barWidth={(barWidth * shownCount) / visibleCount}
          lines={lines}
          style={styles.bars}
        />
        {bars.map((bar, index) => (
          <Slot
            // biome-ignore lint/suspicious/noArrayIndexKey: short names of months may be the same.
            key={index}
            {...bar}
            hasLabel={index % labelStep === 0}
            isSelected={index === selected}
            onPress={onSelect && (() => onSelect(index))}
          />
        ))}
      </View>
    </SidewaysScroll>
  );
};

type SlotProps = Bar & { hasLabel: boolean; isSelected: boolean; onPress?: () => void };

/** The place of a bar from top to bottom, which is easier to hit than the bar. Some are empty. */
const Slot = ({ label, description, segments, hasLabel, isSelected, onPress }: SlotProps) => {
  const text = (
    <Typography
      align="center"
      color="secondary"
      numberOfLines={1}
      size="medium"
      style={styles.label}
    >
      {hasLabel && label}
    </Typography>
  );
  if (!onPress || segments.length === 0) {
    return (
      <View
        accessible
        aria-label={description}
        // A finger may press it, but it is no button.
        onResponderRelease={onPress}
        onStartShouldSetResponder={() => Boolean(onPress)}
        role="img"
        style={styles.slot}
      >
        {text}
      </View>
    );
  }
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      aria-label={description}
      onPress={onPress}
      style={styles.slot}
    >
      {text}
    </Touchable>
  );
};

const NO_LINES: readonly Line[] = [];

const LABEL_HEIGHT = 28;

const styles = RStyleSheet.create({
  // The outermost labels make it no wider, or it would scroll.
  chart: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  bars: { position: 'absolute', top: 8, right: 0, bottom: LABEL_HEIGHT, left: 0 },
  slot: { flex: 1, justifyContent: 'flex-end', outlineOffset: -2 },
  // Its neighbours may have none, and leave it their room.
  label: { height: LABEL_HEIGHT, maxWidth: '200%', marginHorizontal: -8, paddingTop: 4 },
});
