import { measureText, type TextRun } from '@korvane/platform';
import { type TypographyProps, typographyStylesBuilder } from '@korvane/ui-kit';
import { Dimensions, type TextStyle } from 'react-native';

type Size = NonNullable<TypographyProps['size']>;

interface Options {
  text: string;
  /** What the screen's width holds besides the text. */
  contentPadding: number;
  /** The line of this number, counted from 0, is described in the result. */
  numberOfLines: number;
  /** Some devices can do with less; a browser is always precise. */
  usePreciseWidth?: boolean;
  size?: Size;
}

/**
 * How a text would be laid out, at once; nothing where the device can't tell. `LineLimit` can on every
 * device, after a moment.
 */
export const getTextMeasure = ({
  text,
  contentPadding,
  numberOfLines,
  size = 'medium',
}: Options) => {
  const width = Dimensions.get('window').width - contentPadding;
  return measureTypography({ text, size, width, line: numberOfLines });
};

type TextBox = { text: string | readonly TextRun[]; size: Size; width: number; line: number };

/** The same for a text in a box of its own. */
export const measureTypography = ({ size, ...box }: TextBox) => {
  const { fontFamily, fontSize = 0 }: TextStyle = Object.assign(
    {},
    ...typographyStylesBuilder.weight('regular'),
    ...typographyStylesBuilder.defaultSize(size),
  );
  return measureText({ ...box, fontFamily, fontSize });
};
