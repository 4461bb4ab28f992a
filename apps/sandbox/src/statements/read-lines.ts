import type { Market } from '../market/market.ts';
import {
  type Activity,
  AMOUNTS,
  type Line,
  NOTHING_TO_IMPORT,
  type Statement,
  UnreadableStatement,
} from './activity.ts';
import { findDayOrder } from './dates.ts';
import { findUsualSign } from './numbers.ts';
import { readActivity } from './read-activity.ts';
import { type StatementEntry, settleReversals } from './reversals.ts';
import { addPrices } from './totals.ts';
import { readKind, readStatus } from './words.ts';

const IMPORTED = ['buy', 'sell', 'dividend', 'receive', 'send', 'reward', 'staking'];
const MOST_FAULTS = 3;
/** The largest offset of a time zone. */
const EARLIEST_ZONE_MS = 14 * 3_600_000;

/**
 * Reads the activities of a statement in their order of time. One unreadable line makes the whole
 * file invalid, because a missing purchase would only be noticed much later.
 */
export function readLines(statement: Statement, market: Market, now: number): Activity[] {
  const { broker, lines } = statement;
  const known = {
    dayOrder: statement.dayOrder ?? findDayOrder(lines.map(({ date = '' }) => date)),
    lastDay: new Date(now + EARLIEST_ZONE_MS).toISOString().slice(0, 10),
    market,
    now,
    usualSign:
      findUsualSign(lines.flatMap((line) => AMOUNTS.map((amount) => line[amount] ?? ''))) ??
      statement.usualDecimalSign,
  };
  const faults: string[] = [];

  const found = lines.flatMap((line) => {
    const type = readKind(line.type ?? '');
    const symbol = (line.isin || line.symbol || '').trim().toUpperCase();
    const status = line.status ? readStatus(line.status) : 'done';
    // Payments, splits and orders that weren't executed are left out.
    if (status === 'not done' || (type ? !IMPORTED.includes(type) : !symbol && !line.isUnclear)) {
      return [];
    }
    try {
      if (!status) {
        throw new UnreadableStatement('It isn’t clear whether this order was carried out.');
      }
      const { activity, amounts } = readActivity(line, { symbol, type }, known);
      const { isGross, place } = line;
      return [{ activity: { broker, ...activity }, amounts, hour: hourOf(line), isGross, place }];
    } catch (error) {
      if (!(error instanceof UnreadableStatement)) {
        throw error;
      }
      faults.push(`${line.place}: ${error.message}`);
      return [];
    }
  });
  refuse(faults);

  const { settled, ...unsettled } = settleReversals(inOrderOfTime(addPrices(found)));
  refuse(unsettled.faults);
  if (settled.length === 0) {
    throw new UnreadableStatement(NOTHING_TO_IMPORT);
  }
  return settled.map(({ activity }) => activity);
}

function refuse(faults: string[]) {
  const more = faults.length - MOST_FAULTS;
  if (faults.length > 0) {
    throw new UnreadableStatement(
      [...faults.slice(0, MOST_FAULTS), ...(more > 0 ? [`And ${more} more.`] : [])].join('\n'),
    );
  }
}

type Timed = StatementEntry & { hour: string };

/** Sorts by time. Many exports begin with the newest line, and some contain no time of day. */
function inOrderOfTime(found: Timed[]): Timed[] {
  const days = found.map(({ activity }) => activity.datetime);
  const isNewestFirst = (days[0] ?? '') > (days.at(-1) ?? '');
  return (isNewestFirst ? found.toReversed() : found).toSorted((one, other) =>
    keyOf(one) < keyOf(other) ? -1 : Number(keyOf(one) > keyOf(other)),
  );
}

const keyOf = ({ activity, hour }: Timed) => activity.datetime + hour;

/** The time of day as written. All lines have the same time zone. */
function hourOf({ date = '', time = '' }: Line): string {
  return /\d\d:\d\d(:\d\d)?/.exec(`${date} ${time}`)?.[0] ?? '';
}
