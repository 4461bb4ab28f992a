/** @jest-environment node */
import { updatePositionValue } from './live-prices';
import { getQuotePeriods, getYears } from './periods';
import { getRecalculatedDashboard } from './portfolio';
import type { PositionData } from './position';
import { calculatePosition, getAllPositions, getRatioBasedPositions } from './positions';
import { getRelativeReturn, getTotalReturn } from './returns';

/** Ten units that were bought at 100 and are worth 110. Frozen, like the objects in the store. */
const createPosition = (fields: Partial<PositionData> = {}): PositionData =>
  Object.freeze({
    isin: 'A',
    units: 10,
    closed: null,
    lastValue: Object.freeze({ value: 110, timestamp: '2024-05-09T10:00:00Z' }),
    quote: null,
    unrealized_gain_purchase_price: 1000,
    realized_gain_purchase_price: 0,
    realized_gain_selling_price: 0,
    eodBase: 1050,
    ...fields,
  });

test.each([
  ['at its newest price', {}, 1100, 100, 50],
  [
    'at its quote where there is no newer price',
    { lastValue: { value: 0 }, quote: { value: 90 } },
    900,
    -100,
    -150,
  ],
  ['worthless', { lastValue: { value: 0 } }, 0, -1000, -1050],
  ['at what it cost where no price was sent', { lastValue: null, eodBase: undefined }, 1000, 0, 0],
  ['invalid, with more sold than bought', { units: -3 }, 0, 0, 0],
])('a position %s', (_, fields, value, all, intraday) => {
  const { current_value, returns } = calculatePosition(createPosition(fields));
  expect([current_value, returns.all.absolute, returns.intraday.absolute]).toEqual([
    value,
    all,
    intraday,
  ]);
});

test('free units have an absolute return, but no percentage', () => {
  const gift = createPosition({ unrealized_gain_purchase_price: 0, eodBase: 0 });
  expect(calculatePosition(gift).returns.all).toEqual({ absolute: 1100, relative: 0 });
});

test.each([
  ['newer', { value: 120, timestamp: '2024-05-09T10:00:01.500Z' }, 1200],
  ['without a time', { value: 120 }, 1200],
  ['older', { value: 120, timestamp: '2024-05-09T09:59:59.999Z' }, 1100],
  ['in another currency', { value: 120, currency: 'USD' }, 1100],
  ['of 0', { value: 0 }, 1100],
])('a live price that is %s', (_, quote, value) => {
  const position = calculatePosition(createPosition());
  const updated = updatePositionValue(position, quote, 'EUR');
  expect(updated.current_value).toBe(value);
  expect(updated.returns.all.absolute).toBe(value - 1000);

  const dashboard = getRecalculatedDashboard({ uuid: 'P', positions: [updated] });
  expect(dashboard).toMatchObject({ uuid: 'P', eod: 1050, total: value });
  expect(getRecalculatedDashboard(dashboard)).toEqual(dashboard);
});

test('separates sold positions, but keeps oversold ones so that users can correct them', () => {
  const positions = [
    createPosition({ isin: 'held' }),
    createPosition({
      isin: 'sold',
      units: 0,
      closed: '2024-05-01',
      realized_gain_purchase_price: 5,
    }),
    createPosition({ isin: 'bought again', realized_gain_purchase_price: 400 }),
    createPosition({ isin: 'oversold', units: -1 }),
  ];
  const read = (list: { isin: string }[]) => list.map(({ isin }) => isin);
  const { sold, partial } = getAllPositions(positions);
  const dashboard = getRecalculatedDashboard({ positions });
  expect(read(sold)).toEqual(['sold']);
  expect(read(partial)).toEqual(['bought again']);
  expect(read(dashboard.positions)).toEqual(['held', 'bought again', 'oversold']);
  expect(getRatioBasedPositions(dashboard.positions)[0]?.breakdown).toEqual({
    ratio: 0.5,
    returns: { absolute: 100, relative: 0.1 },
  });
});

test('a gain stays a gain when more was taken out than paid in', () => {
  expect(getRelativeReturn(600, 1000, -2400)).toBe(2);
  expect(getRelativeReturn(600, 0, 400)).toBe(0.5);
});

test('if everything is sold, the return is compared with what that had cost', () => {
  const sold = { realizedGains: 240, realized_gain_purchase_price: 960 };
  const extras = { taxes: 40, costs: 50, dividendsReceived: 0 };
  expect(getTotalReturn([sold], { absolute: 0, relative: 0 }, 0, extras)).toEqual({
    absolute: 150,
    relative: 150 / 1050,
  });
});

test('periods follow the calendar in every time zone', () => {
  expect(getQuotePeriods({ date: '2024-01-01' })).toEqual({ year: 2024, quarter: 1, month: 0 });
  expect(getQuotePeriods({ date: '2023-12-31' })).toEqual({ year: 2023, quarter: 4, month: 11 });
  expect(getYears([{ date: '2021-03-15' }, { date: '2023-01-01' }])).toEqual([2021, 2022, 2023]);
});
