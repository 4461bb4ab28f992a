import { getFormatter } from './formatters';

type Part = Intl.NumberFormatPart;

/** Splits a formatted number like `Intl.NumberFormat.formatToParts`, which iOS doesn't have. */
export const splitNumber = (text: string, locale: string): Part[] => {
  const [, before = '', number = '', after = ''] = /^(\D*)(.*\d)(\D*)$/.exec(text) ?? [];
  const mark = getFormatter(locale, { minimumFractionDigits: 1 }).format(0).replaceAll('0', '');
  const [whole = '', fraction] = number.split(mark);
  return [
    ...splitSurroundings(before),
    ...whole.split(/(\D)/).map(toWholePart),
    ...(fraction ? [toPart('decimal', mark), toPart('fraction', fraction)] : []),
    ...splitSurroundings(after),
  ];
};

const toPart = (type: Part['type'], value: string): Part => ({ type, value });

/** Digits and group separators alternate. */
const toWholePart = (value: string, index: number) =>
  toPart(index % 2 === 0 ? 'integer' : 'group', value);

const SYMBOLS: Record<string, Part['type']> = {
  '-': 'minusSign',
  '+': 'plusSign',
  '%': 'percentSign',
};

const splitSurroundings = (text: string) =>
  (text.match(/[-+]|\s+|[^-+\s]+/g) ?? []).map((value) =>
    toPart(SYMBOLS[value] ?? (value.trim() ? 'currency' : 'literal'), value),
  );
