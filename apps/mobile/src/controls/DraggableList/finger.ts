import type { ReactNode, RefObject } from 'react';
import type { HostInstance, StyleProp, ViewStyle } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** A finger or the mouse on a list. All lengths are measured from the top of the list's frame. */
export type Finger = {
  y: SharedValue<number>;
  /** Where it was when it took a row; null while no row is dragged. */
  grab: SharedValue<number | null>;
  /** How far it has dragged the row. */
  shift: SharedValue<number>;
};

export const useFinger = (): Finger => ({
  y: useSharedValue(0),
  grab: useSharedValue<number | null>(null),
  shift: useSharedValue(0),
});

/** Stores the new position, and returns whether a row is being dragged. */
export const moveFinger = ({ y, grab, shift }: Finger, nextY: number) => {
  'worklet';
  y.set(nextY);
  const start = grab.get();
  if (start === null) return false;
  shift.set(nextY - start);
  return true;
};

export type DragAreaProps = {
  finger: Finger;
  frameRef: RefObject<HostInstance | null>;
  /** Called while a row is dragged. */
  onMove: (y: number) => void;
  /**
   * `isCancelled` is true if the system has ended the gesture. The row then returns to its old
   * place.
   */
  onRelease: (isCancelled: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
