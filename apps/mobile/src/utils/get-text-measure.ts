import { measureText, type TextRun } from '@korvane/platform';
import { type TypographyProps, typographyStylesBuilder } from '@korvane/ui-kit';
import type { TextStyle } from 'react-native';

type TextBox = {
  text: string | readonly TextRun[];
  size: NonNullable<TypographyProps['size']>;
  width: number;
  /** The line of this number, counted from 0, is described in the result. */
  line: number;
};

/** How a text would be laid out, at once; nothing where the device can't tell. */
export const getTextMeasure = ({ size, ...box }: TextBox) => {
  const { fontFamily, fontSize = 0 }: TextStyle = Object.assign(
    {},
    ...typographyStylesBuilder.weight('regular'),
    ...typographyStylesBuilder.defaultSize(size),
  );
  return measureText({ ...box, fontFamily, fontSize });
};
