import { type StyleProp, View, type ViewStyle } from 'react-native';
import { RStyleSheet } from '../../styles/style-sheet';
import { useTheme } from '../../theme/ThemeProvider';
import type { TypographyProps } from '../Typography/Base';
import { Typography } from '../Typography/Typography';
import type { TAG_COLORS } from './values';

type Props = Omit<TypographyProps, 'color' | 'style'> & {
  color?: (typeof TAG_COLORS)[number];
  style?: StyleProp<ViewStyle>;
};

const PALETTE_KEYS = {
  gray: { background: 'tagBackgroundGray', text: 'tagTextGray' },
  green: { background: 'tagBackgroundGreen', text: 'tagTextGreen' },
  violet: { background: 'tagBackgroundViolet', text: 'tagTextViolet' },
} as const;

/** A short word on a coloured pill. */
export const Tag = ({ color = 'gray', style, children, ...props }: Props) => {
  const { palette } = useTheme();
  const { background, text } = PALETTE_KEYS[color];
  return (
    <View style={style}>
      <View style={[tagStyles.pill, { backgroundColor: palette[background] }]}>
        <Typography
          disabledLineHeight
          numberOfLines={1}
          size="medium"
          weight="bold"
          {...props}
          style={{ color: palette[text] }}
        >
          {children}
        </Typography>
      </View>
    </View>
  );
};

export const tagStyles = RStyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 16,
    paddingHorizontal: 8,
    borderRadius: 100,
  },
});
