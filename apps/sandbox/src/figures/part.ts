import { coverEntries } from './covered-entries.ts';
import { type Entry, readEntries, type Terms } from './entry.ts';
import type { Flow } from './flow.ts';
import { dropOf, type ListedIncome, listIncomes } from './income.ts';
import type { IncomeTax } from './income-tax.ts';
import { putInOrder } from './order.ts';
import { hasOwnPrice } from './own-price.ts';
import { type Position, workOutPosition } from './position.ts';
import type { Totals } from './totals.ts';
import type { Transaction } from './transaction.ts';

/** The figures of one instrument. */
export interface Part {
  /** The results of each transaction until today, in their order. */
  booked: Booked[];
  /** Whether the price comes from the transactions, so that a sale changes that of earlier days. */
  hasOwnPrice: boolean;
  incomes: ListedIncome[];
  /** The last day with a change. */
  lastDay: number;
  /** Undefined while all transactions are in the future. */
  position: Position | undefined;
  start: Entry;
  symbol: string;
}

interface Booked {
  flow: Flow;
  /** The flow of a dividend, on the day on which the price dropped. */
  returnFlow: Flow;
  totals: Totals;
  transaction: Transaction;
}

/** In the order of their first transactions. */
export function workOutParts(
  transactions: readonly Transaction[],
  terms: Terms,
  tax: IncomeTax,
): Part[] {
  const entries = readEntries(transactions, terms, tax);
  const groups = Map.groupBy(entries, ({ transaction }) => transaction.isin);
  return Array.from(groups.values(), (own) => workOutPart(own, terms));
}

function workOutPart(entries: readonly Entry[], terms: Terms): Part {
  const { cover, prices } = terms;
  const [start] = entries as [Entry];
  const ordered = putInOrder(entries, prices.market.find(start.transaction.isin)?.splits);
  const own = cover ? coverEntries(ordered, terms, cover) : ordered;
  const past: [Entry, Totals][] = [];
  const position = workOutPosition(own, terms, (...brought) => past.push(brought));
  const booked = past.map(([entry, totals]): Booked => {
    const { day, kind, time, transaction } = entry;
    const isPurchase = kind.effect === 'buy' || kind.effect === 'gift';
    const flow = { amount: totals.flow, day, isPurchase, time };
    const drop = position && kind.effect === 'income' && dropOf(entry, position, terms);
    return { flow, returnFlow: { ...flow, ...drop }, totals, transaction };
  });
  return {
    booked,
    hasOwnPrice: hasOwnPrice(start.transaction.isin, terms),
    incomes: listIncomes(own, position, terms),
    lastDay: booked.reduce(
      (last, { flow, returnFlow }) => Math.max(last, flow.day, returnFlow.day),
      0,
    ),
    position,
    start,
    symbol: start.transaction.isin,
  };
}

/** The first day on which two versions of the same instruments differ. */
export function firstDifference(before: readonly Part[], now: readonly Part[]): number {
  const [old, present] = [before, now].map((parts) => parts.flatMap(({ booked }) => booked)) as [
    Booked[],
    Booked[],
  ];
  const isMissingIn = (others: readonly Booked[]) => {
    const days = new Map(
      others.map(({ returnFlow, transaction }) => [transaction, returnFlow.day]),
    );
    return ({ returnFlow, transaction }: Booked) => days.get(transaction) !== returnFlow.day;
  };
  const wholes = [...before, ...now].filter((part) => part.hasOwnPrice);
  return [...old.filter(isMissingIn(present)), ...present.filter(isMissingIn(old))].reduce(
    (first, { flow, returnFlow }) => Math.min(first, flow.day, returnFlow.day),
    Math.min(...wholes.map(({ start }) => start.day)),
  );
}
