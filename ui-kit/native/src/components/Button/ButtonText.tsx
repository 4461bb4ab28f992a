/*
 * Renders a button's children as one bold line of text if they are all strings or numbers, and
 * otherwise puts them into a plain view. The size only matters for text, where it picks the font
 * size; the given style comes after it and wins.
 */
import { Children, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { RStyleSheet } from '../../styles/style-sheet';
import type { TypographyProps } from '../Typography/Base';
import { Typography } from '../Typography/Typography';
import type { ButtonSize } from './values';

type Props = {
  size: ButtonSize;
  transform?: TypographyProps['transform'];
  style: StyleProp<TextStyle>;
  children: ReactNode;
};

/** A label in one line, or any other content of the button. */
export const ButtonText = ({ size, transform, style, children }: Props) => {
  // Also true for an empty string and for the number 0, which then show nothing.
  if (!children) return null;
  // `toArray` leaves out null and booleans, so `{3} items` is text: both 3 and " items" pass.
  const isText = Children.toArray(children).every((child) => typeof child !== 'object');
  if (!isText) return <View style={style}>{children}</View>;
  return (
    <Typography
      adjustsFontSizeToFit
      disabledLineHeight
      numberOfLines={1}
      transform={transform}
      weight="bold"
      style={[labels[size], style]}
    >
      {children}
    </Typography>
  );
};

const labels = RStyleSheet.create({
  hero: { fontSize: 15 },
  large: { fontSize: 12 },
  medium: { fontSize: 12 },
  small: { fontSize: 12 },
});
