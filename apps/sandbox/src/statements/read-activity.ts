import { dayNumber } from '../calendar.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import type { Instrument } from '../market/instrument.ts';
import type { Market } from '../market/market.ts';
import { priceOf } from '../market/prices.ts';
import { startOfDay } from '../market/trading-hours.ts';
import {
  type Activity,
  type Amount,
  type Line,
  type Reading,
  UnreadableStatement,
} from './activity.ts';
import { toHundreds } from './bond-units.ts';
import { currenciesOf, findCommon } from './currencies.ts';
import { type DayOrder, readStatementDay } from './dates.ts';
import { readNumber, takeApart } from './numbers.ts';
import { readHeading } from './words.ts';

/** Context for reading a line. */
export interface Known {
  dayOrder: DayOrder | undefined;
  /** The last possible day of a transaction. */
  lastDay: string;
  market: Market;
  /** In milliseconds. */
  now: number;
  usualSign: '.' | ',' | undefined;
}

/** Units that cost nothing. */
const FREE = ['reward', 'staking'];
/** Transfers, for which many statements contain no price. */
const MOVED = ['receive', 'send'];

/** Enough digits for exact amounts, and few enough for the form. */
const CONVERTED_DIGITS = 6;

/** Reads an activity. Signs are ignored, because they usually only show the direction. */
export function readActivity(
  line: Line,
  { symbol, type }: { symbol: string; type: string | undefined },
  known: Known,
) {
  const { dayOrder, lastDay, market, usualSign } = known;
  const instrument = market.find(symbol);
  const datetime = readStatementDay(line.date ?? '', dayOrder);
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
    throw new UnreadableStatement(
      'The date isn’t clear. Please format its column as text, and write it like 2024-12-31.',
    );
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
  // Some statements only contain the total of a dividend.
  const shares =
    amounts.shares.value || (type === 'dividend' && total.value ? 1 : failFor('shares'));
  if (!amounts.shares.units.every((unit) => isCount(unit, symbol))) {
    failFor('shares');
  }
  const paid = price.value ? price : total;
  const isMoved = !paid.value && MOVED.includes(type);
  if (!paid.value && !isMoved && !FREE.includes(type)) {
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
  /** The smallest difference between units × price and the total, with or without costs. */
  const findGap = (currency: string | undefined) => {
    const costs = convertTo(currency, fee) + convertTo(currency, tax);
    const gaps = [-costs, 0, costs].map((part) => sum + part - convertTo(currency, total));
    return Math.min(...gaps.map(Math.abs));
  };
  // Some statements have a price without a currency beside a total in the account's currency.
  const isPriceBare = sum > 0 && price.units.length + named.length === 0 && total.value > 0;
  const isForeign =
    isPriceBare &&
    isCurrency(instrument.currency) &&
    findGap(instrument.currency) < findGap(common) / 2;
  const currency = isForeign || (isMoved && !common) ? instrument.currency : common;
  // A transaction has one currency. The fee is converted with the same rate as in the figures, so
  // its amount is kept.
  const convert = (amount: Reading) => convertTo(currency, amount);
  const costs = { fee: convert(fee), tax: convert(tax) };
  if (sum && total.value && total.units.every(isMoney)) {
    // Some statements contain the price of the share instead of the dividend per share.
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
    price: isMoved ? findPrice(instrument, datetime, currency, known) : price.value,
    shares,
    type,
  };
  return { activity, amounts };
}

/** The price at the end of the day, which the form for transactions proposes as well. */
function findPrice(instrument: Instrument, day: string, currency = '', { market, now }: Known) {
  const time = Math.min(startOfDay(dayNumber(day) + 1) - 1, now);
  return priceOf(market, instrument, currency, time)?.value ?? failFor('price');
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

/** The units of an amount; none for 0, which needs no currency. */
const unitsOf = ({ units, value }: Reading) => (value ? units : []);

/** Whether the unit is a word or the instrument itself, and not a currency. */
const isCount = (unit: string, symbol: string) =>
  unit.toUpperCase() === symbol || readHeading(unit).meaning === 'shares';

const isMoney = (unit: string) => currenciesOf(unit).size > 0;

/** The currency of the first amount that has one. The others help if its sign is ambiguous. */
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

/** The message doesn't contain the text, because statements are private. */
function failFor(amount: Amount): never {
  throw new UnreadableStatement(`There is no number for the ${amount}.`);
}
