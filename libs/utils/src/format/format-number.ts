import type { Nullish } from '../nullish';
import { getAmountDigits, getPlainDigits, PERCENT_DIGITS } from './digits';
import { getFormatter } from './formatters';
import { splitNumber } from './number-parts';
import { shorten } from './short-numbers';

export type NumberFormatOptions = {
  locale: string;
  /** Formats the number as an amount of money. "N/A" stands for an unknown currency. */
  currency?: string | null;
  /** Decides how many fraction digits an amount has, unless they are given. */
  price?: number | null;
  /** "percent" expects a fraction: 0.25 gives 25 %. */
  style?: 'decimal' | 'percent';
  notation?: 'standard' | 'compact';
  signDisplay?: 'auto' | 'exceptZero' | 'never';
  useGrouping?: boolean;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  maximumSignificantDigits?: number;
};

/** Shown for a figure that can't be calculated, such as the result of a division by zero. */
export const NO_FIGURE = '-';

/**
 * Formats a number. A missing one counts as 0, and a text is read as a number. Without a currency
 * it keeps all its digits. Signs and compact notation are made here, because iOS doesn't support
 * them.
 */
export const formatNumber = (value: number | Nullish, options: NumberFormatOptions): string => {
  const { locale, notation, signDisplay, style, useGrouping } = options;
  const number = withoutNoise(Number(value || 0));
  if (!Number.isFinite(number)) return NO_FIGURE;

  const isPercent = style === 'percent';
  const currency = isPercent ? undefined : getCode(options.currency);
  const whole = Math.abs(number);
  const { size, word } =
    notation === 'compact' ? shorten(whole, locale) : { size: whole, word: '' };
  const { least, most, significant } = getDigits(size, options, currency);
  const written = getFormatter(locale, {
    style: isPercent ? 'percent' : currency ? 'currency' : 'decimal',
    currency,
    useGrouping,
    minimumFractionDigits: least,
    maximumFractionDigits: most,
    maximumSignificantDigits: significant,
  }).format(roundingUp(size, most));
  const text = useGrouping === false ? written : groupFourDigits(written, locale);
  const sign = /[1-9]/.test(text) ? getSign(number, signDisplay) : '';
  return sign + (word ? text.replace(/\d(?=\D*$)/, `$&${word}`) : text);
};

/** Formats a number, and returns its parts, so that a component can style them differently. */
export const formatNumberToParts = (
  value: number | Nullish,
  options: Omit<NumberFormatOptions, 'notation'>,
): Intl.NumberFormatPart[] => {
  const text = formatNumber(value, options);
  return text === NO_FIGURE
    ? [{ type: 'literal', value: text }]
    : splitNumber(text, options.locale);
};

/** Formats a ratio as a percentage: 1 gives 100 %. */
export const formatPercent = (
  ratio: number | Nullish,
  options: Omit<NumberFormatOptions, 'currency' | 'price' | 'style'>,
): string => formatNumber(ratio, { ...options, style: 'percent' });

/** Removes the error of binary fractions, such as 0.30000000000000004 for 0.1 + 0.2. */
function withoutNoise(number: number): number {
  return Number(number.toPrecision(15));
}

/**
 * iOS rounds a half to the even digit: 0.125 gives 0.12 instead of 0.13. To prevent that, the
 * number is made slightly larger. If so many digits are shown that the difference would be visible,
 * it stays as it is.
 */
function roundingUp(size: number, digits = 0): number {
  return size * 10 ** digits < 1e12 ? size * (1 + Number.EPSILON) : size;
}

/**
 * In Italian, `Intl` groups digits only from 10.000 on, so that 9981,67 would stand above
 * 13.174,14.
 */
function groupFourDigits(text: string, locale: string): string {
  return text.replace(/^(\D*\d)(\d{3})(?!\d)/, (_, thousand: string, rest: string) => {
    const separator = getFormatter(locale, {}).format(10_000)[2];
    return `${thousand}${separator}${rest}`;
  });
}

/** `Intl.NumberFormat` throws an error for a code that doesn't have three letters. */
function getCode(currency: string | Nullish): string | undefined {
  return currency && /^[A-Z]{3}$/.test(currency) ? currency : undefined;
}

function getSign(number: number, signDisplay: NumberFormatOptions['signDisplay']): string {
  if (signDisplay === 'never') return '';
  if (number < 0) return '-';
  return signDisplay === 'exceptZero' ? '+' : '';
}

function getDigits(size: number, options: NumberFormatOptions, currency: string | undefined) {
  const {
    minimumFractionDigits: least,
    maximumFractionDigits: most,
    maximumSignificantDigits: significant,
  } = options;
  if (significant) return { significant };
  if (options.notation === 'compact' && most === undefined) {
    return size < 100 ? { significant: 2 } : { least: 0, most: 0 };
  }
  const usual = getUsualDigits(size, options, currency);
  const limit = most ?? Math.max(usual.most, least ?? 0);
  return { least: Math.min(least ?? usual.least, limit), most: limit };
}

function getUsualDigits(size: number, options: NumberFormatOptions, currency: string | undefined) {
  if (options.style === 'percent') return PERCENT_DIGITS;
  return options.currency ? getAmountDigits(options.price || size, currency) : getPlainDigits(size);
}
