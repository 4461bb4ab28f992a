import type { TextRun } from '@korvane/platform';
import type { TypographyProps } from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import type { View } from 'react-native';
import type { TextExtent } from './text-extent';
import type { TextLine } from './text-lines';

export interface TextLimit {
  /** The part of the screen's width that isn't available for the text, as far as it is known. */
  contentPadding: number;
  numberOfLines: number;
  size?: TypographyProps['size'];
  /** The text after a cut, such as "...". */
  afterTruncateContent: TextRun;
}

export interface TextInfoOptions extends TextLimit {
  lines: readonly TextLine[];
}

export interface TextInfoData extends TextExtent {
  /** Props for the view that has the width of the text. */
  frame: ComponentProps<typeof View>;
  /** Must be rendered inside of that view: invisible lines with which phones measure the text. */
  unseen?: ReactNode;
}
