/*
 * Shows the typography components in the sizes and colours that the UI kit lists, so a new entry
 * in those constants appears here by itself. Text, headlines and figures repeat the same sizes for
 * comparison.
 */
import { Typography } from '@korvane/ui-kit';
import { TYPOGRAPHY_COLORS, TYPOGRAPHY_SIZES } from '@korvane/ui-kit/constants';
import { Ground, Row, Section } from './Section';

const TEXT = 'What matters is time in the market';
const AMOUNT = '€12,345.67';
const LONG_AMOUNT = '€1,234,567,890.12 fits';

/**
 * `as const` keeps values such as `'bold'` as literal types; as plain strings they would not fit
 * props that accept only certain words. The keys double as the visible text.
 */
const LOOKS = {
  bold: { weight: 'bold' },
  italic: { italic: true },
  both: { italic: true, weight: 'bold' },
  underlined: { underline: true },
  struck: { lineThrough: true },
  'press me': { color: 'link', onPress: () => {} },
} as const;

/**
 * `Ground` gets each colour but only paints a background for `inverted`. The long amount combines
 * the `hero` size with a single line, so it must shrink to fit.
 */
export const TypographySection = () => (
  <>
    <Section title="Text">
      {TYPOGRAPHY_SIZES.map((size) => (
        <Typography key={size} size={size}>
          {TEXT}
        </Typography>
      ))}
      <Row>
        {TYPOGRAPHY_COLORS.map((color) => (
          <Ground key={color} color={color}>
            <Typography color={color}>{color}</Typography>
          </Ground>
        ))}
      </Row>
      <Row>
        {Object.entries(LOOKS).map(([name, look]) => (
          <Typography key={name} {...look}>
            {name}
          </Typography>
        ))}
      </Row>
    </Section>
    <Section title="Headlines">
      {TYPOGRAPHY_SIZES.map((size) => (
        <Typography.Headline key={size} size={size}>
          {TEXT}
        </Typography.Headline>
      ))}
    </Section>
    <Section title="Figures">
      {TYPOGRAPHY_SIZES.map((size) => (
        <Typography.Numeric key={size} size={size}>
          {AMOUNT}
        </Typography.Numeric>
      ))}
      <Typography.Numeric adjustsFontSizeToFit numberOfLines={1} size="hero">
        {LONG_AMOUNT}
      </Typography.Numeric>
    </Section>
  </>
);
