import { initI18n, resources, translate as t } from '@korvane/translations';
import { Logger } from '@korvane/utils';
import type { Fundamentals } from '../vocabulary/fundamentals';
import { composeBaseFields } from './base-fields';
import { getFundBreakdowns } from './breakdowns';
import { composeCryptoFields, composeSupplies } from './crypto';
import { getFundFacts } from './fund-facts';
import { composeSpans } from './spans';

initI18n({ lng: 'en', resources });
const locale = 'en';

const known = (fundamentals: object) => fundamentals as Fundamentals;

const read = (fields: readonly { id: string; value: unknown }[]) =>
  Object.fromEntries(fields.map(({ id, value }) => [id, value]));

const stock = known({
  __typename: 'Stock',
  currency: 'USD',
  market_capitalization: 3.1e12,
  beta: 1.2345,
  earnings_per_share: 6.1,
  free_float: 0,
  price_earnings_ratio: 31.239,
  revenue: 391e9,
  ebitda: null,
});
const bond = known({
  __typename: 'Bond',
  coupon_rate: 0,
  maturity: '2034-08-15',
  issue_date: null,
  base_currency: 'EUR',
  issuer: 'Germany',
  duration: 7.5,
});
const prices = { timeseries: [{ value: 99.5 }], eod: { value: 98 } };

test.each([
  [
    'a share',
    { fundamentals: stock, ...prices },
    {
      open: '€99.50',
      close: '€98.00',
      market_cap: '$3.1T',
      beta: '1.23',
      eps: '€6.10',
      p_e_ratio: '31.24',
      revenue: '$391B',
    },
  ],
  [
    'a bond with a price in percent and a coupon of 0',
    { fundamentals: bond, ...prices, isPercent: true },
    {
      open: '99.50%',
      close: '98.00%',
      coupon_rate: '0%',
      maturity: '15.08.2034',
      base_currency: 'EUR',
      issuer: 'Germany',
      duration: 7.5,
    },
  ],
  [
    'a bond that pays interest',
    { fundamentals: known({ __typename: 'Bond', coupon_rate: 2.375 }), timeseries: [], eod: null },
    { coupon_rate: '2.375%' },
  ],
  [
    'a fund',
    { fundamentals: known({ __typename: 'ETF', currency: 'EUR' }), ...prices },
    {
      open: '€99.50',
      close: '€98.00',
    },
  ],
  [
    'an instrument that has not been traded today',
    { fundamentals: null, timeseries: [], eod: { value: 98 } },
    {},
  ],
])(
  'formats the figures of %s',
  (_, { isPercent, ...source }: Record<string, unknown>, expected) => {
    const formatterPayload = { currency: 'EUR', isPercent: Boolean(isPercent), locale };
    const options = { ...source, formatterPayload, t } as Parameters<typeof composeBaseFields>[0];
    expect(read(composeBaseFields(options))).toEqual(expected);
  },
);

test('a cryptocurrency has a rank, a market cap, and perhaps a maximum supply', () => {
  const bitcoin = {
    __typename: 'Crypto',
    rank: 1,
    market_cap: 1.9e12,
    market_cap_currency: 'EUR',
    dominance: 0,
    circulating_supply: 19e6,
    max_supply: 21e6,
  };
  expect(read(composeCryptoFields({ fundamentals: known(bitcoin), locale, t }))).toEqual({
    rank: '#1',
    market_cap: '€1.9T',
  });
  const leading = known({ ...bitcoin, dominance: 57.25 });
  expect(read(composeCryptoFields({ fundamentals: leading, locale, t })).dominance).toBe('57.25%');
  const supplies = (fundamentals: object) =>
    composeSupplies({ fundamentals: known(fundamentals), language: locale, t });
  expect(supplies(bitcoin)).toMatchObject({
    circulating: { value: '19,000,000' },
    max: { relative: '90.48%', value: '21,000,000' },
  });
  expect(supplies({ ...bitcoin, max_supply: null })?.max).toBeUndefined();
});

test.each([
  [120, 85],
  [50, 0],
  [90, 42.5],
])('the marker of the price %p starts at %p %%', (currentPrice, barOffset) => {
  const performance = { periods: { year: { low: 80, high: 100 } } };
  const spans = composeSpans({ barGap: 15, currency: 'EUR', currentPrice, locale, performance, t });
  expect(spans).toEqual({ year: expect.objectContaining({ barOffset, lowFormatted: '€80.00' }) });
});

test('leaves out an invalid span and keeps the other one', () => {
  const error = jest.spyOn(Logger, 'error').mockReset();
  const year = { low: 80, high: 100 };
  const performance = { periods: { intraday: { low: Number.NaN, high: 1 }, year } };
  const options = { barGap: 15, currency: 'EUR', currentPrice: 90, locale, t };
  expect(composeSpans({ ...options, performance })).toMatchObject({
    intraday: undefined,
    year: { barOffset: 42.5 },
  });
  expect(error).toHaveBeenCalledWith(expect.any(Error), { type: 'intraday' });
  expect(composeSpans({ ...options, performance: { periods: [] } })).toBeUndefined();
});

test('breakdowns of a fund add up to 100 %, also with unknown names', () => {
  const { regions, sectors } = getFundBreakdowns(
    {
      invest_countries: [
        { name: 'Germany', value: 40 },
        { name: 'France', value: 30 },
        { name: 'Germany', value: 10 },
      ],
      sectors: [
        { name: 'Technology', value: 60 },
        { name: 'Wizardry', value: 20 },
      ],
    },
    t,
  );
  expect(regions.value).toEqual([
    { name: 'Germany', value: 50 },
    { name: 'France', value: 30 },
    { name: 'Other', value: 20 },
  ]);
  expect(sectors.value).toEqual([
    { name: 'Technology', value: 60 },
    { name: 'Other', value: 40 },
  ]);
  const unknown = getFundBreakdowns({ sectors: [{ name: 'Wizardry', value: 20 }] }, t);
  expect(unknown.sectors.value).toEqual([]);
});

test.each([
  [
    'IE00B4L5Y983',
    'equity',
    'Swap',
    ['0.2%', '€83B', 'Equity ', 'No', 'Synthetic Replication', 'Worldwide', 'Ireland'],
  ],
  // The ISIN has no country, and the names are unknown.
  ['XS0000000000', 'Equity', 'Magic', ['0.2%', '€83B', 'Other', 'No', 'Worldwide']],
])('formats the facts about the fund %s', (symbol, asset_class, replication_method, expected) => {
  const fundamentals = known({
    __typename: 'ETF',
    asset_class,
    currency: 'EUR',
    fund_size: 83e9,
    is_distributing: false,
    kiid_ongoing_charge: 0.2,
    region: 'world',
    replication_method,
  });
  const facts = Object.values(getFundFacts({ fundamentals, language: locale, symbol, t }));
  expect(facts.flatMap((fact) => fact?.value ?? [])).toEqual(expected);
});
