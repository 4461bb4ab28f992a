import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ABSOLUTE_POSITION } from '../../components/MenuButton';

/** Buttons above the lower right corner of a screen. The area around them doesn't catch touches. */
export const BottomScreenContent = ({ children }: { children?: ReactNode }) => (
  <View pointerEvents="box-none" style={styles.corner}>
    {children}
  </View>
);

const styles = RStyleSheet.create({
  corner: {
    ...ABSOLUTE_POSITION,
    // Needed where this comes before the screen's content.
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
  },
});
