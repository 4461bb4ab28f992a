/*
 * Handles the button in browsers with pointer events. A pointer going down starts a hold, moves
 * become slides, and its release is a tap or the end of a slide. Clicks without a recent pointer
 * release, as well as Enter and Space, open the bar as a menu instead. The pointer handlers and
 * the DOM listeners share one hold.
 */
import { toElement, useTheme } from '@korvane/ui-kit';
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

/** Browsers send a click after each tap, which must not count again. */
const CLICK_AFTER_TAP_MS = 500;

/** Handles touches and the mouse. Keyboards and screen readers open the bar as a menu. */
export const ReactionTouch = ({
  label,
  isChosen,
  isOpen,
  onTouch,
  onStart,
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
  // Minus infinity makes the first click count if no pointer was released before it, since the
  // difference is then infinite.
  const leftAt = useRef(Number.NEGATIVE_INFINITY);

  useEffect(() => {
    const button = toElement(ref.current);
    if (!button) return;
    // Prevents scrolling and the browser's context menu during a long press.
    const keep = (event: Event) => {
      // Browsers do not let a touchmove be cancelled once scrolling has begun.
      if (hold.isResting() && event.cancelable) event.preventDefault();
    };
    // With a passive listener, preventDefault would have no effect.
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
    // Leaves out the other mouse buttons and any second finger.
    if (button !== 0 || !isPrimary) return;
    // Keeps the events when the mouse leaves the button and moves to the bar.
    toElement(ref.current)?.setPointerCapture?.(pointerId);
    onTouch();
    hold.begin({ x, y }, () => onRest(y));
  };

  const move = (event: ViewEvent) => {
    const { clientX: x, clientY: y } = read(event);
    const slide = hold.move({ x, y });
    if (slide) onSlide(slide);
  };

  // Notes the time for the click that follows. After a release at 1000 ms, a click at 1010 ms is
  // ignored, and one at 1600 ms opens the menu.
  const end = (event: ViewEvent) => {
    leftAt.current = read(event).timeStamp;
    if (hold.end()) onTap();
    onEnd();
  };

  // Ends the hold without looking at its result, so a touch taken over by scrolling is not a tap.
  const cancel = () => {
    hold.end();
    onEnd();
  };

  // There is no finger position here, so the middle of the button stands in: top 400 and height 30
  // give 415.
  const choose = () => {
    const area = toElement(ref.current)?.getBoundingClientRect();
    if (area) onChoose(area.top + area.height / 2);
  };

  const press = (event: KeyDownEvent) => {
    if (event.nativeEvent.key !== 'Enter' && event.nativeEvent.key !== ' ') return;
    // Keeps Space from scrolling the page.
    event.preventDefault();
    choose();
  };

  const click: ComponentProps<typeof View>['onClick'] = (event) => {
    // Keeps the click from also reaching a pressable element around the button.
    event.stopPropagation();
    if (event.timeStamp - leftAt.current > CLICK_AFTER_TAP_MS) choose();
  };

  return (
    <View
      aria-expanded={isOpen}
      aria-label={label}
      {...getStates(isChosen)}
      onClick={click}
      onKeyDown={press}
      onPointerCancel={cancel}
      onPointerDown={begin}
      onPointerMove={move}
      onPointerUp={end}
      onStartShouldSetResponder={onStart}
      ref={ref}
      role="button"
      style={[styles.button, { outlineColor: palette.focusOutline }]}
      tabIndex={0}
    >
      {children}
    </View>
  );
};

/**
 * Typed as a plain object, so that the attributes can be spread without being checked against the
 * props of View.
 */
const getStates = (isChosen: boolean): object => ({
  'aria-haspopup': 'dialog',
  'aria-pressed': isChosen,
});

/**
 * In a browser the native event is the DOM's own, which has the fields used above.
 */
const read = ({ nativeEvent }: ViewEvent) => nativeEvent as unknown as PointerEvent;

const styles = StyleSheet.create({
  // Safari needs a prefix for `userSelect`, which is only added by `StyleSheet.create`.
  button: { cursor: 'pointer', outlineOffset: 2, userSelect: 'none' },
});
