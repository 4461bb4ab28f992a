import { formatNumber, type Nullish } from '@korvane/utils';

type Options = { currency: string; locale: string };

/** A payment to an account. Even small amounts have only the decimals of the currency. */
export const formatPayout = (amount: number | Nullish, options: Options) =>
  formatNumber(amount, { ...options, price: 1 });

/** The dividend per unit. It gets more decimals only if it would otherwise be shown as 0. */
export const formatUnitPayout = (price: number | Nullish, options: Options) => {
  const text = formatPayout(price, options);
  return /[1-9]/.test(text) ? text : formatNumber(price, options);
};
