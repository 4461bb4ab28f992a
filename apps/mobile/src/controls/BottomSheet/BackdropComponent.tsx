import { StyleSheet, View } from 'react-native';
import type { BackdropProps } from './sheet-props';

/** The dark layer between a sheet and the page behind it. */
export const BackdropComponent = ({ opacity = 0.9, style }: BackdropProps) => (
  <View style={[StyleSheet.absoluteFill, styles.backdrop, style, { opacity }]} />
);

const styles = StyleSheet.create({ backdrop: { backgroundColor: 'black' } });
