/**
 * The types of transactions. They aren't in the schema, because the API sends them as plain texts.
 */
export const TransactionType = {
  BUYING: 'BUYING',
  SELLING: 'SELLING',
  DIVIDEND: 'DIVIDEND',
  SPLIT: 'SPLIT',
  SEND: 'SEND',
  RECEIVE: 'RECEIVE',
  REWARD: 'REWARD',
  STAKING: 'STAKING',
  HOLDING: 'HOLDING',
  RENT: 'RENT',
  PAYOUT: 'PAYOUT',
  COUPON: 'COUPON',
  DEPOSIT: 'DEPOSIT',
  WITHDRAW: 'WITHDRAW',
  INTEREST: 'INTEREST',
} as const;

export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];
