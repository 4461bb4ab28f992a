import { findExtent, withSuffix } from './lines';

/** Lines of ten letters, each one wide, as devices break them. */
const layOut = (text: string) =>
  (text.match(/.{1,10}\n?|\n/gu) ?? []).map((line) => ({
    text: line,
    width: line.trimEnd().length,
  }));

test.each([
  ['fits', 'One line', { lineCount: 1 }],
  ['fits exactly', 'One line__and two__', { lineCount: 2 }],
  ['is cut where the suffix still fits', 'One line\nand two\nand three', { lineCount: 3, end: 17 }],
  ['is cut earlier where it does not', 'One line__and two___and three', { lineCount: 3, end: 17 }],
  ['keeps its emojis whole', 'One line__and tw🙂🙂and three', { lineCount: 3, end: 18 }],
  ['may have empty lines', 'One\n\n\nfour', { lineCount: 4, end: 5 }],
  ['may be empty', '', { lineCount: 1 }],
])('a text %s', (_, text, extent) => {
  const lines = layOut(withSuffix(text, '...'));
  expect(findExtent(lines, { text, numberOfLines: 2, suffix: '...' }, 10)).toEqual(extent);
});
