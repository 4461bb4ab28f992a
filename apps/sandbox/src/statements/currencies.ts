import { isCurrency } from '../market/exchange-rates.ts';

/** Common signs that aren't official in any language. */
const COLLOQUIAL = { AU$: 'AUD', C$: 'CAD', Euro: 'EUR', Fr: 'CHF', SFr: 'CHF' };

/** The usual currency of each sign. `kr` has none, because several countries use it. */
const usual = new Map<string, string>(Object.entries(COLLOQUIAL));
/** All possible currencies of each sign: many for `$`, one for `CA$`. */
const possible = new Map([...usual].map(([sign, currency]) => [sign, new Set([currency])]));

for (const currency of Intl.supportedValuesOf('currency').filter(isCurrency)) {
  const sign = signOf(currency, 'en', 'symbol');
  usual.set(sign, currency);
  const abroad = ['en-CA', 'fr'].map((language) => signOf(currency, language, 'symbol'));
  for (const other of [sign, ...abroad, signOf(currency, 'en', 'narrowSymbol')]) {
    // A single letter can also mean "thousand".
    if (!/^[a-z]$/i.test(other)) {
      possible.set(other, (possible.get(other) ?? new Set()).add(currency));
    }
  }
}

function signOf(currency: string, language: string, currencyDisplay: 'narrowSymbol' | 'symbol') {
  const format = new Intl.NumberFormat(language, { currency, currencyDisplay, style: 'currency' });
  return format.formatToParts(0).find(({ type }) => type === 'currency')?.value ?? currency;
}

/** The possible currencies of a code or sign; empty for other texts. */
export function currenciesOf(unit: string): Set<string> {
  // `GBp` isn't accepted as GBP, because it means pence.
  const code = /^([A-Z]{3}|[A-Z]?[a-z]{2,3})$/.test(unit) ? unit.toUpperCase() : '';
  return isCurrency(code) ? new Set([code]) : (possible.get(unit) ?? new Set());
}

/**
 * The currency that all units can mean; undefined if there is none. If several are possible, the
 * hints decide, and then the usual meaning of a sign.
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
