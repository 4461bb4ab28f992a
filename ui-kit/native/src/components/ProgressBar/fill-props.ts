import type { StyleProp, ViewStyle } from 'react-native';

/** Positions are in per cent of the bar, times in milliseconds. */
export type FillProps = {
  /** The position in the first render. */
  start: number;
  percent: number;
  duration: number;
  /** Moves at the same speed all the time, instead of slowly at both ends. */
  isSteady: boolean;
  style: StyleProp<ViewStyle>;
};
