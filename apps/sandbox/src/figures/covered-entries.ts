import { type Decimal, decimal, keepDigits, ONE, portion, times, toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';
import { exDayOf } from './income.ts';
import { hasOwnPrice } from './own-price.ts';
import { type DatedSplit, splitsBetween } from './splits.ts';
import { countUnits } from './unit-count.ts';

/**
 * Numbers for viewers are rounded to four digits. Prices are public, and owners hold whole shares,
 * so exact numbers or exact ratios would reveal the real ones.
 */
const DIGITS = 4;

/**
 * The entries of one instrument for viewers of a covered portfolio. All figures for viewers are
 * computed from these entries, so that they agree and reveal nothing more.
 */
export function coverEntries(entries: readonly Entry[], terms: Terms, cover: number): Entry[] {
  const factor = decimal(cover);
  const hide = (amount: Decimal) => keepDigits(times(amount, factor), DIGITS);
  const hidden = entries.map((entry) => ({
    ...entry,
    amount: hide(entry.amount),
    // Without fees, because their amounts are known and would reveal the factor.
    costs: 0n,
    taxes: {
      due: hide(entry.taxes.due),
      full: hide(entry.taxes.full),
      recorded: hide(entry.taxes.recorded),
    },
  }));
  const symbol = entries[0]?.transaction.isin ?? '';
  return hasOwnPrice(symbol, terms)
    ? coverThing(entries, hidden, terms, hide)
    : coverUnits(entries, hidden, terms, hide);
}

/**
 * After each entry, the number of held units is rounded. The price of one unit stays the real one.
 */
function coverUnits(
  entries: readonly Entry[],
  hidden: readonly Entry[],
  terms: Terms,
  hide: (units: Decimal) => Decimal,
): Entry[] {
  const { calendar, prices, today } = terms;
  const splits = prices.market.find(entries[0]?.transaction.isin ?? '')?.splits;
  const count = countUnits(splits);
  /** The held units, real and covered, both in today's units. */
  const steps: { covered: Decimal; held: Decimal; time: number }[] = [];

  /** The real dividend per unit, for the covered number of units. */
  function coverIncome(entry: Entry): Decimal | undefined {
    const start = calendar.startOf(exDayOf(entry, terms) ?? entry.day);
    const owned = steps.filter(({ held }) => held > 0n);
    const step = owned.findLast(({ time }) => time < start) ?? owned[0];
    return step && times(keepDigits(portion(ONE, entry.amount, step.held), DIGITS), step.covered);
  }

  return entries.map((entry, index) => {
    const known = hidden[index] ?? entry;
    if (entry.kind.effect === 'income') {
      return { ...known, amount: coverIncome(entry) ?? known.amount, units: ONE };
    }
    const later = unitsMade(splitsBetween(splits, entry.day, today));
    const held = times(count.book(entry), later);
    const covered = hide(held);
    const former = steps.at(-1)?.covered ?? 0n;
    steps.push({ covered, held, time: entry.time });
    const change = portion(ONE, covered, later) - portion(ONE, former, later);
    const units = entry.kind.effect === 'sell' ? -change : change;
    const priceOf = (amount: Decimal) => entry.units && portion(amount, units, entry.units);
    const amount =
      entry.kind.effect === 'earn'
        ? priceOf(entry.amount - entry.costs - entry.taxes.due) + known.costs + known.taxes.due
        : priceOf(entry.amount);
    return { ...known, amount, units };
  });
}

/**
 * A custom instrument, such as a flat, always has one unit. Viewers can guess the real number, so a
 * multiple of it would reveal the factor.
 */
function coverThing(
  entries: readonly Entry[],
  hidden: readonly Entry[],
  { today }: Terms,
  hide: (amount: Decimal) => Decimal,
): Entry[] {
  const count = countUnits();
  const held = entries.map((entry) => count.book(entry));
  const now = held[entries.findLastIndex(({ day }) => day <= today)];
  // If all units were sold, the first number of units counts as one.
  const whole = sizeOf(now || held.find((units) => units !== 0n) || ONE);
  const partOn = (index: number) => portion(ONE, held[index] ?? 0n, whole);
  return hidden.map((entry, index) => {
    const { kind, transaction } = entry;
    const { current_price } = transaction;
    const price = current_price && toNumber(hide(times(decimal(current_price), whole)));
    const change = partOn(index) - partOn(index - 1);
    return {
      ...entry,
      transaction: { ...transaction, current_price: price ? String(price) : null },
      units: kind.effect === 'income' ? ONE : kind.effect === 'sell' ? -change : change,
    };
  });
}

function sizeOf(units: Decimal): Decimal {
  return units < 0n ? -units : units;
}

/** The number of units that one unit has become through splits. */
function unitsMade(splits: readonly DatedSplit[]): Decimal {
  return splits.reduce((units, { ratio }) => times(units, decimal(ratio)), ONE);
}
