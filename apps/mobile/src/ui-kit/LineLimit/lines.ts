import { type Extent, keepWhole, type LineLimitProps } from './line-limit-props';

/** As a device reports it; with the space or the line break at its end. */
export type Line = { text: string; width: number };

/** Laid out on a line of its own, the suffix tells its width. */
export const withSuffix = (text: string, suffix: string) => `${text}\n${suffix}`;

export const findExtent = (
  lines: Line[],
  { text, numberOfLines, suffix = '' }: Omit<LineLimitProps, 'children'>,
  width: number,
): Extent => {
  const starts = [0];
  for (const line of lines) starts.push((starts.at(-1) ?? 0) + line.text.length);
  const lineCount = starts.findIndex((start) => start > text.length);
  const start = starts[numberOfLines];
  if (lineCount <= numberOfLines || start === undefined) return { lineCount };

  const room = width - (lines[numberOfLines - 1]?.width ?? 0);
  const isFitting = (lines[lineCount]?.width ?? 0) <= room;
  return { lineCount, end: keepWhole(text, isFitting ? start : start - suffix.length) };
};
