import type { Nullish } from '../nullish';
import { getAmountDigits, PERCENT_DIGITS, PLAIN_DIGITS } from './digits';
import { getFormatter } from './formatters';

export type NumberFormatOptions = {
  locale: string;
  /** Makes the number an amount. "N/A" is an amount of nobody knows what. */
  currency?: string | null;
  /** An amount without digits of its own is written as exactly as this price needs. */
  price?: number | null;
  /** A percentage takes a fraction: 0.25 reads 25 %. */
  style?: 'decimal' | 'percent';
  notation?: 'standard' | 'compact';
  signDisplay?: 'auto' | 'always' | 'exceptZero' | 'never';
  useGrouping?: boolean;
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  maximumSignificantDigits?: number;
};

/** Stands in place of a figure that can't be worked out, as after a division by zero. */
export const NO_FIGURE = '-';

/** The number as text; a missing one counts as 0. Without a currency it keeps all its digits. */
export const formatNumber = (value: number | Nullish, options: NumberFormatOptions): string => {
  const { formatter, number } = prepare(value, options);
  return Number.isFinite(number) ? formatter.format(number) : NO_FIGURE;
};

/** The same text in its parts, so that one of them can be drawn differently. */
export const formatNumberToParts = (
  value: number | Nullish,
  options: NumberFormatOptions,
): Intl.NumberFormatPart[] => {
  const { formatter, number } = prepare(value, options);
  return Number.isFinite(number)
    ? formatter.formatToParts(number)
    : [{ type: 'literal', value: NO_FIGURE }];
};

/** The ratio as text, 1 standing for 100 %. */
export const formatPercent = (
  ratio: number | Nullish,
  options: Omit<NumberFormatOptions, 'currency' | 'price' | 'style'>,
): string => formatNumber(ratio, { ...options, style: 'percent' });

function prepare(value: number | Nullish, options: NumberFormatOptions) {
  const number = withoutNoise(value || 0);
  const isPercent = options.style === 'percent';
  const currency = isPercent ? undefined : getCode(options.currency);
  const digits = getDigits(number, options, currency);
  const formatter = getFormatter(options.locale, {
    style: isPercent ? 'percent' : currency ? 'currency' : 'decimal',
    currency,
    notation: options.notation,
    signDisplay: options.signDisplay,
    useGrouping: options.useGrouping,
    minimumFractionDigits: digits.least,
    maximumFractionDigits: digits.most,
    maximumSignificantDigits: options.maximumSignificantDigits,
  });
  // What rounds to nothing must not read "-0".
  const shown = Math.abs(isPercent ? number * 100 : number);
  const isNothing = digits.most !== undefined && shown < 0.5 / 10 ** digits.most;
  return { formatter, number: isNothing ? 0 : number };
}

/** 0.1 + 0.2 is meant to be 0.3. */
function withoutNoise(number: number): number {
  return Number(number.toPrecision(15));
}

/** The platform's formatter throws on anything but three letters. */
function getCode(currency: string | Nullish): string | undefined {
  return currency && /^[A-Z]{3}$/.test(currency) ? currency : undefined;
}

function getDigits(number: number, options: NumberFormatOptions, currency: string | undefined) {
  const { minimumFractionDigits: least, maximumFractionDigits: most } = options;
  // Short forms have rules of their own.
  if (options.notation === 'compact' || options.maximumSignificantDigits) return { least, most };
  const usual = getUsualDigits(number, options, currency);
  const limit = most ?? Math.max(usual.most, least ?? 0);
  return { least: Math.min(least ?? usual.least, limit), most: limit };
}

function getUsualDigits(
  number: number,
  options: NumberFormatOptions,
  currency: string | undefined,
) {
  if (options.style === 'percent') return PERCENT_DIGITS;
  return options.currency ? getAmountDigits(options.price || number, currency) : PLAIN_DIGITS;
}
