import { TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { formatRatio, TRANSACTION_TEXT_KEY } from '@korvane/portfolio';
import type { TextName } from '@korvane/translations';
import { dayjs, formatNumber, formatPercent, includes, Logger, type Nullish } from '@korvane/utils';

export interface DescribedTransaction {
  /** What one unit costs; of a bond, the percentage of what it is worth in name. */
  price?: number | null;
  priceCurrency?: string | null;
  /** One that is unknown here is described by its figures. */
  transaction_type: string;
  units?: number | null;
  timestamp: string;
  locale: string;
  /** The instrument's. */
  category?: string | null;
}

interface DescriptionInfo {
  key: TextName<'transactions'>;
  values: { price: string; units?: string; count?: number };
}

type Dated = Pick<DescribedTransaction, 'transaction_type' | 'timestamp'>;

const TEXT_KEYS: Partial<Record<string, TextName<'transactions'>>> = TRANSACTION_TEXT_KEY;

/** Percent of the nominal amount, of which a unit stands for a hundred. */
const PER_BOND_UNIT = 100;

export const getIsDividendInFuture = ({ transaction_type, timestamp }: Dated) =>
  transaction_type === TransactionType.DIVIDEND && dayjs().isBefore(timestamp);

const TRADES = [TransactionType.BUYING, TransactionType.SELLING];

/** A bond's price is a percentage, and its units are hundreds of its nominal amount. */
const isHackyBondTransaction = ({ transaction_type, category }: DescribedTransaction) =>
  is.bond(category) && includes(TRADES, transaction_type);

/** Says in a line what happened. */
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
      price: toAmount(type === TransactionType.REWARD ? price * units : price),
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

/** What is said to eyes that mustn't learn how much there is. */
export const getSensitiveTransactionDescriptionInfo = (
  input: DescribedTransaction,
): DescriptionInfo => ({
  key: getSensitiveKey(input),
  values: {
    price: formatNumber(input.price, { locale: input.locale, currency: input.priceCurrency }),
  },
});

const getSensitiveKey = (transaction: Dated) => {
  if (getIsDividendInFuture(transaction)) return 'dividend_details_sensitive_future';
  if (transaction.transaction_type === TransactionType.DIVIDEND)
    return 'dividend_details_sensitive';
  return transaction.transaction_type === TransactionType.SELLING
    ? 'sell_sensitive'
    : 'buy_sensitive';
};

type Described = DescribedTransaction & {
  /** How much there is stays a secret. */
  covered?: boolean;
};

/** The text that says what happened, and its values. */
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

/** What it came to altogether; of a split, how many new units there are for how many old ones. */
export const getTransactionAmount = ({ price, units, currency, ratio, type, locale }: Amount) => {
  if (type === TransactionType.SPLIT && typeof ratio === 'number') return formatRatio(ratio);
  if (typeof price === 'number' && typeof units === 'number') {
    const total = price * units;
    // Money is paid in cents; only less than one needs further digits.
    const digitsOf = Math.abs(total) < 0.01 ? total : 1;
    return formatNumber(total, { locale, currency, price: digitsOf });
  }
  Logger.warn('Price or units not found');
  return undefined;
};
