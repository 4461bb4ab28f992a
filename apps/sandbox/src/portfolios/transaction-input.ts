import { givenFields, isTooLong, refuse } from '../api/input.ts';
import { TRANSACTION_KINDS, type TransactionType } from '../figures/transaction.ts';
import { isCurrency } from '../market/exchange-rates.ts';
import type { Market } from '../market/market.ts';
import { isOwnAsset } from './assets.ts';
import { createTransaction, type Transaction } from './portfolio.ts';

/** The input of the API. Its numbers are stored as decimal texts. */
export interface TransactionInput {
  costs?: number | null;
  costs_currency?: string | null;
  current_price?: number | null;
  current_price_currency?: string | null;
  description?: string | null;
  destination?: { address?: string | null } | null;
  is_price_estimated?: boolean | null;
  is_timestamp_estimated?: boolean | null;
  isin?: string | null;
  price?: number | null;
  price_currency: string;
  security_name?: string | null;
  taxes?: number | null;
  taxes_currency?: string | null;
  timestamp?: string | null;
  transaction_type?: string | null;
  units?: number | null;
}

const LONGEST_NAME = 255;
const LONGEST_DESCRIPTION = 10_000;
/** Larger numbers aren't exact in JSON. */
const LARGEST = 1e15;
const FIRST_YEAR = '1900';

/** Converts the input to a transaction. Fields that a change doesn't contain keep their values. */
export function readTransaction(
  input: TransactionInput,
  market: Market,
  former = createTransaction(input.price_currency),
): Transaction {
  const {
    costs,
    current_price,
    current_price_currency,
    destination,
    price,
    taxes,
    units,
    ...texts
  } = givenFields(input);
  const isin = texts.isin ?? former.isin;
  const instrument = market.find(isin);
  const transaction: Transaction = {
    ...former,
    ...texts,
    costs: toText(costs) ?? former.costs,
    // Forms send 0 for hidden fields.
    ...(current_price && {
      current_price: toText(current_price),
      current_price_currency: current_price_currency ?? former.current_price_currency,
    }),
    destination: destination?.address ?? former.destination,
    price: toText(price) ?? former.price,
    security_name: texts.security_name || instrument?.name || former.security_name,
    taxes: toText(taxes) ?? former.taxes,
    timestamp: texts.timestamp === undefined ? former.timestamp : readTime(texts.timestamp),
    transaction_type: (texts.transaction_type as TransactionType) ?? former.transaction_type,
    units: toText(units) ?? former.units,
  };

  const { security_name, timestamp, transaction_type } = transaction;
  const isUnknown = (currency?: string | null) =>
    !isCurrency(currency ?? '') && 'Unknown currency.';
  refuse({
    costs: findAmountFault(transaction.costs),
    costs_currency: isUnknown(transaction.costs_currency),
    current_price: findAmountFault(transaction.current_price ?? '0'),
    current_price_currency: isUnknown(transaction.current_price_currency),
    description: isTooLong(transaction.description, LONGEST_DESCRIPTION),
    destination: isTooLong(transaction.destination, LONGEST_NAME),
    isin: !instrument && !isOwnAsset(isin) && 'There is no such instrument.',
    price: findAmountFault(transaction.price),
    price_currency: isUnknown(transaction.price_currency),
    security_name: security_name ? isTooLong(security_name, LONGEST_NAME) : 'A name is missing.',
    taxes: findAmountFault(transaction.taxes),
    taxes_currency: isUnknown(transaction.taxes_currency),
    timestamp: timestamp === '' && 'This is no date.',
    transaction_type:
      !Object.hasOwn(TRANSACTION_KINDS, transaction_type) && 'Unknown type of transaction.',
    units:
      Number(transaction.units) === 0 ? 'Units are missing.' : findAmountFault(transaction.units),
  });
  return transaction;
}

/** The time in UTC, or only the date if there is no time; empty if the text is invalid. */
export function readTime(text: string): string {
  const [, date = '', time, zone = 'Z'] =
    /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d+)?)?)(Z|[+-]\d\d:\d\d)?)?$/.exec(text) ??
    [];
  const day = new Date(`${date}T00:00Z`);
  // Without this check, February 30 would become March 1 or 2.
  const exists = !Number.isNaN(day.getTime()) && day.toISOString().startsWith(date);
  const moment = new Date(`${date}T${time ?? '00:00'}${zone}`);
  if (!exists || date < FIRST_YEAR || Number.isNaN(moment.getTime())) {
    return '';
  }
  return time ? moment.toISOString() : date;
}

/** Writes a number without an exponent. */
function toText(value: number | undefined): string | undefined {
  return value && Math.abs(value) < 1e-6 ? value.toFixed(18) : value?.toString();
}

function findAmountFault(text: string) {
  const value = Number(text);
  return !(value >= 0 && value < LARGEST) && 'This is no amount.';
}
