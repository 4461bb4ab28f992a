import { type Calendar, dayNumber } from '../calendar.ts';
import { type Decimal, decimal, times } from './decimal.ts';
import type { IncomeTax, Taxes, TaxSettings } from './income-tax.ts';
import type { Prices } from './prices.ts';
import {
  ACCOUNT_INTEREST,
  TRANSACTION_KINDS,
  type Transaction,
  type TransactionKind,
} from './transaction.ts';

/** The parameters of a portfolio's figures. */
export interface Terms {
  calendar: Calendar;
  /** A secret factor for all amounts, which hides the real ones from viewers. */
  cover?: number;
  /** Prices in the currency of the figures. */
  prices: Prices;
  taxes: TaxSettings;
  today: number;
}

/** A transaction in the currency of the figures, converted at the rate of its day. */
export interface Entry {
  amount: Decimal;
  costs: Decimal;
  day: number;
  kind: TransactionKind;
  taxes: Taxes;
  time: number;
  transaction: Transaction;
  units: Decimal;
}

/** Sorted by time; entries with the same time in the order in which they were entered. */
export function readEntries(
  transactions: readonly Transaction[],
  terms: Terms,
  tax: IncomeTax,
): Entry[] {
  const entries = transactions
    .map((transaction) => readEntry(transaction, terms))
    .sort((one, other) => one.time - other.time);
  for (const entry of entries) {
    if (entry.kind.income && entry.kind.income !== 'interests') {
      entry.taxes = tax(entry.amount, entry.taxes.recorded, entry.day);
    }
  }
  return entries;
}

function readEntry(transaction: Transaction, { calendar, prices }: Terms): Entry {
  const { isin, timestamp, transaction_type } = transaction;
  const isDate = timestamp.length === 10;
  const time = isDate ? calendar.startOf(dayNumber(timestamp)) : Date.parse(timestamp);
  const day = isDate ? dayNumber(timestamp) : calendar.dayOf(time);
  const units = decimal(transaction.units);
  const price = times(units, decimal(transaction.price));

  function moneyIn(currency: string) {
    const convert = (amount: Decimal, from: string) =>
      prices.exchange.convert(amount, from, currency, day);
    return {
      amount: convert(price, transaction.price_currency),
      costs: convert(decimal(transaction.costs), transaction.costs_currency),
      taxes: convert(decimal(transaction.taxes), transaction.taxes_currency),
    };
  }

  const { amount, costs, taxes } = moneyIn(prices.currency);
  const entry: Entry = {
    amount,
    costs,
    day,
    kind: TRANSACTION_KINDS[transaction_type],
    taxes: { recorded: taxes, due: taxes, full: taxes },
    time,
    transaction,
    units,
  };
  const instrument = prices.market.find(isin);
  if (instrument?.category !== 'cash') {
    return entry;
  }
  // The units of a cash account are its balance.
  const balance = moneyIn(instrument.currency);
  return transaction_type === 'INTEREST'
    ? { ...entry, kind: ACCOUNT_INTEREST, units: balance.amount - balance.costs - balance.taxes }
    : { ...entry, units: balance.amount };
}
