import { replaceCommaToDot } from '@korvane/utils';

/**
 * What somebody has typed. Many keyboards for numbers have a comma and no point, so both will do. An
 * empty text is 0; what is no decimal number is none.
 */
export const toNumber = (text: string) => {
  const written = replaceCommaToDot(text);
  return /^\s*([+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?)?\s*$/i.test(written)
    ? Number(written)
    : Number.NaN;
};

const GROUPED = /^[1-9]\d{0,2}([.,]\d{3})+([.,]\d{0,2})?$/;

/**
 * The same for money, which has no third decimal: "1.000" and "1,000" are a thousand. Whoever types a
 * fraction without a 0 begins with its separator.
 */
export const toAmount = (text: string) => {
  if (/^[.,]$/.test(text)) return 0;
  return toNumber(GROUPED.test(text) ? text.replace(/[.,](?=\d{3}(\D|$))/g, '') : text);
};
