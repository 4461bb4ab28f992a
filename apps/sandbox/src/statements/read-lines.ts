import { isCurrency } from '../market/exchange-rates.ts';
import type { Market } from '../market/market.ts';
import {
  type Activity,
  type Line,
  NOTHING_TO_IMPORT,
  type Statement,
  UnreadableStatement,
} from './activity.ts';
import { type DayOrder, findDayOrder, readDay } from './dates.ts';
import { findUsualSign, readNumber } from './numbers.ts';
import { readKind } from './words.ts';

const AMOUNTS = ['fee', 'price', 'shares', 'tax', 'total'] as const;
type Amount = (typeof AMOUNTS)[number];

const IMPORTED = ['buy', 'sell', 'dividend', 'receive', 'send', 'reward', 'staking'];
/** Nothing was paid for these, or the statement needn't say how much. */
const WITHOUT_PRICE = ['receive', 'send', 'reward', 'staking'];
const MOST_FAULTS = 3;

/**
 * The activities of a statement, the first one first. One line that can't be understood refuses the
 * whole file: a purchase that is left out in silence would be missed much later.
 */
export function readLines(statement: Statement, market: Market): Activity[] {
  const { broker, lines } = statement;
  const usualSign =
    findUsualSign(lines.flatMap((line) => AMOUNTS.map((amount) => line[amount] ?? ''))) ??
    statement.usualDecimalSign;
  const dayOrder = findDayOrder(lines.map(({ date = '' }) => date));
  const faults: string[] = [];

  const found = lines.flatMap((line) => {
    const type = readKind(line.type ?? '');
    const symbol = (line.isin || line.symbol || '').trim().toUpperCase();
    // Movements of money and splits are no concern of an import.
    if (type ? !IMPORTED.includes(type) : !symbol) {
      return [];
    }
    try {
      const known = { dayOrder, market, symbol, type, usualSign };
      return [{ activity: { broker, ...readActivity(line, known) }, hour: hourOf(line) }];
    } catch (error) {
      if (!(error instanceof UnreadableStatement)) {
        throw error;
      }
      faults.push(`${line.place}: ${error.message}`);
      return [];
    }
  });

  if (faults.length > 0) {
    const more = faults.length - MOST_FAULTS;
    throw new UnreadableStatement(
      [...faults.slice(0, MOST_FAULTS), ...(more > 0 ? [`And ${more} more.`] : [])].join('\n'),
    );
  }
  if (found.length === 0) {
    throw new UnreadableStatement(NOTHING_TO_IMPORT);
  }
  return inOrderOfTime(found);
}

interface Known {
  dayOrder: DayOrder | undefined;
  market: Market;
  symbol: string;
  type: string | undefined;
  usualSign: '.' | ',' | undefined;
}

function readActivity(line: Line, known: Known): Omit<Activity, 'broker'> {
  const { market, symbol, type, usualSign } = known;
  const instrument = market.find(symbol);
  const datetime = readDay(line.date ?? '', known.dayOrder);
  const currency = line.currency?.trim().toUpperCase();
  if (!type) {
    throw new UnreadableStatement('Transactions of this type can’t be imported.');
  }
  if (!instrument) {
    throw new UnreadableStatement(symbol ? 'This ISIN isn’t known.' : 'The ISIN is missing.');
  }
  if (!datetime) {
    throw new UnreadableStatement('The date isn’t clear. Please write it like 2024-12-31.');
  }
  if (currency && !isCurrency(currency)) {
    throw new UnreadableStatement('This currency isn’t known.');
  }

  /** Signs only say in which direction something went, and the type does that already. */
  function amountOf(amount: Amount): number {
    const text = line[amount]?.trim();
    const value = text ? readNumber(text, usualSign) : 0;
    if (value === undefined && /^\d{1,3}[.,]\d{3}$/.test(text ?? '')) {
      throw new UnreadableStatement(
        `The ${amount} can be read in two ways. Please write it like 1234 or 1.2340.`,
      );
    }
    return value === undefined ? failFor(amount) : Math.abs(value);
  }

  const total = amountOf('total');
  // Some tell of a dividend only how much was paid.
  const shares = amountOf('shares') || (type === 'dividend' && total ? 1 : failFor('shares'));
  const price =
    amountOf('price') || total / shares || (WITHOUT_PRICE.includes(type) ? 0 : failFor('price'));
  return {
    company: instrument.name,
    ...(currency && { currency }),
    datetime,
    fee: amountOf('fee'),
    isin: symbol,
    price,
    shares,
    tax: amountOf('tax'),
    type,
  };
}

/** Many exports begin with the newest line, and not all of them tell the hour. */
function inOrderOfTime(found: { activity: Activity; hour: string }[]): Activity[] {
  const days = found.map(({ activity }) => activity.datetime);
  const isNewestFirst = (days[0] ?? '') > (days.at(-1) ?? '');
  return (isNewestFirst ? found.toReversed() : found)
    .toSorted((one, other) => (keyOf(one) < keyOf(other) ? -1 : Number(keyOf(one) > keyOf(other))))
    .map(({ activity }) => activity);
}

const keyOf = ({ activity, hour }: { activity: Activity; hour: string }) =>
  activity.datetime + hour;

/** By their own clock; its time zone is the same in all lines. */
function hourOf({ date = '', time = '' }: Line): string {
  return /\d\d:\d\d(:\d\d)?/.exec(`${date} ${time}`)?.[0] ?? '';
}

/** What stands there isn't repeated: reasons are counted, and statements are private. */
function failFor(amount: Amount): never {
  throw new UnreadableStatement(`There is no number for the ${amount}.`);
}
