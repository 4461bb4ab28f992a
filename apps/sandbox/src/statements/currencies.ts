import { isCurrency } from '../market/exchange-rates.ts';

/** Signs that people write and no language prescribes. */
const COLLOQUIAL = { AU$: 'AUD', C$: 'CAD', Euro: 'EUR', Fr: 'CHF', SFr: 'CHF' };

/** Which currency a sign stands for where nothing tells more. Nobody could say that of `kr`. */
const usual = new Map<string, string>(Object.entries(COLLOQUIAL));
/** All that it may stand for: `$` is written for many, `CA$` for one. */
const possible = new Map([...usual].map(([sign, currency]) => [sign, new Set([currency])]));

for (const currency of Intl.supportedValuesOf('currency').filter(isCurrency)) {
  const sign = signOf(currency, 'en', 'symbol');
  usual.set(sign, currency);
  const abroad = ['en-CA', 'fr'].map((language) => signOf(currency, language, 'symbol'));
  for (const other of [sign, ...abroad, signOf(currency, 'en', 'narrowSymbol')]) {
    // A single letter may as well be a thousand.
    if (!/^[a-z]$/i.test(other)) {
      possible.set(other, (possible.get(other) ?? new Set()).add(currency));
    }
  }
}

function signOf(currency: string, language: string, currencyDisplay: 'narrowSymbol' | 'symbol') {
  const format = new Intl.NumberFormat(language, { currency, currencyDisplay, style: 'currency' });
  return format.formatToParts(0).find(({ type }) => type === 'currency')?.value ?? currency;
}

/** The currencies that a code or a sign may mean; none if it means something else. */
export function currenciesOf(unit: string): Set<string> {
  // A hundred of what is written GBp make one GBP.
  const code = /^([A-Z]{3}|[A-Z]?[a-z]{2,3})$/.test(unit) ? unit.toUpperCase() : '';
  return isCurrency(code) ? new Set([code]) : (possible.get(unit) ?? new Set());
}

/**
 * The one currency that all of these mean; nothing if there is none, or more than one. What else is
 * known helps as far as it fits.
 */
export function findCommon(units: readonly string[], hints: readonly string[]): string | undefined {
  const common = units.map(currenciesOf).reduce((some, others) => some.intersection(others));
  const meant = hints.map(currenciesOf).reduce((some, hint) => {
    const both = some.intersection(hint);
    return both.size > 0 ? both : some;
  }, common);
  const [only, ...others] = meant;
  return others.length > 0
    ? units.map((unit) => usual.get(unit) ?? '').find((currency) => meant.has(currency))
    : only;
}
