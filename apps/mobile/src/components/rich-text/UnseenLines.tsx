import { RStyleSheet, Typography, type TypographyProps } from '@korvane/ui-kit';
import { useRef } from 'react';
import { EMPTY, type TextRow } from './text-extent';
import type { TextLine } from './text-lines';

type Props = {
  lines: readonly TextLine[];
  size: TypographyProps['size'];
  /** Called once after all lines were measured. */
  onMeasure: (rows: TextRow[][]) => void;
};

/** Renders invisible lines to measure them. Phones report the layout only after rendering. */
export const UnseenLines = ({ lines, size, onMeasure }: Props) => {
  const rows = useRef(new Map<number, TextRow[]>());
  const keep = (index: number, measured: TextRow[]) => {
    rows.current.set(index, measured);
    if (rows.current.size < lines.length) return;
    onMeasure(lines.map((_, line) => rows.current.get(line) ?? []));
  };
  return lines.map(({ runs, inset }, index) => (
    <Typography
      accessible={false}
      aria-hidden
      importantForAccessibility="no"
      // biome-ignore lint/suspicious/noArrayIndexKey: lines have no ID, and keep their order
      key={index}
      onTextLayout={({ nativeEvent }) => keep(index, nativeEvent.lines)}
      size={size}
      style={[styles.unseen, { right: inset }]}
    >
      {(runs.length > 0 ? runs : [EMPTY]).map(({ text, fontFamily }, run) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: runs have no ID, and keep their order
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
