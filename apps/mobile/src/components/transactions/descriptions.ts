import { TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { formatRatio, TRANSACTION_TEXT_KEY } from '@korvane/portfolio';
import type { TextName } from '@korvane/translations';
import {
  dayjs,
  formatNumber,
  formatPercent,
  includes,
  isNullish,
  Logger,
  type Nullish,
  toLowerCase,
} from '@korvane/utils';
import { mapValues } from 'es-toolkit/object';

export interface DescribedTransaction {
  /** Price of one unit; for a bond, a percentage of its nominal value. */
  price?: number | null;
  priceCurrency?: string | null;
  /** Unknown types are described by their figures. */
  transaction_type: string;
  units?: number | null;
  timestamp: string;
  locale: string;
  /** Category of the instrument. */
  category?: string | null;
}

interface DescriptionInfo {
  key: TextName<'transactions'>;
  values: { price?: string; units?: string; count?: number };
}

type Dated = Pick<DescribedTransaction, 'transaction_type' | 'timestamp'>;

const TEXT_KEYS: Partial<Record<string, TextName<'transactions'>>> = TRANSACTION_TEXT_KEY;

/** A unit of a bond is 100 of its nominal amount, and its price is a percentage. */
const PER_BOND_UNIT = 100;

export const getIsDividendInFuture = ({ transaction_type, timestamp }: Dated) =>
  transaction_type === TransactionType.DIVIDEND && dayjs().isBefore(timestamp);

const TRADES = [TransactionType.BUYING, TransactionType.SELLING];

/** Payments that are described by their whole amount, and not by units and price. */
const PAYMENTS = [TransactionType.COUPON, TransactionType.REWARD];

/** Trades of bonds have a percentage as their price. */
const isHackyBondTransaction = ({ transaction_type, category }: DescribedTransaction) =>
  is.bond(category) && includes(TRADES, transaction_type);

/** The text key and values that describe a transaction in one line. */
export const getTransactionDescriptionInfo = (input: DescribedTransaction): DescriptionInfo => {
  const { transaction_type: type, priceCurrency: currency, locale } = input;
  const price = input.price ?? 0;
  const units = input.units ?? 0;
  const toAmount = (value: number) => formatNumber(value, { locale, currency });

  if (isHackyBondTransaction(input)) {
    return {
      key: type === TransactionType.BUYING ? 'bond_buy' : 'bond_sell',
      values: {
        price: formatPercent(price / PER_BOND_UNIT, { locale }),
        units: toAmount(units * PER_BOND_UNIT),
        count: units,
      },
    };
  }
  return {
    key: getKey(input),
    values: {
      price: toAmount(includes(PAYMENTS, type) ? price * units : price),
      units: formatNumber(units, { locale, useGrouping: false, minimumFractionDigits: 0 }),
      count: units,
    },
  };
};

const getKey = (transaction: Dated) => {
  if (transaction.transaction_type !== TransactionType.DIVIDEND) {
    return TEXT_KEYS[transaction.transaction_type] ?? 'details';
  }
  return getIsDividendInFuture(transaction) ? 'dividend_details_future' : 'dividend_details';
};

/**
 * The same without units, for portfolios that hide how much they contain. The price of a member's
 * own asset, such as a painting, would tell that as well: without it, only the type is named.
 */
export const getSensitiveTransactionDescriptionInfo = (
  input: DescribedTransaction,
): DescriptionInfo => {
  const { locale, price, priceCurrency: currency } = input;
  const typeKey = TYPE_KEYS[input.transaction_type];
  if (isNullish(price) && typeKey) return { key: typeKey, values: {} };
  return {
    key: getSensitiveKey(input),
    values: { price: formatNumber(price, { locale, currency }) },
  };
};

const TYPE_KEYS: Partial<Record<string, TextName<'transactions'>>> = {
  ...mapValues(TransactionType, toLowerCase),
  [TransactionType.BUYING]: 'bought',
  [TransactionType.SELLING]: 'sold',
};

const getSensitiveKey = (transaction: Dated) => {
  if (getIsDividendInFuture(transaction)) return 'dividend_details_sensitive_future';
  if (transaction.transaction_type === TransactionType.DIVIDEND)
    return 'dividend_details_sensitive';
  return transaction.transaction_type === TransactionType.SELLING
    ? 'sell_sensitive'
    : 'buy_sensitive';
};

type Described = DescribedTransaction & {
  /** Whether amounts are hidden. */
  covered?: boolean;
};

/** The text key and values that describe a transaction, without units if amounts are hidden. */
export const useTransactionDescription = ({ covered = false, ...input }: Described) =>
  covered ? getSensitiveTransactionDescriptionInfo(input) : getTransactionDescriptionInfo(input);

interface Amount {
  price: number | Nullish;
  units: number | Nullish;
  currency: string | Nullish;
  ratio?: number | null;
  type: string;
  locale: string;
}

/** The total amount of a transaction, or the ratio of a split. */
export const getTransactionAmount = ({ price, units, currency, ratio, type, locale }: Amount) => {
  if (type === TransactionType.SPLIT && typeof ratio === 'number') return formatRatio(ratio);
  if (typeof price === 'number' && typeof units === 'number') {
    const total = price * units;
    // Only amounts below one cent have more than two decimals.
    const digitsOf = Math.abs(total) < 0.01 ? total : 1;
    return formatNumber(total, { locale, currency, price: digitsOf });
  }
  Logger.warn('Price or units not found');
  return undefined;
};
