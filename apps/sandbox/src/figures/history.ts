import { dayText } from '../calendar.ts';
import { type Decimal, toNumber } from './decimal.ts';
import { type DayFlows, dayReturn, type Flow, sumUpDay } from './flow.ts';
import type { Ledger } from './ledger.ts';
import { createTotals, type Totals } from './totals.ts';

/** The performance of a day or a month, in gross amounts. */
export interface PerformancePoint {
  costs: number;
  coupons: number;
  /** The last day. */
  date: string;
  dividends: number;
  interests: number;
  /** The purchase price of the units held at the end. */
  invested_capital: number;
  /** The change of the difference between value and purchase price. */
  price_gains: number;
  realized_gains: number;
  relative_return: number;
  taxes: number;
}

interface Day {
  begin: number;
  end: number;
  flows: DayFlows;
  /** The purchase price of the units held at the end. */
  invested: Decimal;
  totals: Totals | undefined;
}

/** One point for each day until yesterday. The first ones may be known already. */
export function tellHistory(
  ledger: Ledger,
  returnFlows: Map<number, Flow[]>,
  known: readonly PerformancePoint[] = [],
): PerformancePoint[] {
  const { closes, days, firstDay } = ledger;
  const start = firstDay + known.length;
  let invested = 0n;
  for (const [day, totals] of days) {
    invested += day < start ? totals.invested : 0n;
  }
  const news = Array.from(closes.subarray(known.length), (end, index) => {
    const day = start + index;
    const totals = days.get(day);
    invested += totals?.invested ?? 0n;
    const begin = closes[day - firstDay - 1] ?? 0;
    const flows = sumUpDay(returnFlows.get(day) ?? []);
    return tellDay(day, { begin, end, flows, invested, totals });
  });
  return [...known, ...news];
}

export function tellDay(
  day: number,
  { begin, end, flows, invested, totals }: Day,
): PerformancePoint {
  const sums = totals ?? NOTHING;
  return {
    costs: toNumber(sums.costs),
    coupons: toNumber(sums.coupons),
    date: dayText(day),
    dividends: toNumber(sums.dividends),
    interests: toNumber(sums.interests),
    invested_capital: toNumber(invested),
    price_gains: end - begin - toNumber(sums.invested),
    realized_gains: toNumber(sums.realized),
    relative_return: dayReturn(begin, end, flows),
    taxes: toNumber(sums.taxes),
  };
}

const NOTHING = createTotals();
