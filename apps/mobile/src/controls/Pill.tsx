/*
 * Draws a rounded label in the theme's colour for a gain or a loss, with the optional text before
 * the children. Styles are layered from the base through the size flags to the caller's own, and
 * later ones win.
 */
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';

type Props = Omit<ViewProps, 'style'> & {
  text?: string;
  /** Shows a gain; otherwise a loss. */
  positive?: boolean;
  /**
   * The sizes aren't exclusive. With both set, `small` wins: vertical padding 1 instead of 6, and
   * font size 13 instead of 15.
   */
  big?: boolean;
  small?: boolean;
  /**
   * `container` comes after the background colour and can replace it.
   */
  classes?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
  /**
   * Overrides the default `color` and `size`; its `style` also wins over `classes.text`.
   */
  textProps?: ComponentProps<typeof Typography.Headline>;
};

export const Pill = ({
  text,
  positive = false,
  big = false,
  small = false,
  classes,
  textProps,
  children,
  ...props
}: Props) => {
  const { palette } = useTheme();
  const backgroundColor = palette[positive ? 'positivePerformance' : 'negativePerformance'];
  return (
    <View
      {...props}
      style={[
        styles.pill,
        big && styles.big,
        small && styles.small,
        { backgroundColor },
        classes?.container,
      ]}
    >
      {Boolean(text) && (
        <Typography.Headline
          color="inverted"
          size="medium"
          {...textProps}
          style={[
            big && styles.bigText,
            small && styles.smallText,
            classes?.text,
            textProps?.style,
          ]}
        >
          {text}
        </Typography.Headline>
      )}
      {children}
    </View>
  );
};

const styles = RStyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 100,
  },
  big: { paddingHorizontal: 16.5, paddingVertical: 6 },
  bigText: { fontSize: 15 },
  small: { paddingHorizontal: 8, paddingVertical: 1 },
  smallText: { fontSize: 13 },
});
