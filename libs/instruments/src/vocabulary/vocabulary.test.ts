/*
 * Checks the calculations and texts of the vocabulary through the package's index: completed
 * shares, returns, thresholds, titles of links and translation keys. Most tests are tables whose
 * rows hold a description, the input and the expected result.
 */
import { Logger } from '@korvane/utils';
import {
  fillRatioList,
  getAssetLocale,
  getAssetLocKey,
  getInstrumentReturn,
  getMetaText,
  getThreshold,
} from '..';

/**
 * The rank is neither name nor value. It shows that the other fields of an item survive when
 * shares are joined.
 */
const share = (name: string, value: number) => ({ name, value, rank: 1 });

describe('shares are completed to 100 percent', () => {
  // In the first row the shares add up to 80, so Other gets the missing 20, and A becomes 50 + 20
  // = 70. In the second, 35 are missing and join the 5 that Other already has.
  test.each([
    [
      'joins groups by name, and adds one for the rest',
      [share('A', 50), share('B', 10), share('A', 20)],
      [share('A', 70), share('Other', 20), share('B', 10)],
    ],
    [
      'adds the rest to the group if it already exists',
      [share('Other', 5), share('A', 60)],
      [share('A', 60), share('Other', 40)],
    ],
    [
      'changes nothing if they already add up to 100',
      [share('A', 40), share('B', 50), share('A', 10)],
      [share('A', 40), share('B', 50), share('A', 10)],
    ],
    [
      'changes nothing if only a rounding error is missing',
      [share('A', 0.1), share('B', 0.2), share('C', 99.69999999999999)],
      [share('A', 0.1), share('B', 0.2), share('C', 99.69999999999999)],
    ],
    ['leaves an empty list empty', [], []],
  ])('%s', (_, list, expected) => {
    const filled = fillRatioList({
      list,
      nameField: 'name',
      valueField: 'value',
      groupIdToAddMissingRatio: 'Other',
    });
    // The order counts too: completed lists are sorted, while lists that already reach 100 keep
    // theirs, as in 40, 50, 10.
    expect(filled).toEqual(expected);
  });

  test('groups names with the given function', () => {
    const filled = fillRatioList({
      list: [share('Malta', 1), share('France', 60), share('Cyprus', 2)],
      nameField: 'name',
      valueField: 'value',
      groupIdToAddMissingRatio: 'rest',
      // Malta and Cyprus make 3 together, and the missing 37 raise their group to 40. The group
      // keeps the name Malta, because it takes its other fields from its first item.
      getGroupIdByItemName: (name) => (name === 'France' ? name : 'rest'),
    });
    expect(filled).toEqual([share('France', 60), share('Malta', 40)]);
  });
});

// An unknown target falls back to the base, which gives a return of 0. From a base of 0 the
// relative return is 0 too, as it would otherwise divide by zero. In the series, null is skipped,
// so 50 to 75 makes 50 percent.
test.each([
  ['a negative return', 100, 90, { absolute: -10, relative: -10, state: 'negative', value: 90 }],
  ['a return from 0', 0, 5, { absolute: 5, relative: 0, state: 'positive', value: 5 }],
  [
    'no return to an unknown value',
    100,
    null,
    { absolute: 0, relative: 0, state: 'positive', value: 100 },
  ],
  [
    'a return from the first valid price of a series',
    [{ value: null }, { value: 50 }],
    { value: 75 },
    { absolute: 25, relative: 50, state: 'positive', value: 75 },
  ],
  ['nothing from an unknown value', [{ value: null }], 5, undefined],
])('calculates %s', (_, base, target, expected) => {
  expect(getInstrumentReturn(base, target)).toEqual(expected);
});

const timeseries = [{ value: 7 }, { value: 8 }];

// The close of 5 differs from the first price of 7, so the result tells which of them was used.
// For a week the close is ignored, even if there are no prices.
test.each([
  [
    'a day is compared with the previous close',
    { eod: { value: 5 }, period: 'intraday', timeseries },
    5,
  ],
  [
    'without a close, a day is compared with its first price',
    { eod: null, period: 'intraday', timeseries },
    7,
  ],
  ['a week is compared with its first price', { eod: 5, period: 'week', timeseries }, 7],
  ['without prices, the threshold is 0', { eod: 5, period: 'week', timeseries: [] }, 0],
] as const)('%s', (_, options, expected) => {
  expect(getThreshold(options)).toBe(expected);
});

test.each([
  ['crypto', 'seo:instrument_title_crypto A crypto'],
  ['mutual_fund', 'seo:instrument_title A seo:fund'],
  ['bond', 'seo:instrument_title A bond'],
])('the link to a %s without a ticker has the title %s', (category, title) => {
  // Without values it returns the key, so a translated category shows up as 'seo:fund'. With
  // values it puts the empty ticker in brackets, and getMetaText has to remove the ' ()' that
  // remains.
  const t = (key: string, values?: Record<string, unknown>) =>
    values ? `${key} ${values.name} ${values.category} (${values.ticker})` : key;
  expect(getMetaText({ category, name: 'A', short_name: '' }, t).title).toBe(title);
});

test('unknown assets are called "other", and logged if they had a name', () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  expect([getAssetLocale('EUROPE'), getAssetLocKey('Healthcare')]).toEqual([
    'europe',
    'health_care',
  ]);
  // Every plain object inherits 'constructor', so this name would be found in the mapping if
  // inherited properties counted. As it has no sector, getAssetLocale gets no name and logs
  // nothing.
  expect([getAssetLocale(), getAssetLocKey('constructor')]).toEqual(['other', 'other']);
  // Has to come before 'Atlantis', which does log a warning.
  expect(warn).not.toHaveBeenCalled();
  expect(getAssetLocale('Atlantis')).toBe('other');
  expect(warn.mock.calls).toEqual([['Atlantis not supported']]);
});
