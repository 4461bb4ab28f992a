import { isNullish, type Nullish } from '@korvane/utils';
import { COUNTRY_TABLE, OTHER_NAMES } from './country-table';

const COUNTRIES = COUNTRY_TABLE.trim()
  .split('\n')
  .map((row) => ({ iso3: row.slice(0, 3), iso2: row.slice(4, 6), name: row.slice(7) }));

/** The English name of each country by its code of three letters. */
export const ISO3 = Object.fromEntries(COUNTRIES.map(({ iso3, name }) => [iso3, name]));
/** The code of three letters for each code of two letters. */
export const ISO2 = Object.fromEntries(COUNTRIES.map(({ iso2, iso3 }) => [iso2, iso3]));

const ISO3_TO_ISO2 = new Map(COUNTRIES.map(({ iso2, iso3 }) => [iso3, iso2]));
const NAME_TO_ISO3 = new Map([
  ...Object.entries(OTHER_NAMES),
  ...COUNTRIES.map(({ iso3, name }) => [name, iso3] as const),
]);

export const FALLBACK_COUNTRY_EMOJI = '🏳️';

/** Converts a code of two or three letters to two letters. */
export const toIso2 = (code: string) => (code.length < 3 ? code : (ISO3_TO_ISO2.get(code) ?? ''));
export const toIso3 = (code: string) => (code.length < 3 ? (ISO2[code] ?? '') : code);

/** Unicode has a second alphabet for flags. This is its letter A. */
const FIRST_FLAG_LETTER = 0x1f1e6;

/** The flag emoji of a region: its code, written with the letters for flags. */
export const getFlag = (code: string) =>
  /^[A-Z]{2}$/.test(code)
    ? Array.from(code, (letter) =>
        String.fromCodePoint(FIRST_FLAG_LETTER + letter.charCodeAt(0) - 'A'.charCodeAt(0)),
      ).join('')
    : FALLBACK_COUNTRY_EMOJI;

/** The code, English name and flag of a country. */
export const countryCode = (code: string) => ({
  code,
  name: ISO3[ISO2[code] ?? ''] ?? '',
  emoji: getFlag(code),
});

export const getCountryISO3byName = (name: string | Nullish) =>
  isNullish(name) ? undefined : NAME_TO_ISO3.get(name);

export const getCountryEmojiByIso3 = (iso3: string) => getFlag(toIso2(iso3));
export const getCountryEmojiByName = (name: string | Nullish) =>
  getCountryEmojiByIso3(getCountryISO3byName(name) ?? '');

export const getCountryCode = (name: string | Nullish) =>
  ISO3_TO_ISO2.get(getCountryISO3byName(name) ?? '');
