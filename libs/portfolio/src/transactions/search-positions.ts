import type { Position } from '../record/position';

export type SearchedPosition = Pick<Position, 'isin' | 'splits'> &
  Partial<Pick<Position, 'name' | 'title'>> & {
    instrument?: Partial<Position['instrument']> | null;
  };

/** How much of the text may be mistyped. */
const TOLERANCE = 0.2;

/**
 * The smallest share of the text that has to be changed for it to stand somewhere in the field: 0 if
 * it does, 1 if nothing is like it.
 */
const getDifference = (text: string, field: string) => {
  // Each entry: the changes that bring the beginning of the text to an end at this letter.
  let changes = new Array<number>(field.length + 1).fill(0);
  for (const letter of text) {
    const next = [(changes[0] ?? 0) + 1];
    for (let place = 1; place <= field.length; place += 1) {
      const replaced = (changes[place - 1] ?? 0) + Number(field[place - 1] !== letter);
      const [left = 0, above = 0] = [next[place - 1], changes[place]];
      next.push(Math.min(replaced, left + 1, above + 1));
    }
    changes = next;
  }
  return Math.min(...changes) / (text.length || 1);
};

const getFields = ({ instrument, isin, name, title }: SearchedPosition) =>
  [instrument?.name, instrument?.ticker, isin, title, name].filter(Boolean) as string[];

/** The positions that a person may mean, the likeliest first. */
export const searchPositions = (positions: readonly SearchedPosition[], search: string) => {
  const text = search.trim().toLowerCase();
  return positions
    .map((position) => ({
      position,
      difference: Math.min(
        1,
        ...getFields(position).map((field) => getDifference(text, field.toLowerCase())),
      ),
    }))
    .filter(({ difference }) => difference <= TOLERANCE)
    .sort((one, other) => one.difference - other.difference)
    .map(({ position }) => position);
};
