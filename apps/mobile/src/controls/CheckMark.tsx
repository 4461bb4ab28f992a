/*
 * Draws a small check icon in the theme's `checkboxBackground` colour, so it follows the palette;
 * the caller's `style` goes to the icon's container.
 */
import { useTheme } from '@korvane/ui-kit';
import { CheckOutlined } from '@korvane/ui-kit/icons/CheckOutlined';
import type { StyleProp, TextStyle } from 'react-native';
import { SvgContainer } from './SvgContainer';

export const CheckMark = ({ style }: { style?: StyleProp<TextStyle> }) => {
  const { palette } = useTheme();
  return (
    <SvgContainer color={palette.checkboxBackground} size={16} strokeWidth={2} style={style}>
      <CheckOutlined />
    </SvgContainer>
  );
};
