import type { Nullish } from '../nullish';
import { formatNumber, formatPercent, NO_FIGURE, type NumberFormatOptions } from './format-number';

type Return = Pick<NumberFormatOptions, 'locale' | 'signDisplay'> & { value: number | Nullish };

/** Where no price is named, what rounding leaves of large sums must not look like an amount. */
const USUAL_PRICE = 1;

/**
 * A gain or loss as an amount of money. Its sign is usually drawn beside it, so the text has one
 * only when asked.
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
        price: price || USUAL_PRICE,
      })
    : NO_FIGURE;

/** A gain or loss in per cent: 12.5 reads 12.50 %. The sign is as above. */
export const formatRelativeValue = ({ value, locale, signDisplay = 'never' }: Return): string =>
  Number.isFinite(value)
    ? formatPercent((value ?? 0) / 100, { locale, signDisplay, minimumFractionDigits: 2 })
    : NO_FIGURE;
