import type { Nullish } from '../nullish';
import { formatNumber, formatPercent, NO_FIGURE, type NumberFormatOptions } from './format-number';

type Return = Pick<NumberFormatOptions, 'locale' | 'signDisplay'> & { value: number | Nullish };

/**
 * A gain or loss as an amount of money. Its sign is usually drawn beside it, so the text has one
 * only when asked.
 */
export const formatAbsoluteValue = ({
  value,
  currency,
  signDisplay = 'never',
  ...options
}: Return & Pick<NumberFormatOptions, 'currency' | 'price'>): string =>
  Number.isFinite(value)
    ? formatNumber(value, { ...options, signDisplay, currency: currency ?? 'N/A' })
    : NO_FIGURE;

/** A gain or loss in per cent: 12.5 reads 12.50 %. The sign is as above. */
export const formatRelativeValue = ({ value, locale, signDisplay = 'never' }: Return): string =>
  Number.isFinite(value)
    ? formatPercent((value ?? 0) / 100, { locale, signDisplay, minimumFractionDigits: 2 })
    : NO_FIGURE;
