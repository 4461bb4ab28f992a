import type { TypographyProps } from '@korvane/ui-kit';
import type { ReactNode } from 'react';

export type Extent = {
  /** How many lines the whole text takes; 0 while that isn't known. */
  lineCount: number;
  /** Where the text has to end, so that it and the suffix keep the limit. Absent if all of it does. */
  end?: number;
};

export type LineLimitProps = {
  /** What is drawn, without its formats. */
  text: string;
  numberOfLines: number;
  size?: TypographyProps['size'];
  /** What will follow a text that is cut. */
  suffix?: string;
  children: (extent: Extent) => ReactNode;
};

/** Half an emoji is none. */
export const keepWhole = (text: string, end: number) =>
  /^[\uDC00-\uDFFF]/.test(text.slice(end)) ? end - 1 : end;
