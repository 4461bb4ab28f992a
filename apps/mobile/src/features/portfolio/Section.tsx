import { Button, type ButtonProps, RStyleSheet, Typography } from '@korvane/ui-kit';
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TEXTS_APART } from '../../controls/texts-apart';

type Props = {
  title: string;
  /** Shown beside the title. */
  titleEnd?: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const TitleContext = createContext('');

/** A section of a portfolio's page. */
export const Section = ({ title, titleEnd, children, ...props }: Props) => (
  <View {...TEXTS_APART} {...props}>
    <View style={styles.row}>
      <Typography.Headline headingLevel={2} size="large">
        {title}
      </Typography.Headline>
      <TitleContext value={title}>{titleEnd}</TitleContext>
    </View>
    {children}
  </View>
);

/** A button in a section's header. It is as high as the header, so that it is easy to press. */
export const SectionAction = (props: ButtonProps) => {
  const title = useContext(TitleContext);
  return (
    <Button
      // Several sections have a button with the same text, so the label also names the section.
      aria-label={title ? `${props.children}: ${title}` : undefined}
      color="link"
      type="plaintext"
      {...props}
      style={styles.action}
    />
  );
};

const styles = RStyleSheet.create({
  // Keeps the focus outline close to the text.
  action: { margin: -16, paddingHorizontal: 16, paddingVertical: 16, outlineOffset: -12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 16,
  },
});
