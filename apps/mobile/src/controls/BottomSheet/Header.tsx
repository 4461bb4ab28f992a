import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';

export type HeaderProps = {
  onPress: () => void;
  title: string;
  buttonText: string;
  withCloseButton?: boolean;
  titleStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonProps?: ComponentProps<typeof Button>;
};

/** The title of a sheet, and the button that closes it. */
export const Header = ({
  onPress,
  title,
  buttonText,
  withCloseButton = true,
  titleStyle,
  textStyle,
  buttonProps,
}: HeaderProps) => (
  <>
    <View style={[styles.title, titleStyle]}>
      <Typography.Headline {...(!/\s/.test(title) && ONE_LINE)} size="large" style={textStyle}>
        {title}
      </Typography.Headline>
    </View>
    {withCloseButton && (
      <Button
        color="link"
        onPress={onPress}
        size="hero"
        style={styles.button}
        testID={TEST_IDS.COMMON_BUTTONS.BOTTOM_SHEET_CLOSE}
        type="plaintext"
        {...buttonProps}
      >
        {buttonText}
      </Button>
    )}
  </>
);

/** A long word becomes smaller. Otherwise, it would be broken without a hyphen. */
const ONE_LINE = { adjustsFontSizeToFit: true, numberOfLines: 1 };

const styles = RStyleSheet.create({
  title: { flex: 1 },
  // Makes the touch area larger than the text.
  button: { marginVertical: -13, paddingVertical: 13 },
});
