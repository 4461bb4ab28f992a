import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { title: string; titleEnd?: ReactNode };

/** Begins a section of a portfolio's page. */
export const SectionHeader = ({ title, titleEnd }: Props) => (
  <View style={styles.row}>
    <Typography.Headline role="heading" size="large">
      {title}
    </Typography.Headline>
    {titleEnd}
  </View>
);

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
  },
});
