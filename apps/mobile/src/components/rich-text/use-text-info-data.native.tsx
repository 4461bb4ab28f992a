import { typographyStylesBuilder } from '@korvane/ui-kit';
import { useState } from 'react';
import { type TextStyle, useWindowDimensions } from 'react-native';
import { findExtentInRows, type Row, readLine } from './text-extent';
import type { TextInfoData, TextInfoOptions } from './text-info-options';
import { UnseenLines } from './UnseenLines';

/**
 * How many lines a text takes and where to cut it. A device knows that only after it has laid the text
 * out, so this is done once more, unseen.
 */
export const useTextInfoData = ({
  lines,
  numberOfLines,
  size = 'medium',
  afterTruncateContent: suffix,
}: TextInfoOptions): TextInfoData => {
  const { width: windowWidth } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [layout, setLayout] = useState<{ key: string; rows: Row[][] }>();

  // Each takes one row at least, so later ones don't matter.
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
      // What comes below should not jump.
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
