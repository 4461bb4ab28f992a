type DecimalSign = '.' | ',';

/** Portfolios hold no larger ones. */
const LARGEST = 1e15;

/**
 * Reads amounts as people and programs write them; nothing for everything else, and for what may be
 * a thousand times as much.
 */
export function readNumber(text: string, usualSign: DecimalSign | undefined): number | undefined {
  const digits = bare(text);
  const sign = findDecimalSign(digits) ?? usualSign ?? (/[.,]/.test(digits) ? undefined : '.');
  if (!sign || !/^[+-]?\d[\d.,]*(e[+-]?\d+)?$/i.test(digits)) {
    return undefined;
  }
  const [whole = '', ...fractions] = digits.split(sign);
  const thousands = whole.split(sign === '.' ? ',' : '.');
  const isGrouped = thousands.slice(1).every((group) => /^\d{3}$/.test(group));
  if (!isGrouped || fractions.length > 1) {
    return undefined;
  }
  const value = Number([thousands.join(''), ...fractions].join('.'));
  return Math.abs(value) < LARGEST ? value : undefined;
}

/** What the numbers of a whole statement tell about those that could be read in two ways. */
export function findUsualSign(texts: readonly string[]): DecimalSign | undefined {
  const signs = new Set(texts.map((text) => findDecimalSign(bare(text))));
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
  return /^[+-]?(0|\d{4,})[.,]|[.,](?!\d{3}$)/.test(digits) ? last : undefined;
}

/** Without currencies, gaps and apostrophes between thousands, and with one kind of minus and a first digit. */
function bare(text: string): string {
  return text
    .replace(/^[A-Z]{3}\b|\b[A-Z]{3}$|[\s\u202f'’€$£]/g, '')
    .replace(/[A-Z]{3}$/, '')
    .replace('−', '-')
    .replace(/^(.*\d)-$/, '-$1')
    .replace(/^\((.+)\)$/, '-$1')
    .replace(/^([+-]?)(?=[.,]\d)/, '$10');
}
