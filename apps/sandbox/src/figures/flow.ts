import { type Decimal, toNumber } from './decimal.ts';

/** Money that the owner has paid in; negative if it was taken out. */
export interface Flow {
  amount: Decimal;
  day: number;
  /** Whether the money was a purchase, with which a chart can begin. */
  isPurchase: boolean;
  time: number;
}

/** The new money of a day and the money that was taken out. */
export interface DayFlows {
  buys: number;
  sells: number;
}

/** Sorts by time. At the same time, sales come first, because they can pay for purchases. */
export function sortFlows(flows: Flow[]): Flow[] {
  return flows.sort(
    (one, other) => one.time - other.time || Number(one.amount > 0n) - Number(other.amount > 0n),
  );
}

/**
 * Adds up the flows of a day. Money from a sale that is invested again on the same day isn't new
 * money.
 */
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
