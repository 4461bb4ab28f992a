import type { Nullish } from '../nullish';
import { formatNumber, formatPercent, NO_FIGURE, type NumberFormatOptions } from './format-number';

type Return = Pick<NumberFormatOptions, 'locale' | 'signDisplay'> & { value: number | Nullish };

/** Gives two fraction digits, so that a rounding error of large sums isn't shown as an amount. */
const DEFAULT_PRICE = 1;

/**
 * Formats a gain or loss as an amount of money. Without a sign by default, because screens usually
 * show an icon for it.
 */
export const formatAbsoluteValue = ({
  value,
  currency,
  price,
  signDisplay = 'never',
  locale,
}: Return & Pick<NumberFormatOptions, 'currency' | 'price'>): string =>
  Number.isFinite(value)
    ? formatNumber(value, {
        locale,
        signDisplay,
        currency: currency ?? 'N/A',
        price: price || DEFAULT_PRICE,
      })
    : NO_FIGURE;

/** Formats a gain or loss in per cent: 12.5 gives 12.50 %. Without a sign by default, as above. */
export const formatRelativeValue = ({ value, locale, signDisplay = 'never' }: Return): string =>
  Number.isFinite(value)
    ? formatPercent((value ?? 0) / 100, { locale, signDisplay, minimumFractionDigits: 2 })
    : NO_FIGURE;
