import { Base, type TypographyProps } from './Base';
import { styles, typographyStylesBuilder } from './styles';

const TypographyText = ({ size = 'large', style, ...props }: TypographyProps) => (
  <Base {...props} style={[typographyStylesBuilder.defaultSize(size), style]} />
);

const TypographyHeadline = ({
  size = 'hero',
  weight = 'bold',
  style,
  ...props
}: TypographyProps) => (
  <Base {...props} weight={weight} style={[typographyStylesBuilder.headlineSize(size), style]} />
);

/** A number. Its digits all have the same width and font. */
const TypographyNumeric = ({ size = 'medium', style, ...props }: TypographyProps) => (
  <Base
    {...props}
    disabledLineHeight
    weight="regular"
    style={[typographyStylesBuilder.numericSize(size), styles.monospace, style]}
  />
);

export const Typography = Object.assign(TypographyText, {
  Headline: TypographyHeadline,
  Numeric: TypographyNumeric,
});
