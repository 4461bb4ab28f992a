import { DEFAULT_CARDS_VIEWPORT } from '@korvane/sharing';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const { height, width } = DEFAULT_CARDS_VIEWPORT;

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** As large as the shared pictures, or smaller if there isn't enough space. */
export const CardFrame = ({ children, style }: Props) => (
  <View style={styles.room}>
    <View style={[styles.frame, style]}>{children}</View>
  </View>
);

const styles = RStyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  frame: {
    height,
    maxWidth: '100%',
    maxHeight: '100%',
    aspectRatio: width / height,
    borderRadius: 18,
    overflow: 'hidden',
  },
});
