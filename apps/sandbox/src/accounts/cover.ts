import { randomInt } from 'node:crypto';

/** A random factor from 1/20 to 20. */
export function createCover(): number {
  return 20 ** (randomInt(-1e9, 1e9) / 1e9);
}
