import { Logger } from '@korvane/utils';
import dayjs from 'dayjs';
import {
  getSupportedAppLocale,
  getSupportedFeedLanguages,
  getSupportedLang,
  getSystemLocale,
  Language,
  setDateLibraryLocale,
} from '.';

test.each([
  ['de_AT', 'de', 'de'],
  ['pt_BR', 'en', 'pt'],
  ['pt-BR', 'en', 'pt-BR'],
  ['nb_NO', 'en', 'en'],
  ['nn_NO', 'en', 'nn'],
  ['DE', 'en', 'en'],
  ['fil-PH', 'en', 'en'],
])('a device set to %s starts in %s and reads posts in %s', (locale, app, feed) => {
  expect(getSupportedAppLocale(locale)).toBe(app);
  expect(getSupportedFeedLanguages([locale])).toEqual([feed]);
});

test('a locale can stay whole when its language is supported', () => {
  expect(getSupportedLang('de-AT', undefined, true)).toBe('de-AT');
  expect(getSupportedLang('es-ES', undefined, true)).toBe('en');
});

test('what is no locale ends in English', () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  expect(getSupportedAppLocale(null)).toBe('en');
  expect(report).toHaveBeenCalledWith('incorrect systemLocale - object');
  expect(getSupportedFeedLanguages(null)).toEqual(['en']);
  expect(getSupportedFeedLanguages(['de', undefined as never])).toEqual(['en']);
  expect(getSupportedFeedLanguages()).toEqual(['en']);

  jest.spyOn(navigator, 'language', 'get').mockReturnValue('');
  expect(getSystemLocale()).toBe('en');
});

test('dates follow every language that their library knows', () => {
  const seen = ['DE', 'it-CH', 'xx', '', undefined, 'en-US'].map((locale) => {
    setDateLibraryLocale(locale);
    return dayjs('2024-05-01').format('MMMM');
  });
  expect(seen).toEqual(['Mai', 'maggio', 'maggio', 'maggio', 'maggio', 'May']);
});

test('every tag is reached by itself', () => {
  const tags = Object.entries(Language);
  expect(tags).toHaveLength(437);
  expect(tags.filter(([key, value]) => key !== value)).toEqual([]);
});
