/*
 * Turns a book into a series of performance points and a summary of today. The past points come
 * ready from `history`; today's is added from the last close, today's flows and the `value` that
 * the caller passes in. Months are joined last, so the current one includes today.
 */
import type { Book } from './book.ts';
import { type PerformancePoint, tellDay } from './history.ts';

export interface Performance {
  /** The performance of today; null without holdings. */
  real_time: { beginning_value: number; buys: number; sells: number; twr: number } | null;
  timeseries: PerformancePoint[];
}

/** Without an interval, there is one point for each day. */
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
  // Without a value at the last close or buys today, `real_time` is null, but the series still
  // ends with today's point.
  return {
    real_time:
      begin + flows.buys ? { beginning_value: begin, ...flows, twr: today.relative_return } : null,
    timeseries: interval === 'month' ? joinMonths(timeseries) : timeseries,
  };
}

/**
 * Amounts add up, `date` and `invested_capital` are those of the month's last point, and returns
 * are chained: 10% and then 10% give 1.1 * 1.1 - 1 = 21%. The points must be in the order of their
 * days.
 */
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
