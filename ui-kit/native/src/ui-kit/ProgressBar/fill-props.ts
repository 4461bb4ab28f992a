import type { StyleProp, ViewStyle } from 'react-native';

/** In per cent of the bar, and in milliseconds. */
export type FillProps = {
  /** Where it stands when it is first drawn. */
  start: number;
  percent: number;
  duration: number;
  /** Otherwise it is slow at both ends. */
  isSteady: boolean;
  style: StyleProp<ViewStyle>;
};
