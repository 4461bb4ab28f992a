import { type Decimal, decimal, keepDigits, ONE, portion, times, toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';
import { exDayOf } from './income.ts';
import { type DatedSplit, splitsBetween } from './splits.ts';
import { countUnits } from './unit-count.ts';

/**
 * Prices are public, and people hold whole shares and pay whole cents: exact numbers, or only the
 * exact ratio of two, would tell the real ones.
 */
const DIGITS = 4;

/**
 * One instrument's entries, in their order, as viewers of a covered portfolio may know them. All
 * that they see is worked out from these, so that it adds up, and nothing tells more than another.
 */
export function coverEntries(entries: readonly Entry[], terms: Terms, cover: number): Entry[] {
  const factor = decimal(cover);
  const hide = (amount: Decimal) => keepDigits(times(amount, factor), DIGITS);
  const hidden = entries.map((entry) => ({
    ...entry,
    amount: hide(entry.amount),
    // Brokers take the same for every trade, and everybody knows how much.
    costs: 0n,
    taxes: {
      due: hide(entry.taxes.due),
      full: hide(entry.taxes.full),
      recorded: hide(entry.taxes.recorded),
    },
  }));
  const symbol = entries[0]?.transaction.isin ?? '';
  return terms.prices.closeOn(symbol, terms.today) === undefined
    ? coverThing(entries, hidden, terms, hide)
    : coverUnits(entries, hidden, terms, hide);
}

/** After each entry a rounded number of units is held, at the price that was really paid. */
function coverUnits(
  entries: readonly Entry[],
  hidden: readonly Entry[],
  terms: Terms,
  hide: (units: Decimal) => Decimal,
): Entry[] {
  const { calendar, prices, today } = terms;
  const splits = prices.market.find(entries[0]?.transaction.isin ?? '')?.splits;
  const count = countUnits(splits);
  /** What was held, really and for viewers, both as counted today. */
  const steps: { covered: Decimal; held: Decimal; time: number }[] = [];

  /** What one unit brought, for the units that viewers know of. */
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

/** A thing without a public price is one unit: a watch is held once, as everybody can guess. */
function coverThing(
  entries: readonly Entry[],
  hidden: readonly Entry[],
  { today }: Terms,
  hide: (amount: Decimal) => Decimal,
): Entry[] {
  const count = countUnits();
  const held = entries.map((entry) => count.book(entry));
  const now = held[entries.findLastIndex(({ day }) => day <= today)];
  // Sold or not, the number that there was says nothing.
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

/** What one unit has become by some splits. */
function unitsMade(splits: readonly DatedSplit[]): Decimal {
  return splits.reduce((units, { ratio }) => times(units, decimal(ratio)), ONE);
}
