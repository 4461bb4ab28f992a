import type { TextRun } from '@korvane/platform';
import type { TypographyProps } from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import type { View } from 'react-native';
import type { TextExtent } from './text-extent';
import type { TextLine } from './text-lines';

export interface TextLimit {
  /** What the screen's width holds besides the text, as far as one can tell before it is drawn. */
  contentPadding: number;
  numberOfLines: number;
  size?: TypographyProps['size'];
  /** What will follow a text that is cut. */
  afterTruncateContent: TextRun;
}

export interface TextInfoOptions extends TextLimit {
  lines: readonly TextLine[];
}

export interface TextInfoData extends TextExtent {
  /** Belongs to the view that is as wide as the text. */
  frame: ComponentProps<typeof View>;
  /** Belongs into that view: a device's second drawing, by which it measures. */
  unseen?: ReactNode;
}
