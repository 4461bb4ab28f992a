/** Halves of halves, from about 126 years of trading days down to less than a second. */
const ARCS = Array.from({ length: 33 }, (_, level) => {
  const length = 2 ** (15 - level);
  return { length, salt: level * 7919, swing: Math.sqrt(length) / 2 };
});

/**
 * The height of a random walk whose usual step from one whole position to the next is 1. It can be
 * asked anywhere directly, so no history has to be stored or replayed: each arc lifts or lowers its
 * middle by chance, then each of its halves does the same.
 */
export function walk(seed: number, position: number): number {
  let height = 0;
  for (const { length, salt, swing } of ARCS) {
    const place = position / length;
    const index = Math.floor(place);
    if (place === index) {
      // An end of this arc, and so of all smaller ones, which leave their ends where they are.
      break;
    }
    const nearMiddle = 1 - Math.abs(2 * (place - index) - 1);
    height += nearMiddle * swing * chance(scramble(seed + salt) + index);
  }
  return height;
}

/** A number below 2^32 that stands for a text. */
export function seedOf(text: string): number {
  let hash = 0;
  for (const letter of text) {
    hash = scramble(hash + letter.charCodeAt(0));
  }
  return hash;
}

/** Close to a normal distribution: the sum of four random bytes, centred and scaled to one. */
function chance(key: number): number {
  const bits = scramble(key);
  const sum = (bits & 255) + ((bits >>> 8) & 255) + ((bits >>> 16) & 255) + (bits >>> 24);
  return (sum - 510) / 147.8;
}

function scramble(value: number): number {
  let bits = Math.imul(value ^ (value >>> 16), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return (bits ^ (bits >>> 16)) >>> 0;
}
