import { RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';
import { useRef } from 'react';
import { EMPTY, type Row } from './text-extent';
import type { TextLine } from './text-lines';

type Props = {
  lines: readonly TextLine[];
  size: TypographyProps['size'];
  /** Hears once of all lines. */
  onMeasure: (rows: Row[][]) => void;
};

/** Has a device lay lines out, each from the left edge of what is around it. */
export const UnseenLines = ({ lines, size, onMeasure }: Props) => {
  const rows = useRef(new Map<number, Row[]>());
  const keep = (index: number, measured: Row[]) => {
    rows.current.set(index, measured);
    if (rows.current.size < lines.length) return;
    onMeasure(lines.map((_, line) => rows.current.get(line) ?? []));
  };
  return lines.map(({ runs, inset }, index) => (
    <Typography
      accessible={false}
      aria-hidden
      importantForAccessibility="no"
      // biome-ignore lint/suspicious/noArrayIndexKey: lines have nothing else, and never move
      key={index}
      onTextLayout={({ nativeEvent }) => keep(index, nativeEvent.lines)}
      size={size}
      style={[styles.unseen, { right: inset }]}
    >
      {(runs.length > 0 ? runs : [EMPTY]).map(({ text, fontFamily }, run) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: neither do runs
        <Typography key={run} size={size} style={{ fontFamily }}>
          {text}
        </Typography>
      ))}
    </Typography>
  ));
};

const styles = RStyleSheet.create({
  unseen: { position: 'absolute', top: 0, left: 0, opacity: 0 },
});
