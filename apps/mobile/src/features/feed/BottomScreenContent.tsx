import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ABSOLUTE_POSITION } from '../../components/MenuButton';

/** Buttons that float over the lower right corner of a screen. What is beside them can be pressed. */
export const BottomScreenContent = ({ children }: { children?: ReactNode }) => (
  <View pointerEvents="box-none" style={styles.corner}>
    {children}
  </View>
);

const styles = RStyleSheet.create({
  corner: {
    ...ABSOLUTE_POSITION,
    // Also where it comes before the screen's content.
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
  },
});
