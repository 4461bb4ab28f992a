import { InstrumentCategoryEnum as Category } from '@korvane/gql';
import { initI18n, resources, translate as t } from '@korvane/translations';
import { defaultPosition, type Position } from '../record/position';
import { getBreakdowns } from './get-breakdowns';

initI18n({ lng: 'en', resources });

type Given = Partial<Position> & { fundamentals?: object };

/** Worth 100, bought for 80. */
const hold = (category: Category, { fundamentals, ...fields }: Given = {}): Position => ({
  ...defaultPosition,
  isin: `${category} ${JSON.stringify(fundamentals ?? fields)}`,
  category,
  current_value: 100,
  unrealized_gain_purchase_price: 80,
  instrument: { ...defaultPosition.instrument, category, fundamentals } as Position['instrument'],
  ...fields,
});

const WORLD = hold(Category.ETF, {
  fundamentals: {
    asset_class: 'EQUITY',
    currencies: [],
    currency: 'USD',
    invest_countries: [{ code: 'USA', value: 100 }],
    invest_regions: [
      { region: 'north_america', percentage: 60 },
      { region: 'europe_developed', percentage: 30 },
    ],
    sectors: [
      { name: 'Hats', value: 40 },
      { name: 'Technology', value: 50 },
      { name: 'Shoes', value: 10 },
    ],
  },
});

test.each<
  [
    view: 'types' | 'regions' | 'sectors' | 'assets' | 'countries' | 'currencies',
    held: Position,
    groups: object,
  ]
>([
  ['types', hold(Category.COMMODITY_INSTRUMENT), { Commodities: 1 }],
  ['regions', WORLD, { 'North America': 0.6, 'Europe Developed': 0.3, Other: 0.1 }],
  ['regions', hold(Category.STOCK, { fundamentals: { region: 'atlantis' } }), { Other: 1 }],
  ['sectors', WORLD, { 'Information Technology': 0.5, Other: 0.5 }],
  ['sectors', hold(Category.ESTATE), { 'Real Estate': 1 }],
  ['assets', hold(Category.ETF, { fundamentals: { asset_class: 'RE' } }), { 'Real Estate': 1 }],
  ['assets', hold(Category.ESTATE), { Other: 1 }],
  ['countries', hold(Category.BOND, { fundamentals: { country: 'Germany' } }), { Germany: 1 }],
  ['countries', hold(Category.BOND, { fundamentals: { country: 'Utopia' } }), { Other: 1 }],
  ['countries', hold(Category.STOCK, { fundamentals: { country: '' } }), { Other: 1 }],
  ['currencies', WORLD, { 'US Dollar': 1 }],
  ['currencies', hold(Category.CRYPTO), { Crypto: 1 }],
  ['currencies', hold(Category.CASH, { original_currency: 'CHF' }), { 'Swiss Franc': 1 }],
])('%s of a position', (view, held, expected) => {
  const groups = getBreakdowns([held], t)[view]?.groups ?? [];
  const shares = Object.fromEntries(groups.map(({ name, ratio }) => [name, ratio]));
  expect(shares).toEqual(expected);
});

test('real estate shares a sector with its companies, and a bond its country with stocks', () => {
  const company = hold(Category.STOCK, { fundamentals: { country: 'DEU', sector: 'Real Estate' } });
  const house = hold(Category.ESTATE);
  const bond = hold(Category.BOND, { fundamentals: { country: 'Germany' } });
  const { countries, sectors } = getBreakdowns([company, house, bond], t);
  expect(sectors?.groups[0]).toMatchObject({ name: 'Real Estate', total: 200 });
  expect(countries?.groups[0]).toMatchObject({ name: 'Germany', total: 200 });
});

test('the positions of a group add up to its total, also with parts of funds', () => {
  const company = hold(Category.STOCK, { fundamentals: { region: 'north_america' } });
  const [region] = getBreakdowns([WORLD, company], t).regions?.groups ?? [];
  expect(region).toMatchObject({ name: 'North America', total: 160, returns: { absolute: 32 } });
  expect(region?.positions.map(({ returns, total }) => [total, returns.absolute])).toEqual([
    [100, 20],
    [60, 12],
  ]);
});

test('ratios add up to 1, returns are finite, and worthless positions are left out', () => {
  const free = hold(Category.STOCK, { unrealized_gain_purchase_price: 0, isin: 'free' });
  const worthless = hold(Category.CRYPTO, { current_value: 0 });
  const breakdowns = getBreakdowns([free, WORLD, worthless], t);
  const { positions, types } = breakdowns;
  expect(Object.keys(breakdowns)).toEqual([
    'positions',
    'types',
    'regions',
    'sectors',
    'assets',
    'countries',
    'currencies',
  ]);
  expect(positions?.positions.map(({ isin, ratio }) => [isin, ratio])).toEqual([
    ['free', 0.5],
    [WORLD.isin, 0.5],
  ]);
  expect(positions?.positions[0]?.returns).toEqual({ absolute: 100, relative: 0 });
  expect(types?.groups.map(({ name }) => name)).toEqual(['Stocks', 'ETFs']);
  expect(getBreakdowns([worthless], t)).toEqual({});
});
