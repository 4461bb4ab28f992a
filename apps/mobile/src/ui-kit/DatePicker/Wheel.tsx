import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles, px2dp, Typography } from '@korvane/ui-kit';
import { useTimer } from '@korvane/utils';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type HostInstance,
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
/** By these a device's screen reader turns it, which sees nothing of what is inside. */
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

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
  const wheel = useRef<HostInstance>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  const isTurned = useRef(false);
  /** What has come to its middle but isn't chosen yet. */
  const passed = useRef<number>(undefined);
  /** On its way to a choice it passes others. */
  const isByFinger = useRef(false);
  /** Counts how often a finger has left it somewhere. */
  const [rests, setRests] = useState(0);
  const [timerRef, cancelTimer] = useTimer();
  const choose = (next: number) => {
    if (next !== value && options[next] !== undefined) onChange(next);
  };

  // What may not be chosen turns back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: value * ROW_HEIGHT, animated: isTurned.current });
    isTurned.current = true;
    isByFinger.current = false;
  }, [value, rests]);

  const rest = useRef(() => {});
  useLayoutEffect(() => {
    rest.current = () => {
      cancelTimer();
      if (passed.current === undefined) return;
      choose(passed.current);
      passed.current = undefined;
      setRests(rests + 1);
    };
  });
  // Whoever goes on without waiting for it means what it shows.
  useEffect(() => {
    if (!IS_WEB) return;
    const goOn = ({ target }: PointerEvent) => {
      if ((wheel.current as unknown as HTMLElement).contains(target as Node)) {
        isByFinger.current = true;
      } else if (isByFinger.current) rest.current();
    };
    window.addEventListener('pointerdown', goOn, true);
    return () => window.removeEventListener('pointerdown', goOn, true);
  }, []);

  const turn = (count: number) => choose(Math.min(Math.max(value + count, 0), options.length - 1));
  const step = (event: KeyDownEvent) => {
    const count = STEPS[event.nativeEvent.key];
    if (!count) return;
    event.preventDefault();
    turn(count);
  };

  return (
    <View
      accessibilityActions={ACTIONS}
      accessible={!IS_WEB}
      aria-label={label}
      aria-valuemax={options.length - 1}
      aria-valuemin={0}
      aria-valuenow={value}
      aria-valuetext={options[value]}
      onAccessibilityAction={({ nativeEvent }) =>
        turn(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onKeyDown={step}
      ref={wheel}
      role={IS_WEB ? 'spinbutton' : 'slider'}
      style={styles.wheel}
      tabIndex={0}
    >
      <View style={styles.middle} />
      <ScrollView
        contentContainerStyle={styles.content}
        decelerationRate="fast"
        onScroll={({ nativeEvent }) => {
          passed.current = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
          cancelTimer();
          timerRef.current = setTimeout(() => rest.current(), REST);
        }}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        style={SNAPPING}
        // The wheel itself has the focus; browsers would stop here once more.
        tabIndex={-1}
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
