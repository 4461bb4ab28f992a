export { ANDROID, IOS, IS_ANDROID, IS_IOS, IS_MAC, MACOS } from '@korvane/platform';
export { browserStyle, toElement } from './browser';
export { Button, type ButtonProps } from './components/Button/Button';
export { useKeptFocus } from './components/Button/use-kept-focus';
export { CachedImage } from './components/CachedImage';
export { PerformanceValue } from './components/PerformanceValue';
export { Pressable } from './components/Pressable';
export { ProgressBar } from './components/ProgressBar/ProgressBar';
export { useProgressBarFilledStyles } from './components/ProgressBar/styles';
export { SlidingIn } from './components/presses/SlidingIn';
export { noteTouch, takePress } from './components/presses/take-press';
export { useListRow } from './components/presses/use-list-row';
export { usePressCheck } from './components/presses/use-press-check';
export { ShinyButton } from './components/ShinyButton/ShinyButton';
export { Spinner } from './components/Spinner/Spinner';
export {
  SvgContainer as PlainSvgContainer,
  type SvgContainerProps,
} from './components/SvgContainer';
export { NumberedTag } from './components/Tag/NumberedTag';
export { Tag } from './components/Tag/Tag';
export { DEFAULT_ACTIVE_OPACITY, Touchable } from './components/Touchable';
export type { TypographyProps } from './components/Typography/Base';
export { Font } from './components/Typography/font';
export {
  DEFAULT_TYPOGRAPHY_SIZES,
  FontSizeDefault,
  HEADLINE_TYPOGRAPHY_SIZES,
  NUMERIC_TYPOGRAPHY_SIZES,
} from './components/Typography/sizes';
export { typographyStylesBuilder, useTypographyColorStyles } from './components/Typography/styles';
export { Typography } from './components/Typography/Typography';
export { IS_ABOVE_33_ANDROID, IS_BELOW_32_ANDROID } from './platform-flags';
export { createDynamicStyles } from './styles/dynamic-styles';
export { getScale, SCREEN_DESIGN_DIMENSIONS } from './styles/get-scale';
export { useRowHeight } from './styles/row-height';
export { px2dp, px2dpH, px2dpW } from './styles/scale';
export { createAllStylesBuilder, useAllStylesBuilder } from './styles/style-builders';
export { RStyleSheet, transformRules } from './styles/style-sheet';
export { useTextScale } from './styles/text-scale';
export { ColorScheme } from './theme/color-scheme';
export { DARK_UI_KIT_PALETTE, LIGHT_UI_KIT_PALETTE } from './theme/palettes';
export {
  type AppTheme,
  ScreenTheme,
  type Theme,
  ThemeProvider,
  useTheme,
} from './theme/ThemeProvider';
