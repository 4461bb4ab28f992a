import type { Position } from '../record/position';

export type SearchedPosition = Pick<Position, 'isin' | 'splits'> &
  Partial<Pick<Position, 'name' | 'title'>> & {
    instrument?: Partial<Position['instrument']> | null;
  };

/** The share of the text that may be mistyped. */
const TOLERANCE = 0.2;

/**
 * The smallest share of the text that has to be changed so that the field contains it: 0 if it
 * already does, 1 if nothing is similar.
 */
const getDifference = (text: string, field: string) => {
  // For each place in the field: how many changes the text needs so far if its match ends there.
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

/** The positions that match the search, the best match first. */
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
