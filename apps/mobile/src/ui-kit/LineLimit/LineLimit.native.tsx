import { RStyleSheet, Typography, typographyStylesBuilder } from '@korvane/ui-kit';
import { useState } from 'react';
import { type TextStyle, useWindowDimensions, View } from 'react-native';
import type { LineLimitProps } from './line-limit-props';
import { findExtent, type Line, withSuffix } from './lines';

/**
 * Tells its children whether a text is longer than a number of lines, and where to cut it. A device
 * knows that only after it has laid the text out, so this is done once more, unseen.
 */
export const LineLimit = ({ children, ...limit }: LineLimitProps) => {
  const { text, numberOfLines, size = 'medium', suffix = '' } = limit;
  const { width: windowWidth } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [layout, setLayout] = useState<{ key: string; lines: Line[] }>();
  const key = [windowWidth, size, suffix, text].join();
  const isKnown = width > 0 && layout?.key === key;

  const [{ lineHeight = 0 } = {}]: (TextStyle | undefined)[] =
    typographyStylesBuilder.defaultSize(size);
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // What comes below should not jump.
      style={!isKnown && { maxHeight: numberOfLines * lineHeight, overflow: 'hidden' }}
    >
      {children(isKnown ? findExtent(layout.lines, limit, width) : { lineCount: 0 })}
      {!isKnown && (
        <Typography
          accessible={false}
          aria-hidden
          importantForAccessibility="no"
          key={key}
          onTextLayout={({ nativeEvent }) => setLayout({ key, lines: nativeEvent.lines })}
          size={size}
          style={styles.unseen}
        >
          {withSuffix(text, suffix)}
        </Typography>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  unseen: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
});
