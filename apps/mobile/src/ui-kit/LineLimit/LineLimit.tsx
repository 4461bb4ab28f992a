import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { measureTypography } from '../../utils/get-text-measure';
import { type Extent, keepWhole, type LineLimitProps } from './line-limit-props';

/** Tells its children whether a text is longer than a number of lines, and where to cut it. */
export const LineLimit = ({ children, ...limit }: LineLimitProps) => {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [width, setWidth] = useState(0);
  const measure = () =>
    setWidth((box.current as unknown as HTMLElement).getBoundingClientRect().width);
  // Before anybody sees it.
  useLayoutEffect(measure, []);
  return (
    <View onLayout={measure} ref={box}>
      {children(width ? getExtent(limit, width) : { lineCount: 0 })}
    </View>
  );
};

const getExtent = (
  { text, numberOfLines, size = 'medium', suffix = '' }: Omit<LineLimitProps, 'children'>,
  width: number,
): Extent => {
  const measure = (part: string) =>
    measureTypography({ text: part, size, width, line: numberOfLines });
  const { lineCount = 0, lineInfo } = measure(text) ?? {};
  if (!lineInfo) return { lineCount };

  const isTooLong = (end: number) =>
    Boolean(measure(text.slice(0, end).trimEnd() + suffix)?.lineInfo);
  let end = lineInfo.start;
  while (end > 0 && isTooLong(end)) end -= Math.max(suffix.length, 1);
  return { lineCount, end: keepWhole(text, Math.max(end, 0)) };
};
