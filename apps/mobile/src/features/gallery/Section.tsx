import { RStyleSheet, Typography } from '@korvane/ui-kit';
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

const styles = RStyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
