import { isCurrency } from '../market/exchange-rates.ts';
import type { Market } from '../market/market.ts';
import {
  type Activity,
  type Amount,
  type Line,
  type Reading,
  UnreadableStatement,
} from './activity.ts';
import { toHundreds } from './bond-units.ts';
import { currenciesOf, findCommon } from './currencies.ts';
import { type DayOrder, readDay } from './dates.ts';
import { readNumber, takeApart } from './numbers.ts';
import { readHeading } from './words.ts';

/** What is known before a line is read. */
export interface Known {
  dayOrder: DayOrder | undefined;
  /** The latest on which anything can have happened. */
  lastDay: string;
  market: Market;
  usualSign: '.' | ',' | undefined;
}

/** Nothing was paid for these, or the statement needn't say how much. */
const WITHOUT_PRICE = ['receive', 'send', 'reward', 'staking'];

/** Enough for every cent, and few enough for the form in which they may be corrected. */
const CONVERTED_DIGITS = 6;

/** An activity without signs, which mostly only say in which direction something went. */
export function readActivity(
  line: Line,
  { symbol, type }: { symbol: string; type: string | undefined },
  { dayOrder, lastDay, market, usualSign }: Known,
) {
  const instrument = market.find(symbol);
  const datetime = readDay(line.date ?? '', dayOrder);
  if (!type) {
    throw new UnreadableStatement('Transactions of this type can’t be imported.');
  }
  if (line.isUnclear) {
    throw new UnreadableStatement('This transaction isn’t written as usual.');
  }
  if (!instrument) {
    throw new UnreadableStatement(symbol ? 'This ISIN isn’t known.' : 'The ISIN is missing.');
  }
  if (!datetime) {
    throw new UnreadableStatement('The date isn’t clear. Please write it like 2024-12-31.');
  }
  if (datetime > lastDay) {
    throw new UnreadableStatement('The date lies in the future.');
  }

  const parValue = type === 'dividend' ? 0 : Number(instrument.facts?.par_value ?? 0);
  const priced = parValue ? { ...line, price: line.price?.replace('%', '') } : line;
  const written = {
    fee: readAmount(line, 'fee', usualSign),
    price: readAmount(priced, 'price', usualSign),
    shares: readAmount(line, 'shares', usualSign),
    tax: readAmount(line, 'tax', usualSign),
    total: readAmount(line, 'total', usualSign),
  };
  const amounts = parValue && written.shares.value ? toHundreds(written, parValue) : written;
  const { fee, price, tax, total } = amounts;
  // Some tell of a dividend only how much was paid.
  const shares =
    amounts.shares.value || (type === 'dividend' && total.value ? 1 : failFor('shares'));
  if (!amounts.shares.units.every((unit) => isCount(unit, symbol))) {
    failFor('shares');
  }
  const paid = price.value ? price : total;
  if (!paid.value && !WITHOUT_PRICE.includes(type)) {
    failFor('price');
  }
  const named = line.currency?.trim()
    ? [line.currency.trim()]
    : written.shares.units.filter(isMoney);
  const common = readCurrency(unitsOf(paid), named, total.units, unitsOf(fee), unitsOf(tax));
  const convertTo = (currency: string | undefined, amount: Reading) => {
    const own = readCurrency(unitsOf(amount), named, common ? [common] : []);
    if (!own || !currency || own === currency) {
      return amount.value;
    }
    const rate = market.rate(own, currency, new Date(`${datetime}T12:00Z`));
    return Number((amount.value * rate).toFixed(CONVERTED_DIGITS));
  };
  const sum = shares * price.value;
  /** How far the shares at their price are from the total, which may hold the costs or not. */
  const findGap = (currency: string | undefined) => {
    const costs = convertTo(currency, fee) + convertTo(currency, tax);
    const gaps = [-costs, 0, costs].map((part) => sum + part - convertTo(currency, total));
    return Math.min(...gaps.map(Math.abs));
  };
  // Some write a price as its exchange does, without a currency, beside a total in the account's own.
  const isPriceBare = sum > 0 && price.units.length + named.length === 0 && total.value > 0;
  const isForeign =
    isPriceBare &&
    isCurrency(instrument.currency) &&
    findGap(instrument.currency) < findGap(common) / 2;
  const currency = isForeign ? instrument.currency : common;
  // An entry has one currency. Figures turn a fee back at the same rate, so it stays what was paid.
  const convert = (amount: Reading) => convertTo(currency, amount);
  const costs = { fee: convert(fee), tax: convert(tax) };
  if (sum && total.value && total.units.every(isMoney)) {
    // Of a dividend some tell what the share cost.
    const difference = Math.abs(sum - convert(total)) - costs.fee - costs.tax;
    if (difference > 1 + sum / 2) {
      throw new UnreadableStatement('Shares, price and total don’t fit together.');
    }
  }
  const activity: Omit<Activity, 'broker'> = {
    company: instrument.name,
    ...(currency && { currency }),
    datetime,
    ...costs,
    isin: symbol,
    price: price.value,
    shares,
    type,
  };
  return { activity, amounts };
}

function readAmount(line: Line, amount: Amount, usualSign: '.' | ',' | undefined): Reading {
  const written = takeApart(line[amount]?.trim() || '0') ?? failFor(amount);
  const value = readNumber(written.digits, usualSign);
  if (value === undefined && /^\d{1,3}[.,]\d{3}$/.test(written.digits)) {
    throw new UnreadableStatement(
      `The ${amount} can be read in two ways. Please write it like 1234 or 1.2340.`,
    );
  }
  return { ...written, value: value ?? failFor(amount) };
}

/** Nothing is nothing in every currency. */
const unitsOf = ({ units, value }: Reading) => (value ? units : []);

/** Pieces are counted in words or in the coin itself, but not in money. */
const isCount = (unit: string, symbol: string) =>
  unit.toUpperCase() === symbol || readHeading(unit).meaning === 'shares';

const isMoney = (unit: string) => currenciesOf(unit).size > 0;

/** Whoever names a currency first; the others only tell which dollar that is. */
function readCurrency(...places: string[][]): string | undefined {
  const [units, ...others] = places.filter(({ length }) => length > 0);
  if (!units) {
    return undefined;
  }
  if (!units.every(isMoney)) {
    throw new UnreadableStatement('This currency isn’t known.');
  }
  const currency = findCommon(units, others.flat());
  if (!currency) {
    throw new UnreadableStatement('The currency isn’t clear. Please write it like EUR.');
  }
  return currency;
}

/** What stands there isn't repeated: reasons are counted, and statements are private. */
function failFor(amount: Amount): never {
  throw new UnreadableStatement(`There is no number for the ${amount}.`);
}
