import { priceInCents } from '../market/prices.ts';
import { securities } from '../market/securities.ts';
import type { Transaction } from '../state/state.ts';
import { stableUuid } from './stable-uuid.ts';

export type SavingsPlan = [isin: string, amount: number, dayOfMonth: number];

/** Banks book fractions of a share with four decimals. */
const UNIT_DECIMALS = 4;

/** One purchase a month up to `end`, each for as many units as the amount pays. */
export function runSavingsPlan(plan: SavingsPlan, years: number, end: Date): Transaction[] {
  const [isin, amount, dayOfMonth] = plan;
  const currency = securities.get(isin)?.currency ?? '';
  return Array.from({ length: years * 12 + 1 }, (_, month) => {
    const firstMonth = end.getUTCMonth() - years * 12;
    return nextWeekday(end.getUTCFullYear(), firstMonth + month, dayOfMonth);
  }).flatMap((time): Transaction[] => {
    const price = priceInCents(isin, time);
    if (!price || time > end) {
      return [];
    }
    const units = Math.floor((amount * 100 * 10 ** UNIT_DECIMALS) / price);
    return [
      {
        uuid: stableUuid(...plan, time.toISOString()),
        currency,
        isin,
        price: decimalText(price, 2),
        time: time.toISOString(),
        type: 'BUYING',
        units: decimalText(units, UNIT_DECIMALS),
      },
    ];
  });
}

function nextWeekday(year: number, month: number, day: number): Date {
  const time = new Date(Date.UTC(year, month, day, 9, 4));
  const daysToMonday = { 0: 1, 6: 2 }[time.getUTCDay()] ?? 0;
  time.setUTCDate(time.getUTCDate() + daysToMonday);
  return time;
}

/** Exact, because a whole number below 10^15 survives the division and the rounding back. */
function decimalText(whole: number, decimals: number): string {
  return (whole / 10 ** decimals).toFixed(decimals);
}
