import type { Book, Ledger } from './book.ts';
import { dayText } from './calendar.ts';
import { type Decimal, toNumber } from './decimal.ts';
import { type DayFlows, dayReturn, type Flow, sumUpDay } from './flow.ts';
import { createTotals, type Totals } from './totals.ts';

/** What a day or a month brought. Amounts are gross. */
export interface PerformancePoint {
  costs: number;
  coupons: number;
  /** The last day. */
  date: string;
  dividends: number;
  interests: number;
  /** The purchase price of what is held at the end. */
  invested_capital: number;
  /** The change of what it is worth beyond that. */
  price_gains: number;
  realized_gains: number;
  relative_return: number;
  taxes: number;
}

export interface Performance {
  /** Today; null without anything that could have earned. */
  real_time: { beginning_value: number; buys: number; sells: number; twr: number } | null;
  timeseries: PerformancePoint[];
}

interface Day {
  begin: number;
  end: number;
  flows: DayFlows;
  /** The purchase price of what is held at the end. */
  invested: Decimal;
  totals: Totals | undefined;
}

/** One point for each day until yesterday. */
export function tellHistory(ledger: Ledger, returnFlows: Map<number, Flow[]>): PerformancePoint[] {
  const { closes, days, firstDay } = ledger;
  let invested = 0n;
  return Array.from(closes, (end, index) => {
    const day = firstDay + index;
    const totals = days.get(day);
    invested += totals?.invested ?? 0n;
    const flows = sumUpDay(returnFlows.get(day) ?? []);
    return tellDay(day, { begin: closes[index - 1] ?? 0, end, flows, invested, totals });
  });
}

/** Without an interval there is a point a day. */
export function readPerformance(book: Book, value: number, interval?: 'month' | null): Performance {
  const { closes, days, history, positions, terms, todayFlows: flows } = book;
  if (!positions.length) {
    return { real_time: null, timeseries: [] };
  }
  const begin = closes.at(-1) ?? 0;
  const invested = positions.reduce((sum, { purchasePrice }) => sum + purchasePrice, 0n);
  const totals = days.get(terms.today);
  const today = tellDay(terms.today, { begin, end: value, flows, invested, totals });
  const timeseries = [...history, today];
  return {
    real_time:
      begin + flows.buys ? { beginning_value: begin, ...flows, twr: today.relative_return } : null,
    timeseries: interval === 'month' ? joinMonths(timeseries) : timeseries,
  };
}

function tellDay(day: number, { begin, end, flows, invested, totals }: Day): PerformancePoint {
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

function joinMonths(points: readonly PerformancePoint[]): PerformancePoint[] {
  return [...Map.groupBy(points, ({ date }) => date.slice(0, 7)).values()].map((month) =>
    month.reduce((sum, point) => ({
      costs: sum.costs + point.costs,
      coupons: sum.coupons + point.coupons,
      date: point.date,
      dividends: sum.dividends + point.dividends,
      interests: sum.interests + point.interests,
      invested_capital: point.invested_capital,
      price_gains: sum.price_gains + point.price_gains,
      realized_gains: sum.realized_gains + point.realized_gains,
      relative_return: (1 + sum.relative_return) * (1 + point.relative_return) - 1,
      taxes: sum.taxes + point.taxes,
    })),
  );
}
