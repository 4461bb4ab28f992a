/*
 * Draws a white minus sign on a round badge in the theme's colour for errors; the caller's `style`
 * comes last and can override the badge.
 */
import { createDynamicStyles } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { MinusOutlined } from '@korvane/ui-kit/icons/MinusOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from './SvgContainer';

/** Marks a row that can be removed from its list. */
export const MinusCircled = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.badge, style]}>
      <SvgContainer color={CoreColor.WHITE} size={16} strokeWidth={2}>
        <MinusOutlined />
      </SvgContainer>
    </View>
  );
};

/**
 * The radius is half of the side, 24 / 2 = 12, which makes the badge a circle, so change them
 * together.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.errorText,
  },
}));
