type DecimalSign = '.' | ',';

/** The parts of a written amount. */
export interface Written {
  /** The digits with separators. */
  digits: string;
  isNegative: boolean;
  /** The texts beside the digits: currencies, coins or words. */
  units: string[];
}

/** Portfolios contain no larger numbers. */
const LARGEST = 1e15;

/** Words and currency signs, but not the exponent of a number. */
const UNIT = /(?!e[+-]?\d)[\p{L}\p{Sc}]+\.?/giu;

/**
 * Separates digits and units, without spaces and apostrophes between thousands; undefined for other
 * texts.
 */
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
 * Reads a number in the common formats; undefined for other texts, and for numbers whose separator
 * could mean thousands or decimals.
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

/** Finds the decimal sign from the unambiguous numbers of a statement. */
export function findUsualSign(texts: readonly string[]): DecimalSign | undefined {
  const signs = new Set(texts.map((text) => findDecimalSign(takeApart(text)?.digits ?? '')));
  signs.delete(undefined);
  const [sign] = signs;
  return signs.size === 1 ? sign : undefined;
}

/** The decimal sign of a number; undefined for ambiguous ones such as `1.234` and `1,234`. */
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
