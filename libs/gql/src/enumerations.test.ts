/*
 * Checks the exported enumerations and name maps against the API values, the schema order and the
 * naming function of the generator.
 */
import { toPascalCase } from '../generator/names';
import {
  ConnectionType,
  Currency,
  DashboardKind,
  GraphQL,
  InstrumentCategoryEnum,
  OPERATIONS_TRANSFORM_MAP,
  SystemActivityType,
} from '.';
import { FRAGMENTS_TRANSFORM_MAP, TYPES_TRANSFORM_MAP } from './name-maps';

test('enumerations have keys in capitals, and the values of the API', () => {
  expect(ConnectionType.SCALABLE_SCRAPER).toBe('ScalableScraper');
  expect(InstrumentCategoryEnum.COMMODITY_INSTRUMENT).toBe('commodity_instrument');
  expect(InstrumentCategoryEnum.P2P).toBe('p2p');
  expect(DashboardKind.OPEN_BANKING).toBe('OPEN_BANKING');
});

test('enumerations keep the order of the schema', () => {
  // Object.keys returns such string keys in insertion order, so a reordered enumeration fails
  // here.
  expect(Object.keys(SystemActivityType)).toEqual([
    'ADD_WATCHLIST',
    'REMOVE_WATCHLIST',
    'SELL_TRANSACTION',
    'BUY_TRANSACTION',
  ]);
});

test('exports the same currencies in both places', () => {
  // `toBe` compares identity, so an equal copy would fail.
  expect(GraphQL.Currency).toBe(Currency);
  expect(Object.keys(Currency)).toHaveLength(164);
});

test('the name maps contain the names that the generator creates', () => {
  const maps = { ...TYPES_TRANSFORM_MAP, ...OPERATIONS_TRANSFORM_MAP, ...FRAGMENTS_TRANSFORM_MAP };
  for (const [name, generated] of Object.entries(maps)) {
    // Only the first letter is raised before comparing: a mapped `getTooltip` is compared as
    // `GetTooltip`.
    expect(toPascalCase(name)).toBe(generated.charAt(0).toUpperCase() + generated.slice(1));
  }
});
