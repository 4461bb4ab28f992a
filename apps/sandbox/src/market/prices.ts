import { securities } from './securities.ts';

const DAY_MS = 86_400_000;
const TRADING_DAYS_A_YEAR = 260;
/** Trading days covered by one arc of the walk: about 126 years from 1970 on. */
const LONGEST_ARC = 2 ** 15;
const REFERENCE_DAY = tradingDay(new Date('2025-01-02'));

/**
 * The security's price on a day, in hundredths of its currency; undefined if it isn't traded here.
 * It depends on nothing but the two arguments, so no history has to be stored or replayed.
 */
export function priceInCents(isin: string, time: Date): number | undefined {
  const security = securities.get(isin);
  if (!security) {
    return undefined;
  }
  const day = tradingDay(time);
  const seed = [...isin].reduce((hash, letter) => scramble(hash + letter.charCodeAt(0)), 0);
  const years = (day - REFERENCE_DAY) / TRADING_DAYS_A_YEAR;
  const swing = security.swing / Math.sqrt(TRADING_DAYS_A_YEAR);
  const walked = walk(seed, day) - walk(seed, REFERENCE_DAY);
  const factor = Math.exp(security.growth * years + swing * walked);
  return Math.max(1, Math.round(security.reference * factor));
}

/** Numbers the weekdays; Saturday and Sunday share Friday's number and so its price. */
function tradingDay(time: Date): number {
  const sinceMonday = Math.floor(time.getTime() / DAY_MS) + 3;
  const week = Math.floor(sinceMonday / 7);
  return week * 5 + Math.min(sinceMonday - week * 7, 4);
}

/**
 * A random walk that can be asked for any day directly: each arc lifts or lowers its middle by
 * chance, then each of its halves does the same.
 */
function walk(seed: number, day: number): number {
  let height = 0;
  for (let arc = LONGEST_ARC; arc > 1; arc /= 2) {
    const index = Math.floor(day / arc);
    const nearMiddle = 1 - Math.abs((2 * (day - index * arc)) / arc - 1);
    height += (nearMiddle * Math.sqrt(arc) * chance(scramble(seed + arc) + index)) / 2;
  }
  return height;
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
