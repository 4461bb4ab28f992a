import { findExtent, findExtentInRows, readLine, type TextRow } from './text-extent';
import type { TextLine } from './text-lines';

const WIDTH = 20;
const limit = { numberOfLines: 3, suffix: { text: '...' } };

/** Where the rows of a line start if all letters have the same width and words aren't split. */
const getRowStarts = (line: TextLine) => {
  const starts = [0];
  let row = 0;
  for (const { index, 0: word } of readLine(line).matchAll(/\S+/g)) {
    if (index + word.length - row <= WIDTH - line.inset) continue;
    row = index;
    starts.push(row);
  }
  return starts;
};

const measureAtOnce = (line: TextLine, row: number) => {
  const starts = getRowStarts(line);
  const start = starts[row];
  return { lineCount: starts.length, lineInfo: start === undefined ? undefined : { start } };
};

const layOut = (line: TextLine): TextRow[] =>
  getRowStarts(line).map((start, row, starts) => {
    const text = readLine(line).slice(start, starts[row + 1]);
    return { text, width: text.trimEnd().length };
  });

// An asterisk marks a bullet point, which takes the width of five letters.
it.each([
  { name: 'one row', text: 'One two three' },
  { name: 'as many rows as allowed', text: 'One\ntwo\nthree' },
  { name: 'one line too many', text: 'One\ntwo\nthree\nfour', shown: 'One\ntwo\nthree' },
  { name: 'a full stop before the cut', text: 'One.\ntwo\nthree.\n4', shown: 'One.\ntwo\nthree' },
  {
    name: 'no space for the suffix',
    text: 'aaaa aaaa aaaa aaaa bbbb bbbb bbbb bbbb cccc cccc cccc cccc dddd',
    shown: 'aaaa aaaa aaaa aaaa bbbb bbbb bbbb bbbb cccc cccc cccc c',
  },
  {
    name: 'narrow lines',
    text: '*aaaa aaaa aaaa aaaa\n*bbbb bbbb bbbb bbbb',
    shown: 'aaaa aaaa aaaa aaaa\nbbbb bbbb b',
  },
  { name: 'empty lines before the cut', text: 'One\n\n\nfour', shown: 'One' },
  { name: 'only empty lines', text: '\n\n\nfour', shown: '' },
])('$name: both ways to measure cut the text at the same position', ({ text, shown }) => {
  const lines = text.split('\n').map((line) => ({
    runs: [{ text: line.replace('*', '') }],
    inset: line.startsWith('*') ? 5 : 0,
  }));
  const plain = lines.map(readLine).join('\n');
  const rows = lines.slice(0, 4).map(layOut);
  const extents = [
    findExtent({ lines, ...limit }, measureAtOnce),
    findExtentInRows({ lines, ...limit }, rows, { width: WIDTH, suffixWidth: 3 }),
  ];
  for (const { lastIndex, textInfo } of extents) {
    expect(lastIndex > 0).toBe(shown !== undefined);
    expect((textInfo?.lineCount ?? 0) > 3).toBe(shown !== undefined);
    if (lastIndex) expect(plain.slice(0, lastIndex).trimEnd()).toBe(shown);
  }
});
