import type { Nullish } from '../nullish';

/** The decimal separator that a number input shows. */
export const SeparatorType = { DOT: 'DOT', COMMA: 'COMMA' } as const;
export type SeparatorType = (typeof SeparatorType)[keyof typeof SeparatorType];

type NumberText = string | number;

export const replaceCommaToDot = (text: NumberText): string => String(text).replaceAll(',', '.');

export const replaceDotToComma = (text: NumberText): string => String(text).replaceAll('.', ',');

/** The number that someone typed, with a dot or a comma before its fraction; nothing if it is none. */
export const parseNumber = (text: NumberText | Nullish): number | undefined => {
  const written = replaceCommaToDot(text ?? '').trim();
  const number = written ? Number(written) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
};

/** Whether the text is a decimal number with at most `limit` digits on either side of its separator. */
export const isDecimalNumber = (text: string, limit: number): boolean => {
  const [, whole = '', fraction = ''] = /^[+-]?(\d*)(?:[.,](\d*))?$/.exec(text) ?? [];
  return whole + fraction !== '' && whole.length <= limit && fraction.length <= limit;
};
