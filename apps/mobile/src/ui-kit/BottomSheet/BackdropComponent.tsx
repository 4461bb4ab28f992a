import { StyleSheet, View } from 'react-native';
import type { BackdropProps } from './sheet-props';

/** What the page behind a sheet disappears under. */
export const BackdropComponent = ({ opacity = 0.9, style }: BackdropProps) => (
  <View style={[StyleSheet.absoluteFill, styles.backdrop, style, { opacity }]} />
);

const styles = StyleSheet.create({ backdrop: { backgroundColor: 'black' } });
