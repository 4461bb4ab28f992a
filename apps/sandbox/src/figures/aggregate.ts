import { type Book, closeBook } from './book.ts';
import { toNumber } from './decimal.ts';
import type { Terms } from './entry.ts';
import { sortFlows } from './flow.ts';
import { sortIncomes } from './income.ts';
import { type OwnPrice, ownPriceOn } from './own-price.ts';
import type { Position } from './position.ts';
import { addToDay, addTotals, createTotals, type Totals } from './totals.ts';

/** Adds up the figures of several portfolios, each of which was computed alone. */
export function addBooks(books: readonly Book[], terms: Terms): Book {
  const firstDay = Math.min(terms.today, ...books.map((book) => book.firstDay));
  const closes = new Float64Array(terms.today - firstDay);
  const days = new Map<number, Totals>();
  for (const book of books) {
    for (const [index, value] of book.closes.entries()) {
      const place = book.firstDay - firstDay + index;
      closes[place] = (closes[place] ?? 0) + value;
    }
    for (const [day, totals] of book.days) {
      addToDay(days, day, totals);
    }
  }
  const positions = Map.groupBy(
    books.flatMap((book) => book.positions),
    ({ symbol }) => symbol,
  );
  return closeBook(
    {
      closes,
      days,
      firstDay,
      flows: sortFlows(books.flatMap(({ flows }) => flows)),
      incomes: sortIncomes(books.flatMap(({ incomes }) => incomes)),
      positions: [...positions.values()].map((same) =>
        same.reduce((one, other) => addPositions(one, other, terms)),
      ),
      returnFlows: sortFlows(books.flatMap(({ returnFlows }) => returnFlows)),
    },
    terms,
  );
}

function addPositions(one: Position, other: Position, terms: Terms): Position {
  const totals = createTotals();
  addTotals(totals, one.totals);
  addTotals(totals, other.totals);
  const isHeldByOne = one.units > 0n !== other.units > 0n;
  const holder = other.units > one.units ? other : one;
  const [opened = ''] = [one.opened, other.opened].sort();
  const closed = [one.closed, other.closed].filter((time) => time !== null).sort();
  return {
    ...holder,
    closed: closed.length === 2 ? (closed[1] ?? null) : null,
    dayBase: one.dayBase + other.dayBase,
    opened,
    ownPrice: addOwnPrices(one, other, terms),
    purchasePrice: one.purchasePrice + other.purchasePrice,
    realizedPurchasePrice: one.realizedPurchasePrice + other.realizedPurchasePrice,
    realizedSellingPrice: one.realizedSellingPrice + other.realizedSellingPrice,
    timelines: [...one.timelines, ...other.timelines],
    totals,
    trades: one.trades + other.trades,
    // Negative units in one portfolio don't reduce those of another.
    units: isHeldByOne ? holder.units : one.units + other.units,
  };
}

/**
 * Portfolios can have different prices for a custom instrument. Their average, weighted by units,
 * gives the same total value.
 */
function addOwnPrices(one: Position, other: Position, terms: Terms): OwnPrice {
  const [price, otherPrice] = [one, other].map(({ ownPrice }) => ({
    time: ownPrice.time,
    value: ownPriceOn(ownPrice, terms.today, terms),
  })) as [OwnPrice, OwnPrice];
  const newer = otherPrice.time > price.time ? otherPrice : price;
  const [units, otherUnits] = [one, other].map((position) =>
    Math.max(toNumber(position.units), 0),
  ) as [number, number];
  const all = units + otherUnits;
  return all
    ? { ...newer, value: (units * price.value + otherUnits * otherPrice.value) / all }
    : newer;
}
