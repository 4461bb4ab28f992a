import Big from 'big.js';
import type { Nullish } from '../nullish';
import { getFormatter } from './formatters';

/*
 * Form fields keep numbers as plain texts such as "1234.5" in every language. Only this file
 * converts between these and the texts that users see and type.
 */

const ARABIC_DIGITS = /[٠-٩۰-۹]/g;
const PLAIN = /^\d*[.,٫]?\d*$/;
/** Groups of three digits with the same separator, and a fraction that begins with another one. */
const GROUPED = /^[1-9]\d{0,2}([.,\s'’٬])\d{3}(?:\1\d{3})*(?:(?!\1)[.,٫]\d*)?$/;

/**
 * Converts a typed amount to a plain text, or returns undefined if it isn't an amount. Accepts
 * points, commas, spaces and apostrophes, also in Arabic and Persian. "1.500" is ambiguous, so it is
 * read as the language writes numbers, unless the point is one of `decimalMarks`, with which the
 * user's device writes fractions.
 */
export const readAmount = (
  typed: string,
  language: string,
  decimalMarks: string,
): string | undefined => {
  // The last four bits of these characters are the digit.
  const text = typed.trim().replace(ARABIC_DIGITS, (digit) => String(digit.charCodeAt(0) & 15));
  const group = GROUPED.exec(text)?.[1];
  const isThousand = (mark: string) =>
    mark === getMarks(language).group && !decimalMarks.includes(mark);
  const isGrouped = group && (!PLAIN.test(text) || isThousand(group));
  const written = isGrouped ? text.replaceAll(group, '') : text;
  if (!PLAIN.test(written)) return;
  const [whole, decimals] = written.split(/[.,٫]/);
  // "1.000" becomes "1" here, so that a user who meant a thousand notices it.
  const fraction = group && !isGrouped ? decimals?.replace(/0+$/, '') : decimals;
  return fraction ? `${whole || 0}.${fraction}` : whole;
};

/**
 * Writes a plain text with the language's decimal separator, but without separators of thousands,
 * which would be in the way of further typing.
 */
export const writeAmount = (text: string, language: string): string =>
  PLAIN.test(text) ? text.replace('.', getMarks(language).decimal) : text;

const DECIMAL = /^(\d+[.,]?\d*|[.,]\d+)$/;

/** The exact number that a plain text stands for. */
export const readDecimal = (text: string | Nullish): Big | undefined =>
  text && DECIMAL.test(text) ? new Big(text.replace(',', '.')) : undefined;

/**
 * Whether the text is a decimal number with at most `limit` digits on either side of its separator.
 */
export const isDecimalNumber = (text: string, limit: number): boolean => {
  const [, whole = '', fraction = ''] = /^[+-]?(\d*)(?:[.,](\d*))?$/.exec(text) ?? [];
  return whole + fraction !== '' && whole.length <= limit && fraction.length <= limit;
};

const getMarks = (language: string) => {
  const example = getFormatter(language, { minimumFractionDigits: 1 }).format(1_000_000);
  const [group = '', , decimal = '.'] = example.match(/\D/g) ?? [];
  return { group, decimal };
};
