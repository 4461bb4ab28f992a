type DecimalSign = '.' | ',';

/** An amount as it is written, taken apart. */
export interface Written {
  /** With the signs between them. */
  digits: string;
  isNegative: boolean;
  /** What stands beside the digits: currencies, coins or words. */
  units: string[];
}

/** Portfolios hold no larger ones. */
const LARGEST = 1e15;

/** Words and signs of money, but not the exponent of a number. */
const UNIT = /(?!e[+-]?\d)[\p{L}\p{Sc}]+\.?/giu;

/** Takes gaps and apostrophes between thousands away, and gives nothing for what is no amount. */
export function takeApart(text: string): Written | undefined {
  const rest = text
    .replace(UNIT, '')
    .replace(/[\s'’]/g, '')
    .replaceAll('−', '-');
  const [, before = '', digits, after = ''] =
    /^([+-]?\(?[+-]?)([.,]?\d[\d.,]*(?:e[+-]?\d+)?)(\)?-?)$/i.exec(rest) ?? [];
  return digits === undefined
    ? undefined
    : {
        digits: digits.replace(/^[.,]/, '0$&'),
        isNegative: /[-(]/.test(before + after),
        units: (text.match(UNIT) ?? []).map((unit) => unit.replace('.', '')),
      };
}

/**
 * Reads digits as people and programs write them; nothing for everything else, and for what may be
 * a thousand times as much.
 */
export function readNumber(digits: string, usualSign: DecimalSign | undefined): number | undefined {
  const sign = findDecimalSign(digits) ?? usualSign ?? (/[.,]/.test(digits) ? undefined : '.');
  if (!sign) {
    return undefined;
  }
  const [whole = '', ...fractions] = digits.split(sign);
  const thousands = whole.split(sign === '.' ? ',' : '.');
  const isGrouped = thousands.slice(1).every((group) => /^\d{3}$/.test(group));
  if (!isGrouped || fractions.length > 1) {
    return undefined;
  }
  const value = Number([thousands.join(''), ...fractions].join('.'));
  return value < LARGEST ? value : undefined;
}

/** What the numbers of a whole statement tell about those that could be read in two ways. */
export function findUsualSign(texts: readonly string[]): DecimalSign | undefined {
  const signs = new Set(texts.map((text) => findDecimalSign(takeApart(text)?.digits ?? '')));
  signs.delete(undefined);
  const [sign] = signs;
  return signs.size === 1 ? sign : undefined;
}

/** The sign before the decimals. `1.234` and `1,234` don't tell it. */
function findDecimalSign(digits: string): DecimalSign | undefined {
  const last = digits.match(/[.,](?=[^.,]*$)/)?.[0] as DecimalSign | undefined;
  if (!last) {
    return undefined;
  }
  const other = last === '.' ? ',' : '.';
  if (digits.includes(other)) {
    return last;
  }
  if (digits.indexOf(last) < digits.lastIndexOf(last)) {
    return other;
  }
  return /^(0|\d{4,})[.,]|[.,](?!\d{3}$)/.test(digits) ? last : undefined;
}
