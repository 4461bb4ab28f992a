/*
 * Divides the instrument categories into lists and offers checks on them. The lists are constant
 * tuples, so the type guards can narrow a plain string to exactly the members of a list.
 * Membership is kept by hand: a category that is added to the enum but to neither of the two main
 * lists fails both is.custom and isInstrumentCategory.
 */
import { InstrumentCategoryEnum } from '@korvane/gql';
import { includes, type Nullish } from '@korvane/utils';

/** Categories that are traded on markets. These instruments have a page. */
export const INSTRUMENT_CATEGORIES = [
  InstrumentCategoryEnum.STOCK,
  InstrumentCategoryEnum.ETF,
  InstrumentCategoryEnum.INDEX,
  InstrumentCategoryEnum.MUTUAL_FUND,
  InstrumentCategoryEnum.DERIVATIVE,
  InstrumentCategoryEnum.BOND,
  InstrumentCategoryEnum.OTHER,
  InstrumentCategoryEnum.CRYPTO,
  InstrumentCategoryEnum.COMMODITY_INSTRUMENT,
] as const;

/**
 * Categories that users create themselves. Together with `INSTRUMENT_CATEGORIES`, these are all
 * categories.
 */
export const CUSTOM_INSTRUMENT_CATEGORIES = [
  InstrumentCategoryEnum.SECURITY,
  InstrumentCategoryEnum.NFT,
  InstrumentCategoryEnum.ART,
  InstrumentCategoryEnum.ESTATE,
  InstrumentCategoryEnum.METAL,
  InstrumentCategoryEnum.CASH,
  InstrumentCategoryEnum.SAVINGS,
  InstrumentCategoryEnum.INSURANCE,
  InstrumentCategoryEnum.JEWELERY,
  InstrumentCategoryEnum.CARS,
  InstrumentCategoryEnum.CUSTOM,
  InstrumentCategoryEnum.P2P,
  InstrumentCategoryEnum.COMMODITY,
  InstrumentCategoryEnum.COLLECTABLE,
  InstrumentCategoryEnum.STARTUP,
  InstrumentCategoryEnum.WATCH,
] as const;

/** Views of instruments in these categories count towards their popularity. */
export const CORRECT_INSTRUMENTS_TYPE_FOR_RATING_UP = [
  InstrumentCategoryEnum.STOCK,
  InstrumentCategoryEnum.ETF,
  InstrumentCategoryEnum.CRYPTO,
  InstrumentCategoryEnum.INDEX,
] as const;

/**
 * Wider than the enum, so that callers can pass a category from an answer without checking for
 * null first.
 */
type Category = string | Nullish;

/**
 * Fixes the expected category and returns the check for it. Null and undefined are equal to no
 * category, so they give false.
 */
const isEqualTo = (expected: InstrumentCategoryEnum) => (category: Category) =>
  category === expected;

export const is = {
  crypto: isEqualTo(InstrumentCategoryEnum.CRYPTO),
  stock: isEqualTo(InstrumentCategoryEnum.STOCK),
  bond: isEqualTo(InstrumentCategoryEnum.BOND),
  etf: isEqualTo(InstrumentCategoryEnum.ETF),
  mutualFund: isEqualTo(InstrumentCategoryEnum.MUTUAL_FUND),
  index: isEqualTo(InstrumentCategoryEnum.INDEX),
  other: isEqualTo(InstrumentCategoryEnum.OTHER),
  derivative: isEqualTo(InstrumentCategoryEnum.DERIVATIVE),
  cash: isEqualTo(InstrumentCategoryEnum.CASH),
  // Unlike the checks above, this one tests a whole list and narrows the type of its argument.
  custom: (category: Category): category is (typeof CUSTOM_INSTRUMENT_CATEGORIES)[number] =>
    includes(CUSTOM_INSTRUMENT_CATEGORIES, category),
};

/**
 * False for null, for unknown texts and for the categories that users create.
 */
export const isInstrumentCategory = (
  category: Category,
): category is (typeof INSTRUMENT_CATEGORIES)[number] => includes(INSTRUMENT_CATEGORIES, category);

/** The translation key of a category in the tabs of the transaction form. */
export const getCategoryLocaleKey = (category: InstrumentCategoryEnum) => {
  // STOCK and CUSTOM borrow the key of another text. For the rest, the value of the enum is itself
  // the key, so a new category needs a text under its own value.
  if (category === InstrumentCategoryEnum.STOCK) return 'security';
  return category === InstrumentCategoryEnum.CUSTOM ? 'other' : category;
};
