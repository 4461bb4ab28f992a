/** An exact decimal number, stored as a multiple of its smallest digit. */
export type Decimal = bigint;

const PLACES = 18;
export const ONE = 10n ** BigInt(PLACES);

/** Reads a number from its text, because 0.1 isn't exact as a double. */
export function decimal(value: number | string): Decimal {
  const parts = /^([+-]?)(\d*)\.?(\d*)(?:e([+-]?\d+))?$/i.exec(String(value));
  if (!parts) {
    throw new RangeError(`"${value}" is no number.`);
  }
  const [, sign, whole = '', fraction = '', exponent = 0] = parts;
  const digits = BigInt(whole + fraction);
  const shift = PLACES + Number(exponent) - fraction.length;
  const size = shift < 0 ? digits / 10n ** BigInt(-shift) : digits * 10n ** BigInt(shift);
  return sign === '-' ? -size : size;
}

export function times(one: Decimal, other: Decimal): Decimal {
  return (one * other) / ONE;
}

/** The part of an amount for `some` of `all` units, computed without a rounded ratio. */
export function portion(amount: Decimal, some: Decimal, all: Decimal): Decimal {
  return some === all ? amount : (amount * some) / all;
}

/**
 * Converted through its text, because a division would turn 2363 into a slightly smaller number.
 */
export function toNumber(value: Decimal): number {
  return value === 0n ? 0 : Number(`${value}e-${PLACES}`);
}

/** Rounds a number to this number of significant digits. */
export function keepDigits(value: Decimal, digits: number): Decimal {
  const place = 10n ** BigInt(Math.max(String(value).replace('-', '').length - digits, 0));
  const half = value < 0n ? -place / 2n : place / 2n;
  return ((value + half) / place) * place;
}
