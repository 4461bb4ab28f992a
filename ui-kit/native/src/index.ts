export { ANDROID, IOS, IS_ANDROID, IS_IOS, IS_MAC, MACOS } from '@korvane/platform';
export { IS_ABOVE_33_ANDROID, IS_BELOW_32_ANDROID } from './platform-flags';
export { createDynamicStyles } from './styles/dynamic-styles';
export { getScale, SCREEN_DESIGN_DIMENSIONS } from './styles/get-scale';
export { useRowHeight } from './styles/row-height';
export { px2dp, px2dpH, px2dpW } from './styles/scale';
export { createAllStylesBuilder, useAllStylesBuilder } from './styles/style-builders';
export { RStyleSheet, transformRules } from './styles/style-sheet';
export { ColorScheme } from './theme/color-scheme';
export { DARK_UI_KIT_PALETTE, LIGHT_UI_KIT_PALETTE } from './theme/palettes';
export { type AppTheme, type Theme, ThemeProvider, useTheme } from './theme/ThemeProvider';
export { Button, type ButtonProps } from './ui-kit/Button/Button';
export { CachedImage } from './ui-kit/CachedImage';
export { PerformanceValue } from './ui-kit/PerformanceValue';
export { ProgressBar } from './ui-kit/ProgressBar/ProgressBar';
export { useProgressBarFilledStyles } from './ui-kit/ProgressBar/styles';
export { ShinyButton } from './ui-kit/ShinyButton/ShinyButton';
export { Spinner } from './ui-kit/Spinner/Spinner';
export { SvgContainer, type SvgContainerProps } from './ui-kit/SvgContainer';
export { NumberedTag } from './ui-kit/Tag/NumberedTag';
export { Tag } from './ui-kit/Tag/Tag';
export { DEFAULT_ACTIVE_OPACITY, Touchable } from './ui-kit/Touchable';
export type { TypographyProps } from './ui-kit/Typography/Base';
export { Font } from './ui-kit/Typography/font';
export {
  DEFAULT_TYPOGRAPHY_SIZES,
  FontSizeDefault,
  HEADLINE_TYPOGRAPHY_SIZES,
  NUMERIC_TYPOGRAPHY_SIZES,
} from './ui-kit/Typography/sizes';
export { typographyStylesBuilder, useTypographyColorStyles } from './ui-kit/Typography/styles';
export { Typography } from './ui-kit/Typography/Typography';
