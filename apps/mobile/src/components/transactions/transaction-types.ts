import { InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { TRANSACTION_FORM_STOCK_CATEGORIES } from '@korvane/portfolio';
import { createEnumTypeguard, includes, type Nullish } from '@korvane/utils';

type Type = string | Nullish;

const { SELLING, SEND, RECEIVE, STAKING, DEPOSIT, WITHDRAW, INTEREST, DIVIDEND, COUPON } =
  TransactionType;

export const isTransactionType = createEnumTypeguard(TransactionType);

const createTest =
  (...types: TransactionType[]) =>
  (type: Type) =>
    includes(types, type);

/** Types that only cryptocurrencies have. */
export const getIsCryptoType = createTest(RECEIVE, STAKING);
/** Types that need an existing position. */
export const getIsPositionsBasedType = createTest(
  SEND,
  SELLING,
  WITHDRAW,
  INTEREST,
  DIVIDEND,
  COUPON,
);

/** Types for which the position must still have units. An account may be overdrawn. */
export const getIsSaleType = createTest(SELLING, SEND);

/** Whether a deposit can go to an existing account as well as to a new one. */
export const isSelectingAllowedWhileCreating = (
  type: Type,
  offered: readonly TransactionType[],
  category: Type,
) => is.cash(category) && type === DEPOSIT && offered.includes(WITHDRAW);

/** Categories to search on a tab of the form. The first tab has all that are traded like stocks. */
export const getSearchCategoriesFromCategory = (category: InstrumentCategoryEnum) =>
  category === InstrumentCategoryEnum.STOCK ? TRANSACTION_FORM_STOCK_CATEGORIES : [category];
