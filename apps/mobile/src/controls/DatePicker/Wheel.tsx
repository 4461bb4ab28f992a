import { IS_WEB } from '@korvane/platform';
import {
  browserStyle,
  createDynamicStyles,
  Pressable,
  px2dp,
  Typography,
  toElement,
} from '@korvane/ui-kit';
import { useTimer } from '@korvane/utils';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type KeyDownEvent,
  ScrollView,
  type ScrollViewInstance,
  View,
} from 'react-native';
import { makeAdjustable } from '../adjustable';

const ROW = 40;
const ROW_HEIGHT = px2dp(ROW);
/** A wheel that hasn't moved for this long has stopped. */
const STOP_DELAY_MS = 120;
const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

type Props = {
  /** The name for screen readers. */
  label: string;
  options: string[];
  /** The index of the chosen option. */
  value: number;
  onChange: (value: number) => void;
};

/**
 * A column of texts, turned by a finger, a mouse or the arrow keys. The one in the middle is
 * chosen.
 */
export const Wheel = ({ label, options, value, onChange }: Props) => {
  const styles = useStyles();
  const wheel = useRef<HostInstance>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  const isTurned = useRef(false);
  /** The option in the middle of a turning wheel, which isn't chosen yet. */
  const passed = useRef<number>(undefined);
  /** False while the wheel scrolls to the chosen option by itself, past other options. */
  const isByFinger = useRef(false);
  /** Counts how often the user has stopped turning the wheel. */
  const [rests, setRests] = useState(0);
  const [timerRef, cancelTimer] = useTimer();
  const choose = (next: number) => {
    if (next !== value && options[next] !== undefined) onChange(next);
  };

  // Scrolls to the chosen option; also back to it, if the user has turned to one that isn't
  // allowed.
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
  // A press outside of the wheel, such as on "Done", chooses what a turning wheel shows.
  useEffect(() => {
    if (!IS_WEB) return;
    const handlePointerDown = ({ target }: PointerEvent) => {
      if (toElement(wheel.current)?.contains(target as Node)) {
        isByFinger.current = true;
      } else if (isByFinger.current) rest.current();
    };
    window.addEventListener('pointerdown', handlePointerDown, true);
    return () => window.removeEventListener('pointerdown', handlePointerDown, true);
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
      {...(IS_WEB ? { role: 'spinbutton' } : makeAdjustable(turn))}
      aria-label={label}
      aria-valuemax={options.length - 1}
      aria-valuemin={0}
      aria-valuenow={value}
      aria-valuetext={options[value]}
      onKeyDown={step}
      ref={wheel}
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
          timerRef.current = setTimeout(() => rest.current(), STOP_DELAY_MS);
        }}
        ref={scroller}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        style={SNAPPING}
        // The wheel itself takes the focus; without this, the Tab key would also stop at the list.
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

/* Makes browsers stop at whole rows. */
const SNAPPING = browserStyle({
  scrollSnapType: 'y mandatory',
  overscrollBehavior: 'contain',
});
const STOP = browserStyle({ scrollSnapAlign: 'center' });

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
