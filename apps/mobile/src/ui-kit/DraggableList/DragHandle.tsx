import { IS_WEB } from '@korvane/platform';
import { createDynamicStyles } from '@korvane/ui-kit';
import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import {
  type HostInstance,
  type KeyDownEvent,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { RowContext } from './row-context';

type Props = {
  /** What the row gives for it. */
  drag: () => void;
  /** What a screen reader calls the row. */
  label: string;
  children: ReactNode;
  /** Its padding can be touched, too. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A finger that rests on it takes the row; a mouse takes it at once. */
const HOLD = 200;
const STEPS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};
/** By these a device's screen reader moves the row. */
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** Moves a row of a `DraggableList`, for fingers, mice, arrow keys and screen readers. */
export const DragHandle = ({ drag, label, children, style, testID }: Props) => {
  const styles = useStyles();
  const { index, count, step, takeArrival } = useContext(RowContext);
  const ref = useRef<HostInstance>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row that keys have moved stays in sight
  useLayoutEffect(() => {
    if (!takeArrival() || !IS_WEB) return;
    const handle = ref.current as unknown as HTMLElement | null;
    handle?.scrollIntoView?.({ block: 'nearest' });
    // One that went far was drawn anew, and the next key is meant for it, too.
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
      accessibilityActions={ACTIONS}
      accessible={!IS_WEB}
      aria-label={label}
      aria-orientation="vertical"
      aria-valuemax={count}
      aria-valuemin={1}
      aria-valuenow={index + 1}
      aria-valuetext={`${index + 1} / ${count}`}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? -1 : 1)
      }
      onKeyDown={move}
      ref={ref}
      role="slider"
      style={[styles.handle, GRIP]}
      tabIndex={0}
    >
      <Pressable
        aria-hidden
        delayLongPress={HOLD}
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

const GRIP: object = { cursor: 'grab' };

const useStyles = createDynamicStyles(({ palette }) => ({
  handle: {
    borderRadius: 6,
    outlineColor: palette.focusOutline,
    // The list cuts off what is drawn beyond its edge.
    outlineOffset: -2,
    // Safari heeds this in a style sheet only.
    userSelect: 'none',
  },
}));
