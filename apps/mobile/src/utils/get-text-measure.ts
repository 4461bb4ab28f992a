import { measureText } from '@korvane/platform';
import { typographyStylesBuilder } from '@korvane/ui-kit';
import { Dimensions, type TextStyle } from 'react-native';

interface Options {
  text: string;
  /** What the screen's width holds besides the text. */
  contentPadding: number;
  /** The line of this number, counted from 0, is described in the result. */
  numberOfLines: number;
  /** Some devices can do with less; a browser is always precise. */
  usePreciseWidth?: boolean;
  size?: 'tiny' | 'small' | 'medium' | 'large' | 'hero';
}

/** How a text would be laid out, at once; nothing where the device can't tell. */
export const getTextMeasure = ({
  text,
  contentPadding,
  numberOfLines,
  size = 'medium',
}: Options) => {
  const { fontFamily, fontSize = 0 }: TextStyle = Object.assign(
    {},
    ...typographyStylesBuilder.weight('regular'),
    ...typographyStylesBuilder.defaultSize(size),
  );
  const width = Dimensions.get('window').width - contentPadding;
  return measureText({ text, fontFamily, fontSize, width, line: numberOfLines });
};
