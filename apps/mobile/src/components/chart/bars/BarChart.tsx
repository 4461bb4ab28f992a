import { px2dp, RStyleSheet, Touchable, Typography, useTextScale } from '@korvane/ui-kit';
import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { Bars } from './Bars';
import type { Bar, Line } from './bar';
import { SidewaysScroll } from './SidewaysScroll';

/** More labels would overlap, with enlarged texts even fewer. */
const MAX_LABELS = 6;

type Props = {
  /** What a screen reader calls the chart. */
  label: string;
  bars: readonly Bar[];
  lines?: readonly Line[];
  /** How many bars are visible at once. The user scrolls to earlier ones. */
  visibleCount: number;
  /** Width of a bar as a fraction of its column. */
  barWidth: number;
  /** When it changes, the bars are animated again. */
  period?: string;
  /** Index of the selected bar, for screen readers. The caller chooses the colours of the bars. */
  selected?: number;
  /** Also called for bars without segments. */
  onSelect?: (index: number) => void;
  testID?: string;
};

/** Fills its parent. Scrolls sideways if not all bars are visible. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the bars change
  useLayoutEffect(showLatest, [period, bars.length]);

  const shownCount = Math.min(visibleCount, bars.length);
  const textScale = useTextScale();
  const labelStep = Math.ceil((shownCount * textScale) / MAX_LABELS);
  const labelHeight = LABEL_HEIGHT * textScale;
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
          // With fewer bars the columns are wider, but the bars aren't.
          barWidth={(barWidth * shownCount) / visibleCount}
          lines={lines}
          style={[styles.bars, { bottom: labelHeight }]}
        />
        {bars.map((bar, index) => (
          <Slot
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat.
            key={index}
            {...bar}
            hasLabel={index % labelStep === 0}
            isSelected={index === selected}
            labelHeight={labelHeight}
            onPress={onSelect && (() => onSelect(index))}
          />
        ))}
      </View>
    </SidewaysScroll>
  );
};

type SlotProps = Bar & {
  hasLabel: boolean;
  isSelected: boolean;
  labelHeight: number;
  onPress?: () => void;
};

/** The column of a bar over the full height, which is easier to press than the bar itself. */
const Slot = ({
  label,
  description,
  segments,
  hasLabel,
  isSelected,
  labelHeight,
  onPress,
}: SlotProps) => {
  const text = (
    <Typography
      align="center"
      color="secondary"
      numberOfLines={1}
      size="medium"
      style={[styles.label, { height: labelHeight }]}
    >
      {hasLabel && label}
    </Typography>
  );
  if (!onPress || segments.length === 0) {
    return (
      <View
        accessible
        aria-label={description}
        // It can be pressed, but screen readers don't announce it as a button.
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

const LABEL_HEIGHT = px2dp(28);

const styles = RStyleSheet.create({
  // Cuts off the outermost labels, which would otherwise make the chart scroll.
  chart: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  bars: { position: 'absolute', top: 8, right: 0, left: 0 },
  slot: { flex: 1, justifyContent: 'flex-end', outlineOffset: -2 },
  // Wider than its column, because the columns beside it may have no label.
  label: { maxWidth: '200%', marginHorizontal: -8, paddingTop: 4 },
});
