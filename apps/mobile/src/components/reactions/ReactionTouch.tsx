import { useTheme } from '@korvane/ui-kit';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import {
  type HostInstance,
  type KeyDownEvent,
  StyleSheet,
  View,
  type PointerEvent as ViewEvent,
} from 'react-native';
import { createHold } from './hold';
import type { ReactionTouchProps } from './touch-props';

/** A browser clicks after each tap, too, which isn't meant anew. */
const CLICK_DELAY = 500;

/** Hears what fingers and the mouse do on the button. Keys and screen readers open the bar to choose from it. */
export const ReactionTouch = ({
  label,
  isOpen,
  onTouch,
  onTap,
  onRest,
  onSlide,
  onEnd,
  onChoose,
  children,
}: ReactionTouchProps) => {
  const { palette } = useTheme();
  const [hold] = useState(createHold);
  const ref = useRef<HostInstance>(null);
  const leftAt = useRef(Number.NEGATIVE_INFINITY);

  useEffect(() => {
    const button = ref.current as unknown as HTMLElement;
    // The page would scroll, or offer its own menu, below a finger that rests.
    const keep = (event: Event) => {
      if (hold.isResting() && event.cancelable) event.preventDefault();
    };
    button.addEventListener('touchmove', keep, { passive: false });
    button.addEventListener('contextmenu', keep);
    return () => {
      hold.end();
      button.removeEventListener('touchmove', keep);
      button.removeEventListener('contextmenu', keep);
    };
  }, [hold]);

  const begin = (event: ViewEvent) => {
    const { button, clientX: x, clientY: y, isPrimary, pointerId } = read(event);
    if (button !== 0 || !isPrimary) return;
    // The mouse leaves the button for the bar.
    (ref.current as unknown as HTMLElement).setPointerCapture?.(pointerId);
    onTouch();
    hold.begin({ x, y }, () => onRest(y));
  };

  const move = (event: ViewEvent) => {
    const { clientX: x, clientY: y } = read(event);
    if (hold.move({ x, y })) onSlide(x);
  };

  const end = (event: ViewEvent) => {
    leftAt.current = read(event).timeStamp;
    if (hold.end()) onTap();
    onEnd();
  };

  const cancel = () => {
    hold.end();
    onEnd();
  };

  const choose = () => {
    const { top, height } = (ref.current as unknown as HTMLElement).getBoundingClientRect();
    onChoose(top + height / 2);
  };

  const press = (event: KeyDownEvent) => {
    if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
    event.preventDefault();
    choose();
  };

  const click: ComponentProps<typeof View>['onClick'] = (event) => {
    event.stopPropagation();
    if (event.timeStamp - leftAt.current > CLICK_DELAY) choose();
  };

  return (
    <View
      aria-expanded={isOpen}
      aria-label={label}
      {...HAS_BAR}
      onClick={click}
      onKeyDown={press}
      onPointerCancel={cancel}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={end}
      // What lies around it isn't pressed.
      onStartShouldSetResponder={() => true}
      ref={ref}
      role="button"
      style={[styles.button, { outlineColor: palette.focusOutline }]}
      tabIndex={0}
    >
      {children}
    </View>
  );
};

const HAS_BAR: object = { 'aria-haspopup': 'dialog' };

const read = ({ nativeEvent }: ViewEvent) => nativeEvent as unknown as PointerEvent;

const styles = StyleSheet.create({
  // Safari knows `userSelect` by its older name, which only a style sheet adds.
  button: { cursor: 'pointer', outlineOffset: 2, userSelect: 'none' },
});
