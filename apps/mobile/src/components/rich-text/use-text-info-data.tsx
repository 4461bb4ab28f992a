import { toElement } from '@korvane/ui-kit';
import { type ComponentRef, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getTextMeasure } from '../../utils/get-text-measure';
import { findExtent } from './text-extent';
import type { TextInfoData, TextInfoOptions } from './text-info-options';

/** Measures how many rows a text takes, and where to cut it, before it is rendered. */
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

/** Browsers round the sizes of boxes. Such a difference doesn't need another rendering. */
const ROUNDING_TOLERANCE = 0.2;

const getWidth = (view: ComponentRef<typeof View> | null, expected: number) => {
  const { width = 0 } = toElement(view)?.getBoundingClientRect() ?? {};
  // The width of a hidden page is zero.
  return width === 0 || Math.abs(width - expected) < ROUNDING_TOLERANCE ? expected : width;
};
