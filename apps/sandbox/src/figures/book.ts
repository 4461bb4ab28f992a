import type { Terms } from './entry.ts';
import { type DayFlows, type Flow, sortFlows, sumUpDay } from './flow.ts';
import { type PerformancePoint, tellHistory } from './history.ts';
import { sortIncomes, taxExpected } from './income.ts';
import { createIncomeTax } from './income-tax.ts';
import type { Ledger } from './ledger.ts';
import { ownPriceOn } from './own-price.ts';
import { firstDifference, type Part, workOutParts } from './part.ts';
import type { Position } from './position.ts';
import { addToDay } from './totals.ts';
import type { Transaction } from './transaction.ts';

/**
 * The figures of a portfolio until yesterday's close. They are computed again when a transaction
 * changes or a new day begins. In between, only the latest prices are added.
 */
export interface Book extends Ledger {
  /** A point for each day before today. */
  history: PerformancePoint[];
  terms: Terms;
  todayFlows: DayFlows;
}

/** The book of a single portfolio, with parts that the next version can reuse. */
export interface PortfolioBook extends Book {
  parts: readonly Part[];
  transactions: readonly Transaction[];
}

/**
 * Reuses the parts of a `former` book with the same day and parameters that a change doesn't
 * affect: the other instruments, and earlier days.
 */
export function workOutBook(
  transactions: readonly Transaction[],
  terms: Terms,
  former?: PortfolioBook,
): PortfolioBook {
  const { cover, prices, taxes, today } = terms;
  // Without the allowance, because its amount is known and would reveal the factor of the cover.
  const tax = createIncomeTax(cover ? { ...taxes, allowance: 0 } : taxes, prices, today);
  // With a tax allowance, one dividend can change the taxes of all others, so nothing is reused.
  const known = taxes.rate ? undefined : former;
  const changed = findChanged(known?.transactions ?? [], transactions);
  const fresh = workOutParts(
    transactions.filter(({ isin }) => changed.has(isin)),
    terms,
    tax,
  );
  const isKept = ({ symbol }: { symbol: string }) => !changed.has(symbol);
  const { false: gone = [], true: kept = [] } = Object.groupBy(known?.parts ?? [], (part) =>
    String(isKept(part)),
  );
  const parts = [...kept, ...fresh].sort((one, other) => one.start.time - other.start.time);
  const since = firstDifference(gone, fresh);
  const expected = taxExpected(
    fresh.flatMap(({ incomes }) => incomes),
    tax,
  );
  const ledger = {
    ...addParts(parts, terms, { former: known, since }),
    incomes: sortIncomes([...(known?.incomes.filter(isKept) ?? []), ...expected]),
  };
  const past = known?.history.slice(0, Math.max(since - known.firstDay, 0));
  return { ...closeBook(ledger, terms, past), parts, transactions };
}

/** The symbols of transactions that are only in one of the two lists. */
function findChanged(
  before: readonly Transaction[],
  now: readonly Transaction[],
): ReadonlySet<string> {
  let same = 0;
  while (before[same] && before[same] === now[same]) {
    same += 1;
  }
  const rest = new Set(before.slice(same)).symmetricDifference(new Set(now.slice(same)));
  return new Set(Array.from(rest, ({ isin }) => isin));
}

/** Adds up all parts. Days before `since` are taken from the former book. */
function addParts(
  parts: readonly Part[],
  terms: Terms,
  { former, since }: { former: Ledger | undefined; since: number },
): Omit<Ledger, 'incomes'> {
  const { today } = terms;
  const isOld = ({ day }: Flow) => day < since;
  const keep = (flows: readonly Flow[] = []) => flows.slice(0, flows.findLastIndex(isOld) + 1);
  const flows: Flow[] = [];
  const returnFlows: Flow[] = [];
  const firstDay = Math.min(parts[0]?.start.day ?? today, today);
  const closes = new Float64Array(today - firstDay);
  closes.set(former?.closes.subarray(0, Math.max(since - firstDay, 0)) ?? []);
  const days = new Map([...(former?.days ?? [])].filter(([day]) => day < since));
  for (const { booked, lastDay, position } of parts) {
    for (const { flow, returnFlow, totals } of lastDay < since ? [] : booked) {
      if (!isOld(flow)) {
        addToDay(days, flow.day, totals);
        flows.push(flow);
      }
      if (!isOld(returnFlow)) {
        returnFlows.push(returnFlow);
      }
    }
    if (position) {
      addCloses({ closes, firstDay }, position, terms, since);
    }
  }
  return {
    closes,
    days,
    firstDay,
    flows: [...keep(former?.flows), ...sortFlows(flows)],
    positions: parts.flatMap(({ position }) => position ?? []),
    returnFlows: [...keep(former?.returnFlows), ...sortFlows(returnFlows)],
  };
}

function addCloses(
  { closes, firstDay }: Pick<Ledger, 'closes' | 'firstDay'>,
  position: Position,
  terms: Terms,
  since: number,
) {
  const { prices, today } = terms;
  const {
    symbol,
    timelines: [steps = []],
  } = position;
  const { first, values } = prices.closes(symbol, steps[0]?.day ?? today, today);
  const recent = steps.slice(
    Math.max(
      steps.findLastIndex(({ day }) => day <= since),
      0,
    ),
  );
  for (const [index, { day, ownPrice, units }] of recent.entries()) {
    const end = Math.min(recent[index + 1]?.day ?? today, today);
    for (let past = Math.max(day, since); units && past < end; past += 1) {
      const close = values[past - first] ?? Number.NaN;
      const value = units * (Number.isNaN(close) ? ownPriceOn(ownPrice, past, terms) : close);
      closes[past - firstDay] = (closes[past - firstDay] ?? 0) + value;
    }
  }
}

/** Adds the history. Its first days may be known already. */
export function closeBook(
  ledger: Ledger,
  terms: Terms,
  past: readonly PerformancePoint[] = [],
): Book {
  const known = ledger.returnFlows.findLastIndex(({ day }) => day < ledger.firstDay + past.length);
  const returnFlows = Map.groupBy(ledger.returnFlows.slice(known + 1), ({ day }) => day);
  return {
    ...ledger,
    history: tellHistory(ledger, returnFlows, past),
    terms,
    todayFlows: sumUpDay(returnFlows.get(terms.today) ?? []),
  };
}
