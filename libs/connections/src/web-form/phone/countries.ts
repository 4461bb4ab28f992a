import { COUNTRY_OPTIONS } from '@korvane/settings/countries';
import { getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/max';

export interface PhoneCountry {
  /** The code of two letters. */
  isoCode: string;
  flag: string;
  /** For instance "+49". */
  numberPrefix: string;
}

export const PLUS_SIGN = '+';

/** All countries with a calling code. */
export const COUNTRIES: PhoneCountry[] = COUNTRY_OPTIONS.flatMap(({ code, emoji }) =>
  isSupportedCountry(code)
    ? [{ isoCode: code, flag: emoji, numberPrefix: PLUS_SIGN + getCountryCallingCode(code) }]
    : [],
);

export const COUNTRIES_MAP: Partial<Record<string, PhoneCountry>> = Object.fromEntries(
  COUNTRIES.map((country) => [country.isoCode, country]),
);
