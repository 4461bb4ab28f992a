import type { TextMeasure, TextRun } from '@korvane/platform';
import type { TextLine } from './text-lines';

export interface TextExtent {
  /** Undefined until the text was measured. For a text beyond the limit, a minimum. */
  textInfo?: { lineCount: number };
  /** Where to cut the text, so that the suffix fits into the last line; 0 if all of it fits. */
  lastIndex: number;
}

interface Limit {
  lines: readonly TextLine[];
  numberOfLines: number;
  /** The text after a cut, such as "...". */
  suffix: TextRun;
}

/** Returns the number of rows of a line, and the start of the given row. */
type Measure = (line: TextLine, row: number) => TextMeasure | undefined;

/** A line with its index in the whole text, and the number of rows above it. */
type PlacedLine = TextLine & { start: number; rowsAbove: number };

/** Gives an empty line the height of a line with text. */
export const EMPTY: TextRun = { text: '\u2003' };

/** For browsers, which measure synchronously. Measures line by line, and only as many as needed. */
export const findExtent = (limit: Limit, measure: Measure): TextExtent => {
  const { lines, numberOfLines } = limit;
  const placed: PlacedLine[] = [];
  let start = 0;
  let rowsAbove = 0;
  for (const line of lines) {
    const measured = measureStart(line, numberOfLines - rowsAbove, measure);
    if (!measured?.lineCount) return { lastIndex: 0 };
    placed.push({ ...line, start, rowsAbove });
    if (measured.lineInfo) {
      const lineCount = rowsAbove + measured.lineCount + lines.length - placed.length;
      const end = start + measured.lineInfo.start;
      return { textInfo: { lineCount }, lastIndex: leaveRoom(placed, end, limit, measure) };
    }
    start += readLine(line).length + 1;
    rowsAbove += measured.lineCount;
  }
  return { textInfo: { lineCount: rowsAbove }, lastIndex: 0 };
};

/** A row on a phone rarely has more letters, so only the start of a long text is measured. */
const MAX_ROW_LENGTH = 100;

const measureStart = (line: TextLine, row: number, measure: Measure) => {
  const { length } = readLine(line);
  if (length === 0) return measure({ ...line, runs: [EMPTY] }, row);
  const end = (row + 1) * MAX_ROW_LENGTH;
  const beginning = end < length && measure({ ...line, runs: cutRuns(line.runs, end) }, row);
  return beginning && beginning.lineInfo !== undefined ? beginning : measure(line, row);
};

export const readLine = ({ runs }: TextLine) => runs.map(({ text }) => text).join('');

/** Shortens the text until the suffix fits behind it. */
const leaveRoom = (
  lines: readonly PlacedLine[],
  end: number,
  { numberOfLines, suffix }: Limit,
  measure: Measure,
): number => {
  const text = lines.map(readLine).join('\n');
  const trim = (index: number) => text.slice(0, index).trimEnd().length;
  const isTooLong = (index: number) => {
    const line = lines.findLast(({ start }) => start < index);
    if (!line) return false;
    const runs = [...cutRuns(line.runs, index - line.start), suffix];
    return Boolean(measure({ ...line, runs }, numberOfLines - line.rowsAbove)?.lineInfo);
  };
  let last = trim(end);
  let step = Math.max(suffix.text.length, 1);
  while (isTooLong(last)) {
    last = trim(Math.max(last - step, 0));
    // The removed letters may be narrower than the suffix, so more are removed in small steps.
    step = 2;
  }
  // A text that consists of empty lines only is cut between them.
  return endWell(text, last) || end;
};

/** Avoids splitting an emoji, and removes punctuation that would look like a part of the suffix. */
const endWell = (text: string, end: number) => {
  const whole = /^[\uDC00-\uDFFF]/.test(text.slice(end)) ? end - 1 : end;
  return text.slice(0, whole).replace(/[\s.…]+$/, '').length;
};

const cutRuns = (runs: readonly TextRun[], length: number): TextRun[] => {
  let start = 0;
  return runs.flatMap((run) => {
    const text = run.text.slice(0, Math.max(length - start, 0));
    start += run.text.length;
    return text ? { ...run, text } : [];
  });
};

/** A row as phones report it, with the space at its end. */
export type TextRow = { text: string; width: number };

/** For phones, which report the rows of the first lines after rendering them. */
export const findExtentInRows = (
  { lines, numberOfLines, suffix }: Limit,
  rowsOfLines: readonly (readonly TextRow[])[],
  { width, suffixWidth }: { width: number; suffixWidth: number },
): TextExtent => {
  let start = 0;
  const rows = rowsOfLines.flatMap((rowsOfLine, index) => {
    const line = lines[index];
    let place = start;
    start += (line ? readLine(line).length : 0) + 1;
    return rowsOfLine.map((row) => {
      const placed = { ...row, start: place, room: width - (line?.inset ?? 0) - row.width };
      place += row.text.length;
      return placed;
    });
  });
  const lineCount = rows.length + Math.max(lines.length - rowsOfLines.length, 0);
  const first = rows[numberOfLines];
  if (!first) return { textInfo: { lineCount }, lastIndex: 0 };

  const text = lines.map(readLine).join('\n').slice(0, first.start).trimEnd();
  const last = rows.findLast((row) => row.start < text.length);
  const isFitting = !last || last.room >= suffixWidth;
  const end = isFitting ? text.length : Math.max(text.length - suffix.text.length, 0);
  return { textInfo: { lineCount }, lastIndex: endWell(text, end) || first.start };
};
