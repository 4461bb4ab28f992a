import { coverEntries } from './covered-entries.ts';
import { type Entry, readEntries, type Terms } from './entry.ts';
import { type DayFlows, type Flow, sortFlows, sumUpDay } from './flow.ts';
import { type PerformancePoint, tellHistory } from './history.ts';
import { dropOf, type ListedIncome, listIncomes, taxExpected } from './income.ts';
import { createIncomeTax } from './income-tax.ts';
import type { Ledger } from './ledger.ts';
import { putInOrder } from './order.ts';
import { ownPriceOn } from './own-price.ts';
import { type Position, workOutPosition } from './position.ts';
import { addToDay } from './totals.ts';
import type { Transaction } from './transaction.ts';

/**
 * A portfolio worked out until today. It is made when a transaction changes or a new day begins;
 * in between only the newest prices are laid over it.
 */
export interface Book extends Ledger {
  /** A point for each day before today. */
  history: PerformancePoint[];
  terms: Terms;
  todayFlows: DayFlows;
}

export function workOutBook(transactions: readonly Transaction[], terms: Terms): Book {
  const { cover, prices, taxes, today } = terms;
  // Everybody knows what the law leaves free, and could compare it with what was left free here.
  const tax = createIncomeTax(cover ? { ...taxes, allowance: 0 } : taxes, prices, today);
  const entries = readEntries(transactions, terms, tax);
  const firstDay = Math.min(entries[0]?.day ?? terms.today, terms.today);
  const ledger: Ledger = {
    closes: new Float64Array(terms.today - firstDay),
    days: new Map(),
    firstDay,
    flows: [],
    incomes: [],
    positions: [],
    returnFlows: [],
  };
  const incomes: ListedIncome[] = [];
  for (const [symbol, same] of Map.groupBy(entries, ({ transaction }) => transaction.isin)) {
    const ordered = putInOrder(same, prices.market.find(symbol)?.splits);
    const own = cover ? coverEntries(ordered, terms, cover) : ordered;
    const booked: [Entry, Flow][] = [];
    const position = workOutPosition(own, terms, (entry, totals) => {
      addToDay(ledger.days, entry.day, totals);
      const { day, kind, time } = entry;
      const isPurchase = kind.effect === 'buy' || kind.effect === 'gift';
      booked.push([entry, { amount: totals.flow, day, isPurchase, time }]);
    });
    incomes.push(...listIncomes(own, position, terms));
    if (position) {
      ledger.positions.push(position);
      addCloses(ledger, position, terms);
      for (const [entry, flow] of booked) {
        ledger.flows.push(flow);
        ledger.returnFlows.push(
          entry.kind.effect === 'income' ? { ...flow, ...dropOf(entry, position, terms) } : flow,
        );
      }
    }
  }
  ledger.incomes = taxExpected(incomes, tax);
  return closeBook(ledger, terms);
}

export function closeBook(ledger: Ledger, terms: Terms): Book {
  ledger.incomes.sort((one, other) => one.payDay - other.payDay);
  sortFlows(ledger.flows);
  sortFlows(ledger.returnFlows);
  const returnFlows = Map.groupBy(ledger.returnFlows, ({ day }) => day);
  return {
    ...ledger,
    history: tellHistory(ledger, returnFlows),
    terms,
    todayFlows: sumUpDay(returnFlows.get(terms.today) ?? []),
  };
}

function addCloses({ closes, firstDay }: Ledger, position: Position, terms: Terms) {
  const { prices, today } = terms;
  const {
    symbol,
    timelines: [steps = []],
  } = position;
  const { first, values } = prices.closes(symbol, steps[0]?.day ?? today, today);
  for (const [index, { day, ownPrice, units }] of steps.entries()) {
    const end = Math.min(steps[index + 1]?.day ?? today, today);
    for (let past = day; units && past < end; past += 1) {
      const close = values[past - first] ?? Number.NaN;
      const value = units * (Number.isNaN(close) ? ownPriceOn(ownPrice, past, terms) : close);
      closes[past - firstDay] = (closes[past - firstDay] ?? 0) + value;
    }
  }
}
