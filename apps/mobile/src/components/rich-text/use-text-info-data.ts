import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getTextMeasure } from '../../utils/get-text-measure';
import { findExtent } from './text-extent';
import type { TextInfoData, TextInfoOptions } from './text-info-options';

/** How many lines a text takes and where to cut it, before anybody sees it. */
export const useTextInfoData = ({
  lines,
  contentPadding,
  numberOfLines,
  size = 'medium',
  afterTruncateContent: suffix,
}: TextInfoOptions): TextInfoData => {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const { width: windowWidth } = useWindowDimensions();
  const [drawnWidth, setDrawnWidth] = useState(windowWidth - contentPadding);
  const measure = () => setDrawnWidth((width) => getWidth(ref.current, width));
  useLayoutEffect(measure, []);

  const extent = findExtent({ lines, numberOfLines, suffix }, ({ runs, inset }, line) =>
    getTextMeasure({ text: runs, size, width: drawnWidth - inset, line }),
  );
  return { ...extent, frame: { ref, onLayout: measure } };
};

/** Browsers round every box around a text, which is no reason to draw it once more. */
const ROUNDING = 0.2;

const getWidth = (view: ComponentRef<typeof View> | null, expected: number) => {
  const { width = 0 } = (view as unknown as HTMLElement | null)?.getBoundingClientRect() ?? {};
  // A page that isn't shown has no width.
  return width === 0 || Math.abs(width - expected) < ROUNDING ? expected : width;
};
