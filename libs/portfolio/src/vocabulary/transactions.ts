import { InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import type { TextKey } from '@korvane/translations';
import { toLowerCase } from '@korvane/utils';
import { mapValues, omit } from 'es-toolkit/object';

const {
  BUYING,
  SELLING,
  DIVIDEND,
  SPLIT,
  SEND,
  RECEIVE,
  REWARD,
  STAKING,
  HOLDING,
  RENT,
  PAYOUT,
  COUPON,
  DEPOSIT,
  WITHDRAW,
  INTEREST,
} = TransactionType;

/** The transaction types of each kind of asset, in the order in which the form offers them. */
export const COMMON_TRANSACTION_TYPES = [BUYING, SELLING];
export const STOCK_TRANSACTION_TYPES = [BUYING, SELLING, DIVIDEND, REWARD];
export const CRYPTO_TRANSACTION_TYPES = [BUYING, SELLING, SEND, RECEIVE, REWARD, STAKING];
export const CASH_TRANSACTION_TYPES = [DEPOSIT, WITHDRAW, INTEREST, REWARD];
export const HOLDING_TRANSACTION_TYPES = [HOLDING];
export const ESTATE_TRANSACTION_TYPES = [BUYING, SELLING, RENT];
export const NFT_TRANSACTION_TYPES = [BUYING, SELLING, REWARD, SEND, RECEIVE];
export const P2P_TRANSACTION_TYPES = [BUYING, SELLING, INTEREST];
export const INSURANCE_TRANSACTION_TYPES = [BUYING, SELLING, PAYOUT];
export const BOND_TRANSACTION_TYPES = [BUYING, SELLING, COUPON];
export const OTHER_TRANSACTION_TYPES = [BUYING, SELLING, DIVIDEND, REWARD, SEND, RECEIVE];

/** These transaction types need an open position. */
export const TRANSACTION_TYPES_WITH_RESTRICTIONS: TransactionType[] = [
  SELLING,
  DIVIDEND,
  INTEREST,
  STAKING,
  WITHDRAW,
  RENT,
  PAYOUT,
  SEND,
  COUPON,
];

/** Who entered a transaction. */
export const TransactionSource = { SYSTEM: 'SYSTEM', USER: 'USER' } as const;
export type TransactionSource = (typeof TransactionSource)[keyof typeof TransactionSource];

export const DestinationType = { BLOCKCHAIN: 'blockchain' } as const;
export type DestinationType = (typeof DestinationType)[keyof typeof DestinationType];

/** The filter that shows all transactions. */
export const ALL = 'all';
/** How many transactions the overview of a portfolio shows, and a page of the whole list holds. */
export const OVERVIEW_LIMIT = 5;
export const DEFAULT_TRANSACTION_LIMIT = 15;

export const FILTER_VALUES = {
  ALL,
  BUY: BUYING,
  SELL: SELLING,
  ...omit(TransactionType, [BUYING, SELLING]),
} as const;
export type TransactionFilter = (typeof FILTER_VALUES)[keyof typeof FILTER_VALUES];

/** Rents and payouts are saved as dividends. */
const RECORDED_AS: Partial<Record<TransactionType, TransactionType>> = {
  [RENT]: DIVIDEND,
  [PAYOUT]: DIVIDEND,
};

/** The translation key of each type, and the type that the form saves. */
export const TRANSACTIONS_DICTIONARY = mapValues(TransactionType, (type) => ({
  i18nKey: `transactions:${toLowerCase(type)}` as const,
  type: RECORDED_AS[type] ?? type,
}));

/** The keys, in "transactions", of the texts that describe a transaction. */
export const TRANSACTION_TEXT_KEY = {
  [BUYING]: 'buy',
  [SELLING]: 'sell',
  [SEND]: 'sent',
  [RECEIVE]: 'received',
  [SPLIT]: 'split_type',
  [REWARD]: 'received_reward',
  [STAKING]: 'received_staking',
  [INTEREST]: 'interest_desc',
  [DEPOSIT]: 'deposit_desc',
  [WITHDRAW]: 'withdrawal_desc',
  [RENT]: 'rent',
  [PAYOUT]: 'payout',
  [HOLDING]: 'hold',
  [COUPON]: 'coupon_desc',
} as const;

export const TransactionDescriptionMap: Record<TransactionType, TextKey> = {
  ...mapValues(TRANSACTION_TEXT_KEY, (key) => `transactions:${key}` as const),
  [DIVIDEND]: 'transactions:dividend_details',
};

export const TRANSACTION_FILTERS: { i18nKey: TextKey; type: TransactionFilter }[] = [
  { i18nKey: 'shared:all', type: ALL },
  ...[
    BUYING,
    SELLING,
    SEND,
    RECEIVE,
    DIVIDEND,
    SPLIT,
    REWARD,
    STAKING,
    HOLDING,
    DEPOSIT,
    INTEREST,
    WITHDRAW,
    COUPON,
  ].map((type) => TRANSACTIONS_DICTIONARY[type]),
];

/** The kinds of assets that the form offers, in the order of its tabs. */
export const TRANSACTION_FORM_CATEGORIES = [
  InstrumentCategoryEnum.STOCK,
  InstrumentCategoryEnum.CRYPTO,
  InstrumentCategoryEnum.BOND,
  InstrumentCategoryEnum.CASH,
  InstrumentCategoryEnum.ESTATE,
  InstrumentCategoryEnum.NFT,
  InstrumentCategoryEnum.COMMODITY,
  InstrumentCategoryEnum.P2P,
  InstrumentCategoryEnum.ART,
  InstrumentCategoryEnum.INSURANCE,
  InstrumentCategoryEnum.CARS,
  InstrumentCategoryEnum.JEWELERY,
  InstrumentCategoryEnum.STARTUP,
  InstrumentCategoryEnum.COLLECTABLE,
  InstrumentCategoryEnum.CUSTOM,
];

/** The kinds of assets that belong to the form's tab for stocks. */
export const TRANSACTION_FORM_STOCK_CATEGORIES = [
  InstrumentCategoryEnum.STOCK,
  InstrumentCategoryEnum.ETF,
  InstrumentCategoryEnum.MUTUAL_FUND,
  InstrumentCategoryEnum.INDEX,
  InstrumentCategoryEnum.DERIVATIVE,
  InstrumentCategoryEnum.COMMODITY_INSTRUMENT,
];
