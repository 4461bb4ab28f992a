import { BASELINES } from '../market/periods.ts';
import type { Book } from './book.ts';
import { toNumber } from './decimal.ts';
import { valuesAt } from './valuation.ts';

export interface SeriesPoint {
  /** The money that the owner has paid in since the first point, minus withdrawals. */
  cash_in: number;
  timestamp: string;
  value: number;
}

const MINUTE_MS = 60_000;
/** The steps of short periods; others have one row for each day. */
const STEPS = new Map([
  ['intraday', 10 * MINUTE_MS],
  ['week', 60 * MINUTE_MS],
  ['month', 240 * MINUTE_MS],
]);
/** The maximum number of rows of a chart. */
const MOST_DAYS = 500;

interface Row {
  time: number;
  value: number;
}

/**
 * The values from the baseline of the period until now, in ascending order; empty without holdings.
 */
export function readSeries(book: Book, period: string, value: number, now: number): SeriesPoint[] {
  const { closes, firstDay, terms } = book;
  const baseline = BASELINES.get(period)?.(terms.today) ?? Number.POSITIVE_INFINITY;
  const baseDay = Math.max(baseline, firstDay - 1);
  const base = closes[baseDay - firstDay] ?? 0;
  const flows = book.flows.filter(({ day }) => day > baseDay);
  if (!base && !flows.length) {
    return [];
  }
  // Without earlier holdings, the period begins with the first purchase. If a wrong clock has put
  // that into the future, an earlier time is used, because a chart needs two different times.
  const purchase = base ? undefined : flows.find(({ isPurchase }) => isPurchase);
  const first: Row = purchase
    ? { time: Math.min(purchase.time, now - 1000), value: toNumber(purchase.amount) }
    : { time: terms.calendar.endOf(baseDay), value: base };
  const step = STEPS.get(period);
  const past = step ? listMoments(book, baseDay, step, now) : listDays(book, baseDay);
  const later = flows.filter((flow) => flow !== purchase);

  let cashIn = 0n;
  let next = 0;
  const rows = [...past.filter(({ time }) => time > first.time), { time: now, value }];
  return [
    toPoint(first, 0),
    ...rows.map((row, index) => {
      // Transactions later today are included, as in the total.
      const until = index === rows.length - 1 ? Number.POSITIVE_INFINITY : row.time;
      for (; later[next] && (later[next]?.time ?? 0) <= until; next += 1) {
        cashIn += later[next]?.amount ?? 0n;
      }
      return toPoint(row, toNumber(cashIn));
    }),
  ];
}

function listDays({ closes, firstDay, terms }: Book, baseDay: number): Row[] {
  const days = terms.today - baseDay - 1;
  const step = Math.ceil(days / MOST_DAYS);
  return Array.from({ length: Math.floor(days / (step || 1)) }, (_, index) => {
    const day = baseDay + 1 + index * step;
    return { time: terms.calendar.endOf(day), value: closes[day - firstDay] ?? 0 };
  });
}

function listMoments(book: Book, baseDay: number, step: number, now: number): Row[] {
  const start = book.terms.calendar.startOf(baseDay + 1);
  const times = Array.from(
    { length: Math.ceil((now - start) / step) },
    (_, index) => start + index * step,
  );
  const values = valuesAt(book, times);
  return times.map((time, index) => ({ time, value: values[index] ?? 0 }));
}

/** Whole seconds, because charts need equal distances. */
function toPoint({ time, value }: Row, cash_in: number): SeriesPoint {
  return { cash_in, timestamp: new Date(Math.floor(time / 1000) * 1000).toISOString(), value };
}
