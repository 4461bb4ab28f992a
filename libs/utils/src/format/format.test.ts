import 'dayjs/locale/de';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import {
  formatAbsoluteValue,
  formatDate,
  formatNumber,
  formatNumberToParts,
  formatPercent,
  formatRelativeValue,
  fractionToPercent,
  isDecimalNumber,
  percentToFraction,
  readAmount,
  readDecimal,
  VALIDATE_NUMBER_LIMIT,
  writeAmount,
} from '..';

/** `Intl` uses several kinds of spaces. */
const plain = (text: string) => text.replace(/\s/g, ' ');

test.each([
  ['en', '€1,234,567.89', '-$0.50', '12.3%', '€12M'],
  ['de', '1.234.567,89 €', '-0,50 $', '12,3 %', '12 Mio. €'],
  ['fr', '1 234 567,89 €', '-0,50 $US', '12,3 %', '12 M €'],
  ['it', '1.234.567,89 €', '-0,50 USD', '12,3%', '12 Mln €'],
])('formats amounts and percentages in %s', (locale, ...expected) => {
  const texts = [
    formatNumber(1234567.891, { locale, currency: 'EUR' }),
    formatNumber(-0.5, { locale, currency: 'USD' }),
    formatPercent(0.123, { locale }),
    formatNumber(12345678, { locale, currency: 'EUR', notation: 'compact' }),
  ];
  expect(texts.map(plain)).toEqual(expected);
});

const en = { locale: 'en' };

test.each([
  ['the price of a small coin', 0.00001234, { currency: 'EUR' }, '€0.00001234'],
  ['a currency without decimals', 1523.4, { currency: 'JPY' }, '¥1,523'],
  ['an unknown currency', 1234.5, { currency: 'N/A' }, '1,234.50'],
  ['no currency', 0.00012, { currency: null }, '0.00012'],
  ['a binary fraction', 0.1 + 0.2, {}, '0.3'],
  [
    'fewer digits than the currency has',
    12.34,
    { currency: 'EUR', maximumFractionDigits: 0 },
    '€12',
  ],
  ['a thousand in Italian', -9981.67, { locale: 'it' }, '-9.981,67'],
  ['a loss that rounds to 0', -0.001, { currency: 'EUR', maximumFractionDigits: 2 }, '€0.00'],
  ['a price given as text', '12.5' as never, { currency: 'EUR' }, '€12.50'],
  ['a missing number', undefined, { currency: 'EUR' }, '€0.00'],
  ['0 / 0', 0 / 0, { style: 'percent' as const }, '0%'],
  ['1 / 0', 1 / 0, { currency: 'EUR' }, '-'],
])('formats %s', (_, value, options, expected) => {
  expect(formatNumber(value, { ...en, ...options })).toBe(expected);
  const parts = formatNumberToParts(value, { ...en, ...options });
  expect(parts.map((part) => part.value).join('')).toBe(expected);
});

test('gives the same texts on iOS, where `Intl` rounds differently and lacks options', () => {
  const { NumberFormat } = Intl;
  const platform = jest.spyOn(Intl, 'NumberFormat').mockImplementation(((
    locale: string,
    { notation: _, signDisplay: __, ...options }: Intl.NumberFormatOptions,
  ) => {
    const formatter = new NumberFormat(locale, { ...options, roundingMode: 'halfEven' });
    return {
      format: formatter.format,
      resolvedOptions: () => formatter.resolvedOptions(),
    };
  }) as never);
  const loss = [-1234.5, { locale: 'de', currency: 'SEK' }] as const;
  const parts = formatNumberToParts(...loss);
  const gain = formatNumber(1234567, {
    ...loss[1],
    notation: 'compact',
    signDisplay: 'exceptZero',
  });
  const half = formatNumber(12.345, { locale: 'de', currency: 'SEK' });
  expect(platform).toHaveBeenCalled();
  platform.mockRestore();

  expect(plain(gain)).toBe('+1,2 Mio. SEK');
  expect(plain(half)).toBe('12,35 SEK');
  expect(parts.map(({ type, value }) => [type, plain(value)])).toEqual([
    ['minusSign', '-'],
    ['integer', '1'],
    ['group', '.'],
    ['integer', '234'],
    ['decimal', ','],
    ['fraction', '50'],
    ['literal', ' '],
    ['currency', 'SEK'],
  ]);
});

test('gives no additional digits on Android 7 and 8, where `Intl` rounds with doubles', () => {
  const { NumberFormat } = Intl;
  const platform = jest.spyOn(Intl, 'NumberFormat').mockImplementation(((
    locale: string,
    options: Intl.NumberFormatOptions,
  ) => {
    const factor = 1 / Number(`1e-${options.maximumFractionDigits}`);
    const formatter = new NumberFormat(locale, options);
    return { format: (size: number) => formatter.format(Math.round(size * factor) / factor) };
  }) as never);
  // No other test uses this locale, so no formatter is cached.
  const options = { locale: 'en-GB', useGrouping: false };
  const values = [18.48, -18.48, '18.48' as never, 1234.000000012, 1.5e-7, 1e21];
  const texts = values.map((value) => formatNumber(value, options));
  expect(platform).toHaveBeenCalled();
  platform.mockRestore();
  expect(texts).toEqual([
    ...['18.48', '-18.48', '18.48', '1234.000000012', '0.00000015'],
    '1000000000000000000000',
  ]);
});

test('formats returns without a sign unless `signDisplay` is given', () => {
  const loss = { ...en, value: -0.1234, currency: 'EUR', price: 55 };
  expect(formatAbsoluteValue(loss)).toBe('€0.12');
  expect(formatAbsoluteValue({ ...loss, signDisplay: 'exceptZero' })).toBe('-€0.12');
  // The difference of large sums isn't exactly 0.
  expect(formatAbsoluteValue({ ...loss, value: 10000.1 + 20000.2 - 30000.3, price: 0 })).toBe(
    '€0.00',
  );
  expect(formatRelativeValue({ ...en, value: 12.5 })).toBe('12.50%');
  // The closing price of a day can be missing or 0.
  expect(formatRelativeValue({ ...en, value: (5 / 0 - 1) * 100 })).toBe('-');
  expect(formatAbsoluteValue({ ...loss, value: undefined })).toBe('-');
});

/** The results in English, German, French and Italian; a missing one is that of English. */
test.each([
  ['1.5', '1.5'],
  ['1,5', '1.5'],
  ['12.50', '12.50'],
  ['1234.567', '1234.567'],
  ['0,125', '0.125'],
  ['0.500', '0.500'],
  ['.5', '0.5'],
  ['12,', '12'],
  [',', ''],
  ['1.500', '1.5', '1500', '1.5', '1500'],
  ['1,500', '1500', '1.5', '1.5', '1.5'],
  ['300.000', '300', '300000', '300', '300000'],
  ['1.234,56', '1234.56'],
  ['1,234.56', '1234.56'],
  ['1.234,567', '1234.567'],
  ['1,234,567', '1234567'],
  ['1.234.567,8', '1234567.8'],
  ["1'234.56", '1234.56'],
  ['1 000', '1000'],
  ['1\u202f234\u202f567,89', '1234567.89'],
  ['1.2.3', undefined],
  ['12.34.567', undefined],
  ['1,5,', undefined],
  ['1.234.56', undefined],
  ['1 5', undefined],
  [' 1 ', '1'],
  ['-5', undefined],
  ['1e3', undefined],
  ['12 €', undefined],
  ['٢٫١٢٥', '2.125'],
  ['۱٬۲۳۴٬۵۶۷٫۸۹', '1234567.89'],
  ['١٬٥٠٠', '1500'],
  ['١٢.٥', '12.5'],
])('reads %j as %j, or as the language writes numbers', (text, ...expected) => {
  const [en, de = en, fr = en, it = en] = expected;
  const results = ['en', 'de', 'fr', 'it'].map((language) => readAmount(text, language, ''));
  expect(results).toEqual([en, de, fr, it]);
});

test('reads the text of a field back as the same number in every language', () => {
  for (const language of ['en', 'de', 'fr', 'it']) {
    for (const text of ['1.234', '1234.5', '300000', '0.000123', '1234567.891', '']) {
      expect(readAmount(writeAmount(text, language), language, '')).toBe(text);
    }
  }
  expect(writeAmount('1234.5', 'de')).toBe('1234,5');
});

test('a number of units formatted for a form is valid there, and reads back as the same number', () => {
  for (const units of [0.00012, 1234.000000012, 1 / 3]) {
    const text = formatNumber(units, { ...en, useGrouping: false });
    expect(isDecimalNumber(text, VALIDATE_NUMBER_LIMIT)).toBe(true);
    expect(readDecimal(text)?.toNumber()).toBeCloseTo(units, 14);
  }
});

test.each([
  ['12,345', true],
  ['1234', false],
  ['0.1234', false],
  ['1.2,3', false],
  ['.', false],
])('%s has at most three digits on either side: %p', (text, expected) => {
  expect(isDecimalNumber(text, 3)).toBe(expected);
});

test('converts between fractions and percentages without rounding errors', () => {
  expect([0.07, 0.26375, 0.285].map(fractionToPercent)).toEqual([7, 26.375, 28.5]);
  expect([7, 26.375, 28.5].map(percentToFraction)).toEqual([0.07, 0.26375, 0.285]);
  expect(percentToFraction(Number.NaN)).toBeNaN();
});

test.each([
  ['en', '06. Dec', 'December 06, 2024', '06.12', '06.12.2024'],
  ['de', '6. Dez.', '6. Dezember 2024', '06.12.', '06.12.2024'],
  ['fr', '6 déc.', '6 décembre 2024', '06/12', '06/12/2024'],
  ['it', '6 dic', '6 dicembre 2024', '06/12', '06/12/2024'],
])('formats dates in %s', (language, ...expected) => {
  const styles = ['day', 'longDate', 'dayInNumbers', 'dateInNumbers'] as const;
  expect(styles.map((style) => formatDate('2024-12-06', style, language))).toEqual(expected);
});
