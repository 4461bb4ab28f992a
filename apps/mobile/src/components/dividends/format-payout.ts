import { formatNumber, type Nullish } from '@korvane/utils';

type Options = { currency: string; locale: string };

/** Money on an account: however little it is, it has no more digits than its currency. */
export const formatPayout = (amount: number | Nullish, options: Options) =>
  formatNumber(amount, { ...options, price: 1 });

/** What one unit pays: as exact as the amounts beside it, unless that would say that it is nothing. */
export const formatUnitPayout = (price: number | Nullish, options: Options) => {
  const text = formatPayout(price, options);
  return /[1-9]/.test(text) ? text : formatNumber(price, options);
};
