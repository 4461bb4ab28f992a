/*
 * Provides the layout that the gallery's sections share: a titled column, a wrapping row and a
 * coloured ground for text.
 */
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { title: string; children: ReactNode };

export const Section = ({ title, children }: Props) => (
  <View style={styles.section}>
    <Typography.Headline size="large">{title}</Typography.Headline>
    {children}
  </View>
);

export const Row = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>{children}</View>
);

/** Shows components in the inverted colour on an inverted background. */
export const Ground = ({ color, children }: { color: string; children: ReactNode }) => {
  const { palette } = useTheme();
  // For other colours this is `false`, which React Native ignores as a style, so the view stays
  // without padding or background.
  const style = color === 'inverted' && [styles.ground, { backgroundColor: palette.textPrimary }];
  return <View style={style}>{children}</View>;
};

const styles = RStyleSheet.create({
  ground: { padding: 4, borderRadius: 8 },
  section: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
