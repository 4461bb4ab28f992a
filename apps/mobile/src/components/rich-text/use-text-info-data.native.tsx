import { typographyStylesBuilder } from '@korvane/ui-kit';
import { useState } from 'react';
import { type TextStyle, useWindowDimensions } from 'react-native';
import { findExtentInRows, readLine, type TextRow } from './text-extent';
import type { TextInfoData, TextInfoOptions } from './text-info-options';
import { UnseenLines } from './UnseenLines';

/**
 * Measures how many rows a text takes, and where to cut it. Phones report that only after rendering,
 * so the text is rendered a second time, invisibly.
 */
export const useTextInfoData = ({
  lines,
  numberOfLines,
  size = 'medium',
  afterTruncateContent: suffix,
}: TextInfoOptions): TextInfoData => {
  const { width: windowWidth } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [layout, setLayout] = useState<{ key: string; rows: TextRow[][] }>();

  // Each line takes at least one row, so the later ones don't matter.
  const first = lines.slice(0, numberOfLines + 1);
  const key = [windowWidth, size, suffix.text, ...first.map(readLine)].join('\n');
  const isKnown = layout?.key === key && width > 0;
  const rows = isKnown ? layout.rows.slice(0, -1) : [];
  const suffixWidth = layout?.rows.at(-1)?.[0]?.width ?? 0;

  const [{ lineHeight = 0 } = {}]: (TextStyle | undefined)[] =
    typographyStylesBuilder.defaultSize(size);
  const isMeasuring = lines.length > 0 && !isKnown;
  return {
    ...(isKnown
      ? findExtentInRows({ lines, numberOfLines, suffix }, rows, { width, suffixWidth })
      : { lastIndex: 0 }),
    frame: {
      onLayout: ({ nativeEvent }) => setWidth(nativeEvent.layout.width),
      // Limits the height while measuring, so that the content below doesn't jump.
      style: isMeasuring && { maxHeight: numberOfLines * lineHeight, overflow: 'hidden' },
    },
    unseen: isMeasuring && (
      <UnseenLines
        key={key}
        lines={[...first, { runs: [suffix], inset: 0 }]}
        onMeasure={(measured) => setLayout({ key, rows: measured })}
        size={size}
      />
    ),
  };
};
