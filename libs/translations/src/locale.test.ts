import { readSystemLocales } from '@korvane/platform';
import { dayjs, Logger } from '@korvane/utils';
import {
  getSupportedAppLocale,
  getSupportedFeedLanguages,
  getSupportedLang,
  getSystemLanguage,
  getSystemLocale,
  Language,
  setDateLibraryLocale,
} from '.';
import { dateLocales, loadDateLibraryLocale } from './locale';

jest.mock('@korvane/platform', () => {
  const platform = jest.requireActual('@korvane/platform');
  return { ...platform, readSystemLocales: jest.fn(platform.readSystemLocales) };
});

// Jest doesn't support dynamic imports here.
dateLocales.de = async () => require('dayjs/locale/de');
dateLocales.it = async () => require('dayjs/locale/it');

test.each([
  ['de_AT', 'de', 'de'],
  ['pt_BR', 'en', 'pt-BR'],
  ['pt-BR', 'en', 'pt-BR'],
  ['pt_BR_#u-fw-mon', 'en', 'pt-BR'],
  ['pt_PT', 'en', 'pt'],
  ['nb_NO', 'en', 'en'],
  ['nn_NO', 'en', 'nn'],
  ['DE', 'en', 'en'],
  ['fil-PH', 'en', 'en'],
])('on a device set to %s, the interface is in %s and posts in %s', (locale, app, feed) => {
  expect(getSupportedAppLocale(locale)).toBe(app);
  expect(getSupportedFeedLanguages([locale])).toEqual([feed]);
});

test('the interface starts in the first of the user’s languages that is supported', () => {
  const locales = ['tr_TR', 'tr-TR', 'de-DE', 'fr-FR'];
  jest.mocked(readSystemLocales).mockReturnValueOnce(locales).mockReturnValueOnce(['tr_TR']);
  expect([getSystemLanguage(), getSystemLanguage()]).toEqual(['de', 'en']);
});

test('getSupportedLang can return the whole locale if its language is supported', () => {
  expect(getSupportedLang('de-AT', undefined, true)).toBe('de-AT');
  expect(getSupportedLang('es-ES', undefined, true)).toBe('en');
});

test('uses English for an invalid locale', () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  expect(getSupportedAppLocale(null)).toBe('en');
  expect(report).toHaveBeenCalledWith('incorrect systemLocale - object');
  expect(getSupportedFeedLanguages(null)).toEqual(['en']);
  expect(getSupportedFeedLanguages(['de', undefined as never])).toEqual(['en']);
  expect(getSupportedFeedLanguages()).toEqual(['en']);

  jest.spyOn(navigator, 'language', 'get').mockReturnValue('');
  expect(getSystemLocale()).toBe('en');
});

test('sets the language of dates, and keeps it for an unknown locale', async () => {
  await Promise.all(['de', 'it'].map(loadDateLibraryLocale));
  const seen = ['DE', 'it-CH', 'xx', '', undefined, 'en-US'].map((locale) => {
    setDateLibraryLocale(locale);
    return dayjs('2024-05-01').format('MMMM');
  });
  expect(seen).toEqual(['Mai', 'maggio', 'maggio', 'maggio', 'maggio', 'May']);
});

test.each([
  ['en', '3:04 PM', 'May 1, 2024', '3 days ago', 'Sunday'],
  ['de', '15:04', '1. Mai 2024', 'vor 3 Tagen', 'Montag'],
])('formats times and dates, and starts the week, as usual in %s', async (locale, ...expected) => {
  await loadDateLibraryLocale(locale);
  setDateLibraryLocale(locale);
  const date = dayjs('2024-05-01T15:04');
  const age = date.from(date.add(3, 'days'));
  const firstDay = date.weekday(0).format('dddd');
  expect([date.format('LT'), date.format('LL'), age, firstDay]).toEqual(expected);
});

test('every key of `Language` equals its value', () => {
  const tags = Object.entries(Language);
  expect(tags).toHaveLength(437);
  expect(tags.filter(([key, value]) => key !== value)).toEqual([]);
});
