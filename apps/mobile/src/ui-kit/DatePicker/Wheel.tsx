import { createDynamicStyles, px2dp, Typography } from '@korvane/ui-kit';
import { useTimer } from '@korvane/utils';
import { useLayoutEffect, useRef, useState } from 'react';
import {
  type KeyDownEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  View,
  type ViewStyle,
} from 'react-native';

const ROW = 40;
const ROW_HEIGHT = px2dp(ROW);
/** A wheel that is still for this long has stopped. */
const REST = 120;
const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

type Props = {
  /** What a screen reader calls it. */
  label: string;
  options: string[];
  /** The position of the choice. */
  value: number;
  onChange: (value: number) => void;
};

/** Texts one above the other, turned by a finger, a mouse or the arrow keys; the middle one counts. */
export const Wheel = ({ label, options, value, onChange }: Props) => {
  const styles = useStyles();
  const scroller = useRef<ScrollViewInstance>(null);
  const isTurned = useRef(false);
  /** Counts how often a finger has left it somewhere. */
  const [rests, setRests] = useState(0);
  const [timer, cancelTimer] = useTimer();
  const choose = (next: number) => {
    if (next !== value && options[next] !== undefined) onChange(next);
  };

  // What may not be chosen turns back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: value * ROW_HEIGHT, animated: isTurned.current });
    isTurned.current = true;
  }, [value, rests]);

  const step = (event: KeyDownEvent) => {
    const count = STEPS[event.nativeEvent.key];
    if (!count) return;
    event.preventDefault();
    choose(Math.min(Math.max(value + count, 0), options.length - 1));
  };

  return (
    <View
      aria-label={label}
      aria-valuemax={options.length - 1}
      aria-valuemin={0}
      aria-valuenow={value}
      aria-valuetext={options[value]}
      onKeyDown={step}
      role="spinbutton"
      style={styles.wheel}
      tabIndex={0}
    >
      <View style={styles.middle} />
      <ScrollView
        contentContainerStyle={styles.content}
        decelerationRate="fast"
        onScroll={({ nativeEvent }) => {
          const next = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
          cancelTimer();
          timer.current = setTimeout(() => {
            choose(next);
            setRests(rests + 1);
          }, REST);
        }}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        style={SNAPPING}
      >
        {options.map((option, index) => (
          <Pressable
            aria-hidden
            key={option}
            onPress={() => choose(index)}
            style={[styles.row, STOP]}
            tabIndex={-1}
          >
            <Typography.Headline size="medium" style={index !== value && styles.pale}>
              {option}
            </Typography.Headline>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

/* A browser's way to stop at whole rows. */
const SNAPPING = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle;
const STOP = { scrollSnapAlign: 'center' } as ViewStyle;

const useStyles = createDynamicStyles(({ palette }) => ({
  wheel: { flex: 1, height: 5 * ROW, borderRadius: 6, outlineColor: palette.focusOutline },
  middle: {
    position: 'absolute',
    top: 2 * ROW,
    width: '100%',
    height: ROW,
    borderRadius: 6,
    backgroundColor: palette.inputBg,
  },
  content: { paddingVertical: 2 * ROW },
  row: { alignItems: 'center', justifyContent: 'center', height: ROW },
  pale: { color: palette.textSecondary },
}));
