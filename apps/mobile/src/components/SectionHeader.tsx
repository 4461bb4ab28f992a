import { Button, type ButtonProps, RStyleSheet, Typography } from '@korvane/ui-kit';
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

/** What can be done with the section; as high as its header, so that a finger finds it. */
export const SectionAction = (props: ButtonProps) => (
  <Button color="link" type="plaintext" {...props} style={styles.action} />
);

const styles = RStyleSheet.create({
  // The frame of the keyboard's focus stays close to the words.
  action: { margin: -16, paddingHorizontal: 16, paddingVertical: 16, outlineOffset: -12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
  },
});
