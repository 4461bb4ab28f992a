import { DAY_MS } from '../calendar.ts';
import type { TransactionType } from '../figures/transaction.ts';
import type { Instrument } from '../market/instrument.ts';
import { seedOf } from '../market/walk.ts';
import { createTransaction, type Transaction } from './portfolio.ts';

/** On gains and dividends, with the solidarity surcharge. */
export const GERMAN_TAX = 0.26375;

/**
 * Creates a transaction as a German investor enters it: at the market price, with costs and taxes
 * in euros.
 */
export function createEntry(
  { currency, name, symbol }: Pick<Instrument, 'currency' | 'name' | 'symbol'>,
  type: TransactionType,
  time: Date,
  units: string,
  price: number,
  { costs = 0, taxes = 0, worth }: { costs?: number; taxes?: number; worth?: number } = {},
): Transaction {
  return createTransaction(currency, {
    costs: costs.toFixed(2),
    costs_currency: 'EUR',
    current_price: worth?.toString() ?? null,
    isin: symbol,
    price: String(price),
    security_name: name,
    taxes: taxes.toFixed(2),
    timestamp: time.toISOString(),
    transaction_type: type,
    units,
  });
}

/** A time in the morning that differs between instruments. */
export function timeOn(day: number, symbol: string): Date {
  return new Date(day * DAY_MS + 9 * 3_600_000 + (seedOf(symbol) % 180) * 60_000);
}

/** Sorts by time and numbers the transactions, with the same ids after each reset. */
export function numberFrom(transactions: readonly Transaction[], firstId: number): Transaction[] {
  return transactions
    .toSorted((one, other) => Date.parse(one.timestamp) - Date.parse(other.timestamp))
    .map((transaction, index) => ({ ...transaction, id: firstId + index }));
}
