import { Button, type ButtonProps, RStyleSheet, Typography } from '@korvane/ui-kit';
import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';

type Props = { title: string; titleEnd?: ReactNode };

const TitleContext = createContext('');

/** Begins a section of a portfolio's page. */
export const SectionHeader = ({ title, titleEnd }: Props) => (
  <View style={styles.row}>
    <Typography.Headline role="heading" size="large">
      {title}
    </Typography.Headline>
    <TitleContext value={title}>{titleEnd}</TitleContext>
  </View>
);

/** What can be done with the section; as high as its header, so that a finger finds it. */
export const SectionAction = (props: ButtonProps) => {
  const title = useContext(TitleContext);
  return (
    <Button
      // Several sections offer the same, such as to show more.
      aria-label={title ? `${props.children}: ${title}` : undefined}
      color="link"
      type="plaintext"
      {...props}
      style={styles.action}
    />
  );
};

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
