import { randomInt } from 'node:crypto';

/** Anything from a twentieth to twenty times as much. */
export function createCover(): number {
  return 20 ** (randomInt(-1e9, 1e9) / 1e9);
}
