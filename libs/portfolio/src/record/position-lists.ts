import type { GetDashboardForInstrumentSelectQuery } from '@korvane/gql';
import { getAssetLocale } from '@korvane/instruments';
import type { ReturnPeriod } from '@korvane/settings';
import { formatDate, type Nullish } from '@korvane/utils';
import { orderBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';
import { Portfolio } from '../calculation/portfolio';
import type { PositionData } from '../calculation/position';
import { getRatioBasedPositions } from '../calculation/positions';
import { SortingFilters, SortingOrder } from '../vocabulary/sorting';
import type { Position } from './position';

/** The positions in the chosen order. */
export const sortPositions = (
  positions: readonly Position[],
  sorting: SortingFilters,
  period: ReturnPeriod,
  order: SortingOrder = SortingOrder.DESC,
) => {
  const field = sorting === SortingFilters.ratio ? SortingFilters.total : sorting;
  const isReturn =
    field === SortingFilters.absoluteReturn || field === SortingFilters.relativeReturn;
  const read = (position: Position) =>
    isReturn ? position.returns[period][field] : position[field];
  return orderBy(positions, [read], [order]);
};

/** The positions in the chosen order, each with its returns of one period. */
export const getFilteredPositions = (
  ...[positions, sorting, period, order]: Parameters<typeof sortPositions>
) =>
  sortPositions(positions, sorting, period, order).map((position) => ({
    ...position,
    returns: position.returns[period],
  }));

type Positions<Item> = { positions: readonly Item[] };

/** The open positions, each with its share of the portfolio. */
export const getPositionsByRatio = <Item extends PositionData>(dashboard: Positions<Item>) =>
  getRatioBasedPositions(Portfolio.calculate.base(dashboard).positions);

interface Counted {
  is_sample?: boolean;
  positions?: readonly Pick<PositionData, 'units'>[];
}

/** The number of open positions. Sample portfolios count as empty. */
export const getPositionAmount = ({ is_sample, positions = [] }: Counted) =>
  is_sample ? 0 : positions.filter(({ units }) => units !== 0).length;

/** The month of the first purchase, or the current month if there is none. */
export const getFirstInvestingDate = (
  positions: readonly { opened?: string | null }[],
  language?: string,
) => {
  const [first] = positions.flatMap(({ opened }) => opened || []).sort();
  return formatDate(first, 'monthInNumbers', language);
};

type Priced = Pick<PositionData, 'lastValue' | 'quote'> & { units?: number | null };

/** The total value of the units that are held. */
export const getTotalPositionsValue = (positions: readonly Priced[] | Nullish) =>
  sumBy(
    positions ?? [],
    ({ lastValue, quote, units }) =>
      Math.max(units ?? 0, 0) * (lastValue?.value || quote?.value || 0),
  );

/** The positions of an answer that have an instrument to show. */
export const getNonNullishPositions = (answer: GetDashboardForInstrumentSelectQuery | Nullish) =>
  (answer?.dashboard?.positions ?? []).filter((position) => position?.instrument);

/** The translation key of an asset's short name. */
export const getShortAssetLocale = (asset: string) => `${getAssetLocale(asset)}_short`;
