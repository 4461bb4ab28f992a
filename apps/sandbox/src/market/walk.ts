/** The levels of the walk, from about 126 years of trading days down to less than a second. */
const ARCS = Array.from({ length: 33 }, (_, level) => {
  const length = 2 ** (15 - level);
  return { length, salt: level * 7919, swing: Math.sqrt(length) / 2 };
});

/**
 * The value of a random walk at a position, with a standard deviation of 1 for each whole step. It
 * can be computed directly for any position, without a history: each interval moves its middle by a
 * random value, and then each half does the same.
 */
export function walk(seed: number, position: number): number {
  let height = 0;
  for (const { length, salt, swing } of ARCS) {
    const place = position / length;
    const index = Math.floor(place);
    if (place === index) {
      // The position is an end of this interval and of all smaller ones, which don't move their
      // ends.
      break;
    }
    const nearMiddle = 1 - Math.abs(2 * (place - index) - 1);
    height += nearMiddle * swing * chance(scramble(seed + salt) + index);
  }
  return height;
}

/** A hash of a text below 2^32. */
export function seedOf(text: string): number {
  let hash = 0;
  for (const letter of text) {
    hash = scramble(hash + letter.charCodeAt(0));
  }
  return hash;
}

/** Approximately normally distributed: the sum of four random bytes, centred and scaled. */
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
