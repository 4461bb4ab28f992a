import { type InstrumentCategoryEnum, OptionCategory, TransactionType } from '@korvane/gql';
import {
  BOND_TRANSACTION_TYPES,
  CASH_TRANSACTION_TYPES,
  COMMON_TRANSACTION_TYPES,
  CRYPTO_TRANSACTION_TYPES,
  ESTATE_TRANSACTION_TYPES,
  HOLDING_TRANSACTION_TYPES,
  INSURANCE_TRANSACTION_TYPES,
  NFT_TRANSACTION_TYPES,
  OTHER_TRANSACTION_TYPES,
  P2P_TRANSACTION_TYPES,
  STOCK_TRANSACTION_TYPES,
  TRANSACTION_FORM_CATEGORIES,
  TRANSACTION_FORM_STOCK_CATEGORIES,
  TRANSACTION_TYPES_WITH_RESTRICTIONS,
} from '@korvane/portfolio';
import { includes, type Nullish } from '@korvane/utils';
import { getSearchCategoriesFromCategory } from './transaction-types';

type Category = InstrumentCategoryEnum;

/** The tab of the form for instruments of a category. */
export const getTransactionFormCategory = (category: Category | Nullish): Category | undefined => {
  if (includes(TRANSACTION_FORM_STOCK_CATEGORIES, category)) return 'stock';
  return TRANSACTION_FORM_CATEGORIES.find((tab) => tab === category);
};

/** The tab of the form that matches an import option. */
export const optionCategoryToTransactionFormCategory = (
  category: string | Nullish,
): Category | undefined =>
  category === OptionCategory.EXCHANGES || category === OptionCategory.WALLETS
    ? 'crypto'
    : undefined;

const TYPES: Partial<Record<Category, TransactionType[]>> = {
  stock: STOCK_TRANSACTION_TYPES,
  crypto: CRYPTO_TRANSACTION_TYPES,
  bond: BOND_TRANSACTION_TYPES,
  cash: CASH_TRANSACTION_TYPES,
  estate: ESTATE_TRANSACTION_TYPES,
  nft: NFT_TRANSACTION_TYPES,
  p2p: P2P_TRANSACTION_TYPES,
  insurance: INSURANCE_TRANSACTION_TYPES,
  custom: OTHER_TRANSACTION_TYPES,
};

export const getTransactionTypes = (category: Category, type?: string | null) =>
  type === TransactionType.HOLDING
    ? HOLDING_TRANSACTION_TYPES
    : (TYPES[category] ?? COMMON_TRANSACTION_TYPES);

/** The types to choose from. Some, such as a sale, need an existing position. */
export const getAvailableTransactionTypes = (
  category: Category,
  portfolioCategories: readonly Category[],
  /** The type of the transaction that is being edited. */
  type?: string | null,
): TransactionType[] => {
  const types = getTransactionTypes(category, type);
  const isHeld = getSearchCategoriesFromCategory(category).some((one) =>
    portfolioCategories.includes(one),
  );
  return isHeld ? types : types.filter((one) => !TRANSACTION_TYPES_WITH_RESTRICTIONS.includes(one));
};
