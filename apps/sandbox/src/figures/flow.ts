import { type Decimal, toNumber } from './decimal.ts';

/** Money that the owner put in, or took out if it is negative. */
export interface Flow {
  amount: Decimal;
  day: number;
  /** Money that paid for units, so that a chart can begin with it. */
  isPurchase: boolean;
  time: number;
}

/** What of a day's flows was new money, and what left again. */
export interface DayFlows {
  buys: number;
  sells: number;
}

/** Of what happened at once, money out comes first: it may have paid for the rest. */
export function sortFlows(flows: Flow[]): Flow[] {
  return flows.sort(
    (one, other) => one.time - other.time || Number(one.amount > 0n) - Number(other.amount > 0n),
  );
}

/** Money from a sale that buys something else on the same day isn't new. */
export function sumUpDay(flows: readonly Flow[]): DayFlows {
  let sum = 0n;
  let highest = 0n;
  for (const { amount } of flows) {
    sum += amount;
    highest = sum > highest ? sum : highest;
  }
  return { buys: toNumber(highest), sells: toNumber(highest - sum) };
}

/** The time-weighted return of one day. */
export function dayReturn(begin: number, end: number, { buys, sells }: DayFlows): number {
  const base = begin + buys;
  return base ? (end + sells) / base - 1 : 0;
}
