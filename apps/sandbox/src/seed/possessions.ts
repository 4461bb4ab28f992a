import { addMonths, DAY_MS, workdayFrom } from '../calendar.ts';
import { createEntry, GERMAN_TAX, timeOn } from '../portfolios/entries.ts';
import type { Transaction } from '../portfolios/portfolio.ts';

/** A custom instrument, bought some months ago for an amount in euros. */
export type Possession = [
  monthsAgo: number,
  category: string,
  name: string,
  price: number,
  worth?: number,
];

const INTEREST_RATE = 0.02;

/**
 * Creates the transactions of a custom instrument. `number` makes its symbol unique. A cash account
 * gets interest once a year.
 */
export function possess(possession: Possession, number: number, now: Date): Transaction[] {
  const [monthsAgo, category, name, price, worth] = possession;
  const asset = { currency: 'EUR', name, symbol: `_CUSTOM_${category}_${number}` };
  const today = Math.floor(now.getTime() / DAY_MS);
  const timeOf = (months: number) =>
    timeOn(workdayFrom(addMonths(today, months - monthsAgo)), asset.symbol);
  if (category !== 'cash') {
    const purchase = createEntry(asset, 'BUYING', timeOf(0), '1', price, { worth });
    return [{ ...purchase, current_price_time: new Date(now.getTime() - DAY_MS).toISOString() }];
  }
  const interest = price * INTEREST_RATE;
  return [
    createEntry(asset, 'DEPOSIT', timeOf(0), '1', price),
    ...Array.from({ length: Math.floor((monthsAgo - 1) / 12) }, (_, year) =>
      createEntry(asset, 'INTEREST', timeOf(12 * (year + 1)), '1', interest, {
        taxes: interest * GERMAN_TAX,
      }),
    ),
  ];
}
