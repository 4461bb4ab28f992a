import { Currency } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';
import { partition } from 'es-toolkit/array';
import { type BenchmarkItem, isPortfolio } from './items';

/** The values of all compared items at one time, by the ids of the items. */
export interface ComparisonPoint {
  timestamp: string;
  values: Partial<Record<string, number | null>>;
}

interface ItemPoint {
  timestamp: string;
  /** `NaN` if it's missing. */
  value: number;
}

/** The values of one item over time. */
interface ItemQuotes {
  series: ItemPoint[];
  /** The first point of the comparison. */
  eod: ItemPoint | null;
  color?: string;
}

export type BenchmarkQuotes = Record<string, ItemQuotes>;

/** The aggregated portfolio is requested with a variable of its own. */
const AGGREGATED = 'aggregated';

export const getVariables = (items: readonly BenchmarkItem[]) => {
  const [portfolios, instruments] = partition(items, isPortfolio).map((group) =>
    group.map(({ id }) => id),
  ) as [string[], string[]];
  return {
    symbols: instruments,
    uuids: portfolios.filter((id) => id !== AGGREGATED),
    includeAggregated: portfolios.includes(AGGREGATED),
    currency: Currency.EUR,
  };
};

export const mapQuotes =
  (id: string) =>
  ({ timestamp, values }: ComparisonPoint): ItemPoint => ({
    timestamp,
    value: values[id] || Number.NaN,
  });

export const getBenchmarkingQuotes = (
  items: readonly BenchmarkItem[],
  points: readonly ComparisonPoint[] | Nullish,
): BenchmarkQuotes =>
  Object.fromEntries(
    items.map(({ color, id }) => {
      const series = (points ?? []).map(mapQuotes(id));
      return [id, { series, eod: series[0] ?? null, color }];
    }),
  );

/** In percent. Without a start value, the result isn't a finite number. */
export const getRelativeReturn = (end = 0, start = 0) => ((end - start) / start) * 100;

/** The last known value up to a point or, without one, of all. */
const getLastValue = (series: readonly ItemPoint[], end: ComparisonPoint | null) =>
  series.findLast(({ timestamp, value }) => value && (!end || timestamp <= end.timestamp))?.value;

/** The return of each item between two points. Without points, over the whole time. */
export const getItemsWithReturn = (
  start: ComparisonPoint | null,
  end: ComparisonPoint | null,
  items: readonly BenchmarkItem[],
  quotes: BenchmarkQuotes,
) =>
  items.map((item) => {
    const { eod, series = [] } = quotes[item.id] ?? {};
    const last = getLastValue(series, end);
    const first = start ? getLastValue(series, start) : eod?.value;
    return { ...item, relativeReturn: getRelativeReturn(last, first) };
  });
