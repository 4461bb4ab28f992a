import { separateTexts } from '@korvane/platform';
import { Text, type TextProps } from 'react-native';
import { useAllStylesBuilder } from '../../styles/style-builders';
import { useTheme } from '../../theme/ThemeProvider';
import { useFitToLine } from './fit-to-line';
import { styles, typographyStylesBuilder, useTypographyColorStyles } from './styles';
import { usePressableProps } from './use-pressable-props';
import {
  type TYPOGRAPHY_ALIGNS,
  TYPOGRAPHY_COLORS,
  type TYPOGRAPHY_SIZES,
  type TYPOGRAPHY_TRANSFORMS,
  type TYPOGRAPHY_WEIGHTS,
} from './values';

export type TypographyProps = TextProps & {
  size?: (typeof TYPOGRAPHY_SIZES)[number];
  weight?: (typeof TYPOGRAPHY_WEIGHTS)[number];
  color?: (typeof TYPOGRAPHY_COLORS)[number];
  align?: (typeof TYPOGRAPHY_ALIGNS)[number];
  transform?: (typeof TYPOGRAPHY_TRANSFORMS)[number];
  italic?: boolean;
  underline?: boolean;
  lineThrough?: boolean;
  /** Uses the natural line height of the font. */
  disabledLineHeight?: boolean;
  disabled?: boolean;
  pressableStateOpacity?: number;
  /** Makes the text a heading for screen readers: 1 for the title of a screen, 2 for a section. */
  headingLevel?: 1 | 2;
};

export const Base = ({
  align = 'left',
  weight = 'regular',
  color = 'primary',
  transform,
  italic,
  underline,
  lineThrough,
  disabledLineHeight,
  disabled = false,
  onPress,
  pressableStateOpacity = 0.5,
  headingLevel,
  style,
  children,
  ...props
}: Omit<TypographyProps, 'size'>) => {
  const { palette } = useTheme();
  const colorStyles = useTypographyColorStyles();
  const colorBuilder = useAllStylesBuilder(colorStyles, { color: TYPOGRAPHY_COLORS });
  const { opacity, pressableProps } = usePressableProps(onPress, disabled, pressableStateOpacity);
  const fitting = useFitToLine(Boolean(props.adjustsFontSizeToFit));
  return (
    <Text
      allowFontScaling={false}
      {...pressableProps}
      {...(headingLevel && toHeading(headingLevel))}
      ref={fitting?.ref}
      {...props}
      style={[
        opacity < 1 && { opacity },
        pressableProps && { outlineColor: palette.focusOutline, outlineOffset: 2 },
        styles.typography,
        typographyStylesBuilder.align(align),
        typographyStylesBuilder.weight(weight),
        typographyStylesBuilder.transform(transform),
        colorBuilder.color(color),
        italic && styles.italic,
        italic && weight === 'bold' && styles.italicBold,
        lineThrough && styles.lineThrough,
        underline && styles.underline,
        style,
        disabledLineHeight && styles.disabledLineHeight,
        fitting?.style,
      ]}
    >
      {separateTexts(children, true)}
    </Text>
  );
};

/** Phones have headings without levels, and ignore the second property. */
const toHeading = (level: number): object => ({ role: 'heading', 'aria-level': level });
