import { formatNumber, type Nullish } from '@korvane/utils';

type Options = { currency: string; locale: string; minimumFractionDigits?: number };

/** Money on an account: however little it is, it has no more digits than its currency. */
export const formatPayout = (amount: number | Nullish, options: Options) =>
  formatNumber(amount, { ...options, price: 1 });
