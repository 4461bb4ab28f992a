import { measureText, type TextRun } from '@korvane/platform';
import { type TypographyProps, typographyStylesBuilder } from '@korvane/ui-kit';
import type { TextStyle } from 'react-native';

type TextBox = {
  text: string | readonly TextRun[];
  size: NonNullable<TypographyProps['size']>;
  width: number;
  /** The index of the line that the result describes. */
  line: number;
};

/** Measures a text without rendering it. Undefined if the device can't do this. */
export const getTextMeasure = ({ size, ...box }: TextBox) => {
  const { fontFamily, fontSize = 0 }: TextStyle = Object.assign(
    {},
    ...typographyStylesBuilder.weight('regular'),
    ...typographyStylesBuilder.defaultSize(size),
  );
  return measureText({ ...box, fontFamily, fontSize });
};
