/*
 * Draws a turning ring with an optional text below it. The ring is a view with round corners whose
 * top border has a colour of its own, which makes the rotation by `Turning` visible. Colours that
 * aren't passed come from the theme.
 */
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import {
  type ColorValue,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Turning } from './Turning';

type Props = {
  /** The diameter of the ring, in device units. */
  size?: number;
  /**
   * Lies within `size`, as borders do in React Native: with the defaults, the hole is 56 - 2 * 8 =
   * 40 wide.
   */
  borderWidth?: number;
  /** `color` is for three quarters of the ring, `bgColor` for the quarter that seems to run. */
  color?: ColorValue;
  bgColor?: ColorValue;
  /** The duration of one turn, in milliseconds. */
  speed?: number;
  /**
   * Also names the progress bar for screen readers.
   */
  text?: string;
  classes?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  /**
   * Can replace the default `align` and `size`. Its `style` comes after `classes.text` and wins
   * over it.
   */
  textProps?: ComponentProps<typeof Typography.Headline>;
};

export const Loader = ({
  size = 56,
  borderWidth = 8,
  color,
  bgColor,
  speed = 1000,
  text,
  classes,
  textProps,
}: Props) => {
  const { palette } = useTheme();
  return (
    <View aria-label={text} role="progressbar" style={[styles.loader, classes?.container]}>
      <Turning speed={speed}>
        <View
          style={{
            width: size,
            height: size,
            borderWidth,
            borderRadius: 30,
            borderColor: color ?? palette.loaderColor,
            borderTopColor: bgColor ?? palette.loaderBgColor,
          }}
        />
      </Turning>
      {Boolean(text) && (
        <Typography.Headline
          align="center"
          size="medium"
          {...textProps}
          style={[styles.text, classes?.text, textProps?.style]}
        >
          {text}
        </Typography.Headline>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  loader: { alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 16 },
});
