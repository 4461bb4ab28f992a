import type { ReactNode, RefObject } from 'react';
import type { HostInstance, StyleProp, ViewStyle } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** A finger or a mouse on a list; all lengths count from the top of its frame. */
export type Finger = {
  y: SharedValue<number>;
  /** Where it was when it took a row; null while it holds none. */
  grab: SharedValue<number | null>;
  /** How far it has carried the row. */
  shift: SharedValue<number>;
};

export const useFinger = (): Finger => ({
  y: useSharedValue(0),
  grab: useSharedValue<number | null>(null),
  shift: useSharedValue(0),
});

/** Answers whether it carries a row. */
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
  /** While it holds a row. */
  onMove: (y: number) => void;
  /** A finger that the system takes away leaves the row where it was. */
  onRelease: (isCancelled: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
