import type { Nullish } from '../nullish';
import { formatNumber } from './format-number';

type Value = { value: number | Nullish; locale: string };
type Money = { currency?: string | null; locale: string };

export const formatToCompact = ({ value, locale }: Value) =>
  formatNumber(value, { locale, notation: 'compact' });

export const formatToCompactCurrency = (value: number | Nullish, { currency, locale }: Money) =>
  formatNumber(value, { currency, locale, notation: 'compact' });

export const formatToCurrency = (value: number | Nullish, { currency, locale }: Money) =>
  formatNumber(value, { currency, locale });

export const formatToFixed = ({ value, locale }: Value) => formatNumber(value, { locale });

export const formatNumberWithMaxFraction = ({
  value,
  locale,
  fractionDigit = 2,
}: Value & { fractionDigit?: number }) =>
  formatNumber(value, { maximumFractionDigits: fractionDigit, locale });

/** Whether the value is a number other than 0. */
export const validate = (value: unknown): value is number =>
  typeof value === 'number' && value !== 0 && !Number.isNaN(value);
