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
import { getDashboard, getSelected, type RootState } from './dashboard-state';

const useRecord = <Result>(
  key: string,
  read: (record: DashboardRecord) => Result,
  equality?: (one: Result, other: Result) => boolean,
) => useSelector((state: RootState) => read(getDashboard(state, key)), equality);

/** One field of what is known of a portfolio. */
export const useDashboard = <Field extends keyof DashboardRecord>(key: string, field: Field) =>
  useRecord(key, (record) => record[field]);

export const useSelectedDashboard = () => useSelector(getSelected);

// Each is worked out once for a list of positions, whoever asks and whatever else changes.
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

/** The instruments of a portfolio; the same ones are the same list. */
export const useDashboardISINS = (key: string) =>
  useRecord(key, ({ positions }) => getSymbols(positions), isEqual);

/** What is held, in the order that was chosen; the same order is the same list. */
export const usePositionOrder = (key: string, sorting: SortingFilters, period: ReturnPeriod) =>
  useRecord(key, ({ positions }) => getOrder(positions, sorting, period), isEqual);

/** One position of many; `equality` says which changes its reader doesn't show. */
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

/** Of how many instruments more was sold than bought. */
export const useInvalidPositionsCount = (key: string) =>
  useRecord(key, ({ positions }) => positions.filter(({ units }) => units < 0).length);

/** Whether somebody else's amounts are hidden from whoever looks. */
export const useSharedCoveredDashboard = (key: string) =>
  useRecord(key, (record) => isSharedCovered(key, record));

/** Whether amounts are hidden, by their owner or by whoever looks. */
export const useCoveredPortfolio = (uuid: string) => ({
  covered: useRecord(uuid, (record) => record.is_covered_by_user || record.is_covered),
});
