import { use, useLayoutEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { MovedContext } from './SlidingIn';
import { type Touch, takePress } from './take-press';

/**
 * Checks whether presses were meant for the control that got them. Keyboards and screen readers press
 * without touching a place, so their presses always count. Controls of the same group count as one.
 */
export const usePressCheck = (group?: string) => {
  const movedAt = use(MovedContext);
  const shownAt = useRef<number>(undefined);
  useLayoutEffect(() => {
    shownAt.current = performance.now();
  }, []);
  const start = useRef<Touch>(undefined);

  const isMeant = (event?: GestureResponderEvent) => {
    const begun = start.current;
    start.current = undefined;
    const end = event ? readTouch(event) : begun;
    return (
      !end ||
      takePress({
        control: group ?? start,
        start: begun ?? end,
        end: end.timestamp,
        shownAt: shownAt.current,
        movedAt: movedAt?.current,
      })
    );
  };
  return {
    /** To be called with the event that begins a press. */
    begin: (event: GestureResponderEvent) => {
      start.current = readTouch(event);
    },
    /**
     * To be called when the control is pressed, with the event that ends the press. Without an event,
     * the touch that has begun counts, if there was one.
     */
    isMeant,
    /**
     * The `onStartShouldSetResponderCapture` of what handles its touches by itself, such as a text
     * field. Further quick touches then don't press what comes to its place.
     */
    note: (event: GestureResponderEvent) => {
      isMeant(event);
      return false;
    },
  };
};

/** Returns nothing for the events of keyboards and screen readers. */
const readTouch = (event: GestureResponderEvent): Touch | undefined => {
  // react-native-web passes on the browser's own event if a key was pressed.
  const native: Partial<Touch & { detail: number }> = event.nativeEvent ?? {};
  // Browsers end a press with a click event. `detail` counts the clicks, and is 0 without a mouse or
  // finger.
  const { detail, pageX = 0, pageY = 0, timestamp = detail ? event.timeStamp : undefined } = native;
  return timestamp === undefined ? undefined : { pageX, pageY, timestamp };
};
