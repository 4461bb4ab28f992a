import { Currency } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';
import { partition } from 'es-toolkit/array';
import { type BenchmarkItem, isPortfolio } from './items';

/** How all things compared stood at one time; by the ids of the things. */
export interface ComparisonPoint {
  timestamp: string;
  values: Partial<Record<string, number | null>>;
}

interface ItemPoint {
  timestamp: string;
  value: number;
}

/** The course of one thing. */
interface ItemQuotes {
  series: ItemPoint[];
  /** Where the comparison begins. */
  eod: ItemPoint | null;
  color?: string;
}

export type BenchmarkQuotes = Record<string, ItemQuotes>;

/** All portfolios as one have a question of their own. */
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
  ({ timestamp, values }: ComparisonPoint): ItemPoint => ({ timestamp, value: values[id] || 0 });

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

/** In per cent; without a beginning it is no number. */
export const getRelativeReturn = (end = 0, start = 0) => ((end - start) / start) * 100;

/** What each thing gained between two points; without them, over the whole time. */
export const getItemsWithReturn = (
  start: ComparisonPoint | null,
  end: ComparisonPoint | null,
  items: readonly BenchmarkItem[],
  quotes: BenchmarkQuotes,
) =>
  items.map((item) => {
    const { eod, series = [] } = quotes[item.id] ?? {};
    const last = end?.values[item.id] || series.at(-1)?.value;
    const first = start?.values[item.id] || eod?.value;
    return { ...item, relativeReturn: getRelativeReturn(last, first) };
  });
