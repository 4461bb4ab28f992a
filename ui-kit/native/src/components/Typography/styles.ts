import { IS_IOS, IS_WEB } from '@korvane/platform';
import { CoreColor } from '../../colors/core-color';
import { createDynamicStyles } from '../../styles/dynamic-styles';
import { createAllStylesBuilder } from '../../styles/style-builders';
import { RStyleSheet } from '../../styles/style-sheet';
import { Font } from './font';
import {
  DEFAULT_TYPOGRAPHY_SIZES,
  HEADLINE_TYPOGRAPHY_SIZES,
  NUMERIC_TYPOGRAPHY_SIZES,
} from './sizes';
import {
  TYPOGRAPHY_ALIGNS,
  TYPOGRAPHY_SIZES,
  TYPOGRAPHY_TRANSFORMS,
  TYPOGRAPHY_WEIGHTS,
} from './values';

// The value that resets a line height: 'normal' in browsers, 0 on iOS, undefined on Android.
const NO_LINE_HEIGHT = (IS_WEB ? 'normal' : IS_IOS ? 0 : undefined) as number | undefined;

export const styles = RStyleSheet.create({
  typography: {
    backgroundColor: CoreColor.TRANSPARENT,
    flexShrink: 1,
    margin: 0,
    padding: 0,
  },
  alignCenter: { textAlign: 'center' },
  alignJustify: { textAlign: 'justify' },
  alignLeft: { textAlign: 'left' },
  alignRight: { textAlign: 'right' },
  defaultSizeHero: DEFAULT_TYPOGRAPHY_SIZES.hero,
  defaultSizeLarge: DEFAULT_TYPOGRAPHY_SIZES.large,
  defaultSizeMedium: DEFAULT_TYPOGRAPHY_SIZES.medium,
  defaultSizeSmall: DEFAULT_TYPOGRAPHY_SIZES.small,
  defaultSizeTiny: DEFAULT_TYPOGRAPHY_SIZES.tiny,
  headlineSizeHero: HEADLINE_TYPOGRAPHY_SIZES.hero,
  headlineSizeLarge: HEADLINE_TYPOGRAPHY_SIZES.large,
  headlineSizeMedium: HEADLINE_TYPOGRAPHY_SIZES.medium,
  headlineSizeSmall: HEADLINE_TYPOGRAPHY_SIZES.small,
  headlineSizeTiny: HEADLINE_TYPOGRAPHY_SIZES.tiny,
  numericSizeHero: NUMERIC_TYPOGRAPHY_SIZES.hero,
  numericSizeLarge: NUMERIC_TYPOGRAPHY_SIZES.large,
  numericSizeMedium: NUMERIC_TYPOGRAPHY_SIZES.medium,
  numericSizeSmall: NUMERIC_TYPOGRAPHY_SIZES.small,
  numericSizeTiny: NUMERIC_TYPOGRAPHY_SIZES.tiny,
  weightBold: { fontFamily: Font.BOLD },
  weightRegular: { fontFamily: Font.REGULAR },
  italic: { fontFamily: Font.ITALIC },
  italicBold: { fontFamily: Font.BOLD_ITALIC },
  monospace: { fontFamily: Font.MONO_REGULAR },
  transformCapitalize: { textTransform: 'capitalize' },
  transformUppercase: { textTransform: 'uppercase' },
  underline: { textDecorationLine: 'underline' },
  lineThrough: { textDecorationLine: 'line-through' },
  disabledLineHeight: { lineHeight: NO_LINE_HEIGHT },
});

export const typographyStylesBuilder = createAllStylesBuilder(styles, {
  align: TYPOGRAPHY_ALIGNS,
  transform: TYPOGRAPHY_TRANSFORMS,
  weight: TYPOGRAPHY_WEIGHTS,
  numericSize: TYPOGRAPHY_SIZES,
  defaultSize: TYPOGRAPHY_SIZES,
  headlineSize: TYPOGRAPHY_SIZES,
});

export const useTypographyColorStyles = createDynamicStyles(({ palette }) => ({
  colorPrimary: { color: palette.textPrimary },
  colorSecondary: { color: palette.textSecondary },
  colorLink: { color: palette.linkActive },
  colorError: { color: palette.errorText },
  colorInverted: { color: palette.textContrast },
}));
