/*
 * Centres an indicator of a named size in a view and falls back on a colour of the theme. The
 * bundler picks the indicator for native or for browsers by its file extension.
 */
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { px2dp } from '../../styles/scale';
import { RStyleSheet } from '../../styles/style-sheet';
import { useTheme } from '../../theme/ThemeProvider';
import { Size } from '../../variants';
import { Indicator } from './Indicator';

export const SPINNER_SIZE = Object.values(Size);

/**
 * In units of the design screen, which `px2dp` converts on each render.
 */
const SIDES: Record<Size, number> = { hero: 32, large: 28, medium: 24, small: 20, tiny: 16 };

/**
 * `style` is for the view around the indicator: a button stretches that view over itself, while
 * the indicator keeps its size.
 */
type Props = { size?: Size; color?: ColorValue; style?: StyleProp<ViewStyle> };

export const Spinner = ({ size = Size.MEDIUM, color, style }: Props) => {
  const { palette } = useTheme();
  return (
    <View style={[styles.spinner, style]}>
      {/* The colour of a loader's moving part; that of its ring would be too pale. */}
      <Indicator color={color || palette.loaderBgColor} side={px2dp(SIDES[size])} />
    </View>
  );
};

const styles = RStyleSheet.create({
  spinner: { alignItems: 'center', justifyContent: 'center' },
});
