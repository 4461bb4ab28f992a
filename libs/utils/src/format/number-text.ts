import Big from 'big.js';
import type { Nullish } from '../nullish';
import { getFormatter } from './formatters';

/*
 * Fields keep numbers as plain texts, "1234.5", whatever the language. What people see and type is
 * turned into them and back here, and nowhere else.
 */

const PLAIN = /^\d*[.,]?\d*$/;
/** Groups of three digits, all parted by the same mark, which can't begin the fraction as well. */
const GROUPED = /^[1-9]\d{0,2}([.,\s'’])\d{3}(?:\1\d{3})*(?:(?!\1)[.,]\d*)?$/;

/**
 * What somebody typed as a plain text; nothing if it is no amount. Points, commas, blanks and
 * apostrophes are all understood. "1.500" can be two things, and means what the language would write.
 */
export const readAmount = (typed: string, language: string): string | undefined => {
  const text = typed.trim();
  const group = GROUPED.exec(text)?.[1];
  const isGrouped = group && (!PLAIN.test(text) || group === getMarks(language).group);
  const written = isGrouped ? text.replaceAll(group, '') : text;
  if (!PLAIN.test(written)) return;
  const [whole, decimals] = written.split(/[.,]/);
  // Whoever meant thousands sees that "1.000" was read as 1.
  const fraction = group && !isGrouped ? decimals?.replace(/0+$/, '') : decimals;
  return fraction ? `${whole || 0}.${fraction}` : whole;
};

/** A plain text in the way of the language, without groups: they would be in the way of typing on. */
export const writeAmount = (text: string, language: string): string =>
  PLAIN.test(text) ? text.replace('.', getMarks(language).decimal) : text;

const DECIMAL = /^(\d+[.,]?\d*|[.,]\d+)$/;

/** The number in a plain text, to its last digit. */
export const readDecimal = (text: string | Nullish): Big | undefined =>
  text && DECIMAL.test(text) ? new Big(text.replace(',', '.')) : undefined;

/** Whether the text is a decimal number with at most `limit` digits on either side of its separator. */
export const isDecimalNumber = (text: string, limit: number): boolean => {
  const [, whole = '', fraction = ''] = /^[+-]?(\d*)(?:[.,](\d*))?$/.exec(text) ?? [];
  return whole + fraction !== '' && whole.length <= limit && fraction.length <= limit;
};

const getMarks = (language: string) => {
  const example = getFormatter(language, { minimumFractionDigits: 1 }).format(1_000_000);
  const [group = '', , decimal = '.'] = example.match(/\D/g) ?? [];
  return { group, decimal };
};
