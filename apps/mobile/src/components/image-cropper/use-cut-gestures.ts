/*
 * Translates touches and the mouse wheel into relative changes for `moveCut`, by comparing each
 * touch event with the one before it.
 */
import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import type { moveCut } from './cut';

type Change = Parameters<typeof moveCut>[2];

interface Touch {
  count: number;
  x: number;
  y: number;
  /** Distance between two fingers. */
  distance: number;
}

const readTouch = ({ nativeEvent }: GestureResponderEvent): Touch => {
  const [one, other = one] = nativeEvent.touches;
  if (!one || !other) return { count: 0, x: 0, y: 0, distance: 0 };
  return {
    count: nativeEvent.touches.length,
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    distance: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
};

/** One finger or the mouse moves the picture. Two fingers or the mouse wheel zoom it. */
export const useCutGestures = (frame: number, change: (change: Change) => void): ViewProps => {
  const last = useRef<Touch>(undefined);
  const follow = (event: GestureResponderEvent) => {
    const touch = readTouch(event);
    const former = last.current;
    last.current = touch;
    // When a finger is added or lifted, the midpoint jumps. That event only becomes the new
    // starting point.
    if (!former || former.count !== touch.count) return;
    // The frame shows exactly one side of the square, so fractions of both are equal. Dragging 30
    // to the right in a frame of 300 gives x = -0.1: the selection moves left and the picture
    // follows the finger.
    change({
      x: (former.x - touch.x) / frame,
      y: (former.y - touch.y) / frame,
      zoom: former.distance > 0 ? touch.distance / former.distance : 1,
    });
  };
  const wheel = { onWheel: ({ deltaY }: WheelEvent) => change({ zoom: Math.exp(-deltaY / 400) }) };
  return {
    ...wheel,
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      last.current = readTouch(event);
    },
    onResponderMove: follow,
  };
};
