import { Currency } from '@korvane/gql';
import { renderHook } from '@testing-library/react';
import { CURRENCIES, CURRENCY_CODE_TO_INFO, useCurrencyOptions } from './choices';
import {
  getCountryEmojiByName,
  getCountryISO3byName,
  useLocalizeCountryByName,
  useLocalizeCountryWithFlag,
  usePrioritizedCountries,
} from './countries';
import { setUpSettingsApi } from './testing/api';

const { wrapper } = setUpSettingsApi(() => ({}));
const render = <Result,>(hook: () => Result) => renderHook(hook, { wrapper }).result.current;

test('every currency is in the list, with a flag and a sign', () => {
  expect(CURRENCIES.map(({ code }) => code).sort()).toEqual(Object.values(Currency).sort());
  expect(CURRENCY_CODE_TO_INFO.CAD).toEqual({ code: 'CAD', country: '🇨🇦', sign: 'CA$' });
  expect(CURRENCY_CODE_TO_INFO.XOF.country).toBe('🇧🇫');
  expect(CURRENCIES.at(-1)).toEqual({ code: 'N/A', country: '', sign: 'N/A' });
});

test.each([
  ['chf', undefined, ['CHF']],
  ['swiss franc', undefined, ['CHF']],
  ['xyz', 'XYZ', ['XYZ']],
  ['euro', 'EUR', ['EUR']],
])('a search for %s, with the value %s, finds %j', (search, fallback, expected) => {
  const options = render(() => useCurrencyOptions({ search, fallback }));
  expect(options.map(({ value }) => value)).toEqual(expected);
});

test('prioritized countries come first', () => {
  const options = render(() => usePrioritizedCountries(['US', 'GB']));
  expect(options).toHaveLength(246);
  expect(options.slice(0, 6).map(({ value }) => value)).toEqual([
    'GB',
    'US',
    'AT',
    'CH',
    'DE',
    'AW',
  ]);
  expect(options[4]?.text).toBe('🇩🇪 Germany');
});

test('finds a country by its old and its new name', () => {
  const names = ['Czech Republic', 'Czechia', 'South Korea', 'Atlantis', null];
  expect(names.map(getCountryISO3byName)).toEqual(['CZE', 'CZE', 'KOR', undefined, undefined]);
  expect(names.map(getCountryEmojiByName)).toEqual(['🇨🇿', '🇨🇿', '🇰🇷', '🏳️', '🏳️']);
  expect(names.map(render(useLocalizeCountryByName))).toEqual([
    'Czech Republic',
    'Czech Republic',
    'Korea',
    'Other',
    'Other',
  ]);
});

test.each([
  [undefined, ''],
  [{ code: '', name: 'Elsewhere' }, 'Elsewhere'],
  [{ code: 'FR' }, '🇫🇷 France'],
  [{ code: 'FRA' }, '🇫🇷 France'],
])('formats %j as “%s”', (country, expected) => {
  expect(render(() => useLocalizeCountryWithFlag(country))).toBe(expected);
});
