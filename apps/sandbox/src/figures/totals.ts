import { type Decimal, portion } from './decimal.ts';
import type { Entry } from './entry.ts';

/** The sums of a period, in the currency of the figures. */
export interface Totals {
  costs: Decimal;
  coupons: Decimal;
  dividends: Decimal;
  /** The money paid in, minus withdrawals. */
  flow: Decimal;
  interests: Decimal;
  /** The change of the purchase price of the held units. */
  invested: Decimal;
  realized: Decimal;
  taxes: Decimal;
}

export function createTotals(): Totals {
  return {
    costs: 0n,
    coupons: 0n,
    dividends: 0n,
    flow: 0n,
    interests: 0n,
    invested: 0n,
    realized: 0n,
    taxes: 0n,
  };
}

export function addTotals(sum: Totals, more: Totals) {
  sum.costs += more.costs;
  sum.coupons += more.coupons;
  sum.dividends += more.dividends;
  sum.flow += more.flow;
  sum.interests += more.interests;
  sum.invested += more.invested;
  sum.realized += more.realized;
  sum.taxes += more.taxes;
}

export function addToDay(days: Map<number, Totals>, day: number, totals: Totals) {
  const sum = days.get(day) ?? createTotals();
  addTotals(sum, totals);
  days.set(day, sum);
}

/**
 * The totals of an entry with `counted` units, which has changed the purchase price by `invested`.
 */
export function totalsOf(entry: Entry, counted: Decimal, invested: Decimal): Totals {
  const { kind, units } = entry;
  const amount = portion(entry.amount, counted, units);
  const costs = portion(entry.costs, counted, units);
  const taxes = portion(entry.taxes.due, counted, units);
  const totals = { ...createTotals(), costs, invested, taxes };
  if (kind.income) {
    totals[kind.income] = amount;
  }
  switch (kind.effect) {
    case 'buy':
      totals.flow = amount + costs + taxes;
      break;
    case 'gift':
      totals.flow = costs + taxes;
      break;
    case 'income':
      totals.flow = costs + taxes - amount;
      break;
    case 'sell':
      totals.flow = costs + taxes - amount;
      totals.realized = amount + invested;
      break;
  }
  return totals;
}
