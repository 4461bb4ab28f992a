/** A transaction as it was entered. Amounts are decimal texts, so that they are exact. */
export interface Transaction {
  costs: string;
  costs_currency: string;
  /** The value of one unit, for custom instruments. */
  current_price?: string | null;
  current_price_currency?: string | null;
  /** When the value was entered; by default, today. */
  current_price_time?: string;
  isin: string;
  price: string;
  price_currency: string;
  taxes: string;
  taxes_currency: string;
  /** A time, or only a date. */
  timestamp: string;
  transaction_type: TransactionType;
  units: string;
}

export interface TransactionKind {
  /**
   * The effect on units and money: bought, received for free, sold, earned within an account, or
   * paid out.
   */
  effect: 'buy' | 'gift' | 'sell' | 'earn' | 'income';
  income?: 'dividends' | 'interests' | 'coupons';
}

export type TransactionType = keyof typeof KINDS;

/** Without splits, which belong to the instrument. */
const KINDS = {
  BUYING: { effect: 'buy' },
  RECEIVE: { effect: 'buy' },
  HOLDING: { effect: 'buy' },
  DEPOSIT: { effect: 'buy' },
  SELLING: { effect: 'sell' },
  SEND: { effect: 'sell' },
  WITHDRAW: { effect: 'sell' },
  REWARD: { effect: 'gift' },
  STAKING: { effect: 'gift' },
  DIVIDEND: { effect: 'income', income: 'dividends' },
  RENT: { effect: 'income', income: 'dividends' },
  PAYOUT: { effect: 'income', income: 'dividends' },
  COUPON: { effect: 'income', income: 'coupons' },
  INTEREST: { effect: 'income', income: 'interests' },
} as const satisfies Record<string, TransactionKind>;

export const TRANSACTION_KINDS: Readonly<Record<TransactionType, TransactionKind>> = KINDS;

/** Interest of a cash account stays in the account. */
export const ACCOUNT_INTEREST: TransactionKind = { effect: 'earn', income: 'interests' };
