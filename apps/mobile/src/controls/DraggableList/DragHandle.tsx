import { IS_WEB } from '@korvane/platform';
import { browserStyle, createDynamicStyles, Pressable, toElement } from '@korvane/ui-kit';
import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import {
  type HostInstance,
  type KeyDownEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { makeAdjustable } from '../adjustable';
import { RowContext } from './row-context';

type Props = {
  /** The `drag` that `renderItem` gets. */
  drag: () => void;
  /** The name of the row for screen readers. */
  label: string;
  children: ReactNode;
  /** Padding makes the touch area larger. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A finger takes the row after resting on the handle for this long; a mouse takes it at once. */
const LONG_PRESS_MS = 200;
const STEPS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Moves a row of a `DraggableList` by finger, mouse, arrow keys or screen reader. */
export const DragHandle = ({ drag, label, children, style, testID }: Props) => {
  const styles = useStyles();
  const { index, count, step, takeArrival } = useContext(RowContext);
  const ref = useRef<HostInstance>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row that keys have moved stays in sight
  useLayoutEffect(() => {
    if (!takeArrival() || !IS_WEB) return;
    const handle = toElement(ref.current);
    handle?.scrollIntoView?.({ block: 'nearest' });
    // A row that has moved far was mounted anew and has lost the focus, which the next key press
    // needs.
    handle?.focus({ preventScroll: true });
  }, [index]);

  const move = (event: KeyDownEvent) => {
    const places = STEPS[event.nativeEvent.key];
    if (!places) return;
    event.preventDefault();
    step(places);
  };

  return (
    <View
      {...(IS_WEB ? { role: 'slider' } : makeAdjustable((direction) => step(-direction)))}
      aria-label={label}
      aria-orientation="vertical"
      aria-valuemax={count}
      aria-valuemin={1}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      onKeyDown={move}
      ref={ref}
      style={[styles.handle, GRIP]}
      tabIndex={0}
    >
      <Pressable
        aria-hidden
        delayLongPress={LONG_PRESS_MS}
        onLongPress={drag}
        onPointerDown={({ nativeEvent: { button, pointerType } }) => {
          if (pointerType === 'mouse' && button === 0) drag();
        }}
        style={style}
        tabIndex={-1}
        testID={testID}
      >
        {children}
      </Pressable>
    </View>
  );
};

const GRIP = browserStyle({ cursor: 'grab' });

const useStyles = createDynamicStyles(({ palette }) => ({
  handle: {
    borderRadius: 6,
    outlineColor: palette.focusOutline,
    // Drawn inside, because the list clips everything outside of its edge.
    outlineOffset: -2,
    // Safari ignores this as an inline style.
    userSelect: 'none',
  },
}));
