import type { Nullish } from '../nullish';
import { getAmountDigits, PERCENT_DIGITS, PLAIN_DIGITS } from './digits';
import { getFormatter } from './formatters';
import { splitNumber } from './number-parts';
import { shorten } from './short-numbers';

export type NumberFormatOptions = {
  locale: string;
  /** Makes the number an amount. "N/A" is an amount of nobody knows what. */
  currency?: string | null;
  /** An amount without digits of its own is written as exactly as this price needs. */
  price?: number | null;
  /** A percentage takes a fraction: 0.25 reads 25 %. */
  style?: 'decimal' | 'percent';
  notation?: 'standard' | 'compact';
  signDisplay?: 'auto' | 'exceptZero' | 'never';
  useGrouping?: boolean;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  maximumSignificantDigits?: number;
};

/** Stands in place of a figure that can't be worked out, as after a division by zero. */
export const NO_FIGURE = '-';

/**
 * The number as text; a missing one counts as 0, and one that came as text as what it says. Without a
 * currency it keeps all its digits. Signs and short forms are our own, since iOS has none.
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

/** A formatted number in its parts, so that one of them can be drawn differently. */
export const formatNumberToParts = (
  value: number | Nullish,
  options: Omit<NumberFormatOptions, 'notation'>,
): Intl.NumberFormatPart[] => {
  const text = formatNumber(value, options);
  return text === NO_FIGURE
    ? [{ type: 'literal', value: text }]
    : splitNumber(text, options.locale);
};

/** The ratio as text, 1 standing for 100 %. */
export const formatPercent = (
  ratio: number | Nullish,
  options: Omit<NumberFormatOptions, 'currency' | 'price' | 'style'>,
): string => formatNumber(ratio, { ...options, style: 'percent' });

/** 0.1 + 0.2 is meant to be 0.3. */
function withoutNoise(number: number): number {
  return Number(number.toPrecision(15));
}

/**
 * iOS rounds a half to the even digit, 0.125 to 0.12. With a trifle more it goes up there, too;
 * where so many digits are shown that the trifle would be seen, none are left to round.
 */
function roundingUp(size: number, digits = 0): number {
  return size * 10 ** digits < 1e12 ? size * (1 + Number.EPSILON) : size;
}

/** Italian separates thousands only from 10.000 on, and would write 9981,67 above 13.174,14. */
function groupFourDigits(text: string, locale: string): string {
  return text.replace(/^(\D*\d)(\d{3})(?!\d)/, (_, thousand: string, rest: string) => {
    const separator = getFormatter(locale, {}).format(10_000)[2];
    return `${thousand}${separator}${rest}`;
  });
}

/** The platform's formatter throws on anything but three letters. */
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
  return options.currency ? getAmountDigits(options.price || size, currency) : PLAIN_DIGITS;
}
