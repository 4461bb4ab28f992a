/** What a person entered, first things first. Amounts are decimal texts, so they stay exact. */
export interface Transaction {
  costs: string;
  costs_currency: string;
  /** What one unit is worth, for things without a market. */
  current_price?: string | null;
  current_price_currency?: string | null;
  /** When that was told; today, if nobody knows. */
  current_price_time?: string;
  isin: string;
  price: string;
  price_currency: string;
  taxes: string;
  taxes_currency: string;
  /** A time, or a calendar date alone. */
  timestamp: string;
  transaction_type: TransactionType;
  units: string;
}

export interface TransactionKind {
  /** Units are paid for, given, sold or earned by an account; an income is paid out. */
  effect: 'buy' | 'gift' | 'sell' | 'earn' | 'income';
  income?: 'dividends' | 'interests' | 'coupons';
}

export type TransactionType = keyof typeof KINDS;

/** Splits aren't among them: they happen to an instrument, not to a portfolio. */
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

/** Interest of a cash account stays there. */
export const ACCOUNT_INTEREST: TransactionKind = { effect: 'earn', income: 'interests' };
