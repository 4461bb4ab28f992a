/*
 * Turns a text table into the currency list and a lookup by code, once when the module loads. The
 * hook then maps that list to picker options with translated names and filters them by the search
 * text. The list and the lookup share the same entry objects, so changing an entry in one changes
 * it in the other.
 */
import { Currency } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { isIncludeString } from '@korvane/utils';
import { useMemo } from 'react';
import { FALLBACK_COUNTRY_EMOJI, getFlag } from '../countries/country-names';
import { CURRENCY_TABLE, OTHER_FLAGS } from './currency-table';

interface CurrencyInfo {
  code: string;
  /** The flag. */
  country: string;
  sign: string;
}

export const CURRENCIES = CURRENCY_TABLE.trim()
  .split('\n')
  .map((row): CurrencyInfo => {
    // Columns are fixed by position: a row `EUR €` gives the code `EUR`, skips the character at
    // index 3 and takes the rest as the sign.
    const code = row.slice(0, 3);
    // Without an entry in `OTHER_FLAGS` the first two letters serve as the region, so `CHF` takes
    // the flag of `CH`.
    const region = OTHER_FLAGS[code] ?? code.slice(0, 2);
    const country = code === Currency.NOT_AVAILABLE ? '' : getFlag(region);
    return { code, country, sign: row.slice(4) };
  });

export const CURRENCY_CODE_TO_INFO = Object.fromEntries(
  CURRENCIES.map((currency) => [currency.code, currency]),
) as Record<Currency, CurrencyInfo>;

interface Options {
  search?: string;
  /** The current value. It is always in the list, even if the table doesn't contain it. */
  fallback?: string;
}

/** The options of a currency picker. */
export const useCurrencyOptions = ({ search = '', fallback }: Options = {}) => {
  const { t } = useTranslation();
  // Memoised because pickers compare the list by identity.
  return useMemo(() => {
    // An empty or missing `fallback` adds no extra option.
    const isUnknown = fallback && !Object.hasOwn(CURRENCY_CODE_TO_INFO, fallback);
    const unknown = { code: fallback ?? '', country: FALLBACK_COUNTRY_EMOJI, sign: fallback ?? '' };
    return (isUnknown ? [unknown, ...CURRENCIES] : CURRENCIES)
      .map((currency) => {
        // Names are translated before the filter runs, so a search matches the translated name or
        // the code.
        const name = t(`currencies:${currency.code.toLowerCase()}`);
        return { ...currency, name, value: currency.code, text: `${currency.country} ${name}` };
      })
      .filter(({ code, name }) => isIncludeString(name, search) || isIncludeString(code, search));
  }, [fallback, search, t]);
};
