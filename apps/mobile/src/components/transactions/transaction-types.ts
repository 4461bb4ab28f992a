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

/** What only coins do. */
export const getIsCryptoType = createTest(RECEIVE, STAKING);
/** What needs something that the portfolio holds. */
export const getIsPositionsBasedType = createTest(
  SEND,
  SELLING,
  WITHDRAW,
  INTEREST,
  DIVIDEND,
  COUPON,
);

/** Whether a deposit may go to an account that exists, as well as to a new one. */
export const isSelectingAllowedWhileCreating = (
  type: Type,
  offered: readonly TransactionType[],
  category: Type,
) => is.cash(category) && type === DEPOSIT && offered.includes(WITHDRAW);

/** What is searched on a tab of the form: the first covers everything that is traded like a stock. */
export const getSearchCategoriesFromCategory = (category: InstrumentCategoryEnum) =>
  category === InstrumentCategoryEnum.STOCK ? TRANSACTION_FORM_STOCK_CATEGORIES : [category];
