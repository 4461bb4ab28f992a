/*
 * Builds answers of the API for tests, with figures that fit together. A position from
 * `createPosition` has ten units, bought for 1,000 and worth 100 each at the last close, which
 * matches the base of 1,000 that `createContents` gives it. With a value of 110 it is therefore
 * worth 1,100, a gain of 100 both since the purchase and since the close.
 */
import type { IntradayPerformanceFragment } from '@korvane/gql';
import type { DashboardContents } from '../record/dashboard-record';
import { defaultPosition } from '../record/position';

const price = (value: number, timestamp = '2024-05-09T10:00:00Z') => ({
  __typename: 'Price',
  value,
  timestamp,
});

type Positions = DashboardContents['positions'];

/** A position of ten units that were bought at 100, as the API sends it. */
export const createPosition = (
  isin: string,
  value: number,
  fields: Partial<Positions[number]> & { timestamp?: string } = {},
) => {
  // `timestamp` isn't a field of a position but belongs to its last price, so it's taken out
  // before the other fields are spread.
  const { timestamp, ...given } = fields;
  const { category, eodBase, returns, title, ...position } = defaultPosition;
  // `given` comes last and replaces whole fields: with a `lastValue` of its own, `value` and
  // `timestamp` affect only the instrument or nothing.
  return {
    ...position,
    __typename: 'Position',
    isin,
    name: `Stock ${isin}`,
    units: 10,
    unrealized_gain_purchase_price: 1000,
    opened: '2024-01-02',
    lastValue: price(value, timestamp),
    instrument: {
      __typename: 'Instrument',
      category: 'stock',
      logo: null,
      logo_dark: null,
      name: `Stock ${isin}`,
      short_name: isin,
      symbol: isin,
      ticker: isin,
      eodValue: { ...price(100), currency: 'EUR' },
      lastValue: { ...price(value), currency: 'EUR' },
      fundamentals: null,
    },
    ...given,
  };
};

/** The answer for a portfolio in which each position was worth 1,000 at the last close. */
export const createContents = (positions: object[]) => ({
  data: {
    dashboard: {
      __typename: 'AggregatedDashboard',
      capital_invested: 1000 * positions.length,
      costs: 0,
      count_views: 0,
      dividends_received: 0,
      interests_received: 0,
      is_covered: false,
      is_covered_author: false,
      is_sample: false,
      max_unrealized_purchase_price: 1000 * positions.length,
      positions,
      taxes: 0,
    },
    intraday: (positions as Positions).map(
      ({ isin }): IntradayPerformanceFragment & { __typename: string } => ({
        __typename: 'PositionPerformance',
        isin,
        simple_base: 1000,
        eodValue: price(100),
        quote: null,
      }),
    ),
  },
});

/**
 * The index becomes the hour, so 1000 and 1100 give points at 00:00 and 01:00. Ten values are the
 * limit, because the eleventh would get the invalid hour 010.
 */
export const createSeries = (...values: number[]) => ({
  data: {
    timeseries: values.map((value, hour) => ({
      __typename: 'DashboardTimeSeriesPoint',
      value,
      cash_in: 0,
      timestamp: `2024-05-09T0${hour}:00:00Z`,
    })),
  },
});
