import { addMonths, dayNumber } from '../calendar.ts';
import { isForecast } from '../market/dividends.ts';
import type { Dividend } from '../market/instrument.ts';
import { decimal, toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';
import type { IncomeTax, Taxes } from './income-tax.ts';
import { ownPriceOn } from './own-price.ts';
import type { Position } from './position.ts';

/** A dividend or a coupon, recorded or forecasted. */
export interface Income {
  symbol: string;
  /** Gross. */
  amount: number;
  exDay: number;
  /** The difference to a year earlier; 0 without a former dividend. */
  growth: number;
  isCoupon: boolean;
  isForecast: boolean;
  payDay: number;
  /** The price of one unit on the pay day, or now for future dividends. */
  price: number;
  taxes: Taxes;
  /** The units held at the beginning of the ex-day. */
  units: number;
}

/** A dividend whose taxes may not be computed yet. */
export type ListedIncome = Omit<Income, 'taxes'> & { taxes?: Taxes };

/**
 * An entered dividend can be this many days away from the pay day, because users enter the day on
 * which they noticed it.
 */
export const DAYS_AROUND_PAY_DATE = 7;
/** Half a quarter, because companies don't pay on the same date each year. */
const DAYS_AROUND_ANNIVERSARY = 45;

/** The recorded and forecasted dividends of an instrument. */
export function listIncomes(
  entries: readonly Entry[],
  position: Position | undefined,
  terms: Terms,
): ListedIncome[] {
  const recorded = entries
    .filter(({ kind }) => kind.income && kind.income !== 'interests')
    .map((entry) => readIncome(entry, position, terms));
  const incomes = position ? [...recorded, ...expectIncomes(position, recorded, terms)] : recorded;
  return incomes.map((income) => ({ ...income, growth: growthOf(income, incomes) }));
}

/**
 * Computes the taxes of forecasted dividends. The allowance of a year is used for the first
 * payments of all instruments. If the last payment had recorded taxes, the next one gets the same
 * rate.
 */
export function taxExpected(incomes: readonly ListedIncome[], tax: IncomeTax): Income[] {
  const shares = new Map<string, number>();
  return sortIncomes([...incomes]).map((income) => {
    const { symbol, amount, payDay, taxes } = income;
    if (taxes) {
      shares.set(symbol, amount && Math.min(toNumber(taxes.recorded) / amount, 1));
      return { ...income, taxes };
    }
    const withheld = decimal(amount * (shares.get(symbol) ?? 0));
    return { ...income, taxes: tax(decimal(amount), withheld, payDay) };
  });
}

export function sortIncomes<Listed extends ListedIncome>(incomes: Listed[]): Listed[] {
  return incomes.sort(
    (one, other) =>
      one.payDay - other.payDay ||
      Number(one.symbol > other.symbol) - Number(one.symbol < other.symbol),
  );
}

function readIncome(entry: Entry, position: Position | undefined, terms: Terms): Income {
  const { amount, day, kind, taxes, transaction, units } = entry;
  const exDay = exDayOf(entry, terms) ?? day;
  return {
    symbol: transaction.isin,
    amount: toNumber(amount),
    exDay,
    growth: 0,
    isCoupon: kind.income === 'coupons',
    isForecast: false,
    payDay: day,
    price: priceOn(transaction.isin, day, position, terms),
    taxes,
    units: unitsAtStart(position, exDay, terms) || toNumber(units),
  };
}

/** The forecasted dividends of a position, without those that were recorded already. */
function expectIncomes(
  position: Position,
  recorded: readonly Income[],
  terms: Terms,
): ListedIncome[] {
  const { prices, today } = terms;
  const { symbol } = position;
  const isRecorded = (payDay: number) =>
    recorded.some((income) => Math.abs(income.payDay - payDay) <= DAYS_AROUND_PAY_DATE);
  return (prices.market.find(symbol)?.dividends ?? []).flatMap((dividend): ListedIncome[] => {
    const exDay = dayNumber(dividend.ex_date);
    const payDay = dayNumber(dividend.pay_date);
    const units = unitsAtStart(position, exDay, terms);
    // On the pay day, the dividend may not have been entered yet.
    if (payDay < today || !units || isRecorded(payDay)) {
      return [];
    }
    const rate = prices.exchange.rateOn(dividend.currency, prices.currency, today);
    const amount = dividend.amount * units * rate;
    return [
      {
        symbol,
        amount,
        exDay,
        growth: 0,
        isCoupon: false,
        isForecast: isForecast(exDay, today),
        payDay,
        price: priceOn(symbol, payDay, position, terms),
        units,
      },
    ];
  });
}

/**
 * The day on which a dividend counts for the return: its ex-day, when the price drops. If no units
 * were held then, it is the day of the entry, or that of the last sale if all units were sold
 * before.
 */
export function dropOf(
  entry: Entry,
  position: Position,
  terms: Terms,
): { day: number; time: number } {
  const { calendar } = terms;
  const exDay = exDayOf(entry, terms);
  if (exDay !== undefined && unitsAtStart(position, exDay, terms)) {
    return { day: exDay, time: calendar.startOf(exDay) };
  }
  const steps = position.timelines.flat();
  const lastHeld = steps.findLastIndex(({ day, units }) => day <= entry.day && units > 0);
  const gone = lastHeld < 0 ? undefined : steps[lastHeld + 1];
  const { day, time } = gone && gone.day < entry.day ? gone : entry;
  return { day, time };
}

export function exDayOf({ day, transaction }: Entry, { prices }: Terms): number | undefined {
  const dividends = prices.market.find(transaction.isin)?.dividends ?? [];
  const payDay = ({ pay_date }: Dividend) => dayNumber(pay_date);
  const dividend = nearest(dividends, day, DAYS_AROUND_PAY_DATE, payDay);
  return dividend && dayNumber(dividend.ex_date);
}

function growthOf({ amount, payDay }: ListedIncome, incomes: readonly ListedIncome[]): number {
  const anniversary = addMonths(payDay, -12);
  const earlier = nearest(incomes, anniversary, DAYS_AROUND_ANNIVERSARY, (other) => other.payDay);
  return earlier ? amount - earlier.amount : 0;
}

function nearest<Item>(
  items: readonly Item[],
  day: number,
  distance: number,
  dayOf: (item: Item) => number,
): Item | undefined {
  let found: Item | undefined;
  let least = distance;
  for (const item of items) {
    const days = Math.abs(dayOf(item) - day);
    if (days <= least) {
      found = item;
      least = days;
    }
  }
  return found;
}

/** The units at the beginning of a day, after its splits and before its trades. */
export function unitsAtStart(
  position: Position | undefined,
  day: number,
  { calendar }: Terms,
): number {
  const start = calendar.startOf(day);
  const steps = position?.timelines.flat() ?? [];
  return steps.findLast(({ time }) => time < start)?.units ?? 0;
}

function priceOn(
  symbol: string,
  day: number,
  position: Position | undefined,
  terms: Terms,
): number {
  const past = Math.min(day, terms.today - 1);
  return (
    terms.prices.closeOn(symbol, past) ??
    (position ? ownPriceOn(position.ownPrice, past, terms) : 0)
  );
}
