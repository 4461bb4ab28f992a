import { InstrumentCategoryEnum } from '@korvane/gql';
import type { ReturnPeriod } from '@korvane/settings';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { isEqual } from 'es-toolkit/predicate';
import { useSelector } from 'react-redux';
import { isSharedCovered } from '../record/dashboard-key';
import type { DashboardRecord } from '../record/dashboard-record';
import type { Position } from '../record/position';
import { sortPositions } from '../record/position-lists';
import type { SortingFilters } from '../vocabulary/sorting';
import { getDashboard, getSelected, type PortfolioRootState } from './dashboard-state';

const useRecord = <Result>(
  key: string,
  read: (record: DashboardRecord) => Result,
  equality?: (one: Result, other: Result) => boolean,
) => useSelector((state: PortfolioRootState) => read(getDashboard(state, key)), equality);

/** One field of a portfolio's record. */
export const useDashboard = <Field extends keyof DashboardRecord>(key: string, field: Field) =>
  useRecord(key, (record) => record[field]);

export const useSelectedDashboard = () => useSelector(getSelected);

// Calculated once for each list of positions, however many components use the result.
const getSymbols = weakMapMemoize((positions: readonly Position[]) =>
  positions.map(({ instrument }) => instrument?.symbol),
);
const getOrder = weakMapMemoize(
  (positions: readonly Position[], sorting: SortingFilters, period: ReturnPeriod) =>
    sortPositions(positions, sorting, period).map(({ isin }) => isin),
);
const getByIsin = weakMapMemoize(
  (positions: readonly Position[]) =>
    new Map(positions.map((position) => [position.isin, position])),
);

/** The instruments of a portfolio. It stays the same array while the instruments stay the same. */
export const useDashboardISINS = (key: string) =>
  useRecord(key, ({ positions }) => getSymbols(positions), isEqual);

/**
 * The ISINs of the open positions in the chosen order. It stays the same array while the order
 * stays the same.
 */
export const usePositionOrder = (key: string, sorting: SortingFilters, period: ReturnPeriod) =>
  useRecord(key, ({ positions }) => getOrder(positions, sorting, period), isEqual);

/**
 * One position. `equality` gives true for changes that the component doesn't show, so that it isn't
 * rendered again.
 */
export const usePosition = (
  key: string,
  isin: string,
  equality?: (one?: Position, other?: Position) => boolean,
) => useRecord(key, ({ positions }) => getByIsin(positions).get(isin), equality);

export const useHasCryptoPositions = (key: string) =>
  useRecord(key, ({ positions }) =>
    positions.some(({ category }) => category === InstrumentCategoryEnum.CRYPTO),
  );

export const useHasIntradayDataPositions = (key: string) =>
  useRecord(key, ({ positions }) =>
    positions.some(({ instrument }) => instrument?.noIntradayData === false),
  );

export const useHasPositions = (key: string) =>
  useRecord(key, ({ positions }) => positions.length > 0);

/** The number of positions of which more was sold than bought. */
export const useInvalidPositionsCount = (key: string) =>
  useRecord(key, ({ positions }) => positions.filter(({ units }) => units < 0).length);

/** Whether the owner of a shared portfolio has hidden its amounts. */
export const useSharedCoveredDashboard = (key: string) =>
  useRecord(key, (record) => isSharedCovered(key, record));

/** Whether amounts are hidden, by the owner or by the user who looks at them. */
export const useCoveredPortfolio = (uuid: string) => ({
  covered: useRecord(uuid, (record) => record.is_covered_by_user || record.is_covered),
});
