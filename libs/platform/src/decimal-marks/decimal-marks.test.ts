import { getDecimalMarks } from './marks-of-locale';

test.each([
  ['en_US', '.'],
  ['en_DE', ','],
  ['de_DE', ','],
  ['de_CH', '.'],
  ['fr_CH', ',.'],
  ['de_US', ',.'],
  // `Intl` may not know English in this region.
  ['en_GR', '.,'],
  // A region of the settings that differs from that of the language, on iOS.
  ['en_US@rg=dezzzz', ','],
  ['en_DE@calendar=gregorian', ','],
  // Android adds the script and the settings of the region.
  ['zh_CN_#Hans', '.'],
  ['en_DE_#u-fw-mon-mu-celsius', ','],
  ['es_419', '.'],
  ['de', ','],
  ['', ''],
])('people with the locale "%s" may type these decimal signs: "%s"', (locale, marks) => {
  const given = new Set(getDecimalMarks(locale));
  expect([...given].join('')).toBe(marks);
});
