/*
 * Draws the spinner with the platform's own activity indicator.
 */
import { ActivityIndicator, type ColorValue } from 'react-native';

type Props = { color: ColorValue; side: number };

export const Indicator = ({ color, side }: Props) => (
  <ActivityIndicator color={color} size={side} />
);
