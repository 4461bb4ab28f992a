/** A part of a list: a range of the former list, or a new item. */
export type Piece = [start: number, end: number] | [added: unknown];

/**
 * Describes a list by ranges of the former one and new items; undefined if nothing was added, moved
 * or removed.
 */
export function findPieces(before: readonly unknown[], now: readonly unknown[]) {
  let same = 0;
  while (same < now.length && same < before.length && now[same] === before[same]) {
    same += 1;
  }
  if (same === now.length && same === before.length) {
    return undefined;
  }
  const places = new Map(before.slice(same).map((item, index) => [item, same + index]));
  const pieces: Piece[] = [[0, same]];
  for (const item of now.slice(same)) {
    const place = places.get(item);
    const last = pieces.at(-1);
    if (place === undefined) {
      pieces.push([item]);
    } else if (last?.[1] === place) {
      last[1] += 1;
    } else {
      pieces.push([place, place + 1]);
    }
  }
  return pieces;
}

export function joinPieces<Item>(
  pieces: readonly Piece[],
  before: readonly Item[],
  add: (item: unknown) => Item,
): Item[] {
  return pieces.flatMap((piece) => (piece.length === 2 ? before.slice(...piece) : [add(piece[0])]));
}
