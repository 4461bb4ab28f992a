import type { TextMeasure, TextRun } from '@korvane/platform';
import type { TextLine } from './text-lines';

export interface TextExtent {
  /** Absent while nobody can tell. Of a text beyond the limit, at least so many. */
  textInfo?: { lineCount: number };
  /** Where the text has to end, so that what follows it keeps to the last line; 0 if all of it fits. */
  lastIndex: number;
}

interface Limit {
  lines: readonly TextLine[];
  numberOfLines: number;
  /** What will follow a text that is cut. */
  suffix: TextRun;
}

/** How many rows a line takes, and where the one of that number begins. */
type Measure = (line: TextLine, row: number) => TextMeasure | undefined;

/** A line with its place in the whole text, and on the screen. */
type PlacedLine = TextLine & { start: number; rowsAbove: number };

/** An empty line is as high as one with letters. */
export const EMPTY: TextRun = { text: '\u2003' };

/** For devices that measure at once; they are asked line by line, and no further than needed. */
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

/** Hardly a row of a phone holds more letters, so most of a long text needn't be laid out. */
const LONGEST_ROW = 100;

const measureStart = (line: TextLine, row: number, measure: Measure) => {
  const { length } = readLine(line);
  if (length === 0) return measure({ ...line, runs: [EMPTY] }, row);
  const end = (row + 1) * LONGEST_ROW;
  const beginning = end < length && measure({ ...line, runs: cutRuns(line.runs, end) }, row);
  return beginning && beginning.lineInfo !== undefined ? beginning : measure(line, row);
};

export const readLine = ({ runs }: TextLine) => runs.map(({ text }) => text).join('');

/** Moves the end towards the beginning until the suffix fits behind it. */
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
    // Narrow letters have made less room than the suffix takes.
    step = 2;
  }
  // Where there are nothing but empty lines, these remain.
  return endWell(text, last) || end;
};

/** Half an emoji is none, and a full stop would look like one more of the dots that follow. */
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

/** A row as a device has laid it out; with the space at its end. */
export type Row = { text: string; width: number };

/** For devices that tell only afterwards how they have laid each of the first lines out. */
export const findExtentInRows = (
  { lines, numberOfLines, suffix }: Limit,
  rowsOfLines: readonly (readonly Row[])[],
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
