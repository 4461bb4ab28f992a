import { sumBy } from 'es-toolkit/math';
import type { PositionData, PositionFigures, Return } from './position.ts';
import { calculatePosition, getOpenPositions } from './positions.ts';
import { getPortfolioReturnsWithTimeseries, type SeriesPoint, toReturn } from './returns.ts';

interface PortfolioData<Position extends PositionData> {
  positions: readonly Position[];
  timeseries?: readonly SeriesPoint[];
  is_covered?: boolean;
}

const base = <Position extends PositionData>({ positions }: PortfolioData<Position>) => ({
  positions: positions.map(calculatePosition),
});

/** The value at the last close, plus what was bought since. */
const eod = ({ positions }: { positions: readonly Pick<PositionData, 'eodBase'>[] }) =>
  sumBy(positions, ({ eodBase }) => eodBase ?? 0);

const total = ({ positions }: { positions: readonly Pick<PositionFigures, 'current_value'>[] }) =>
  sumBy(positions, ({ current_value }) => current_value);

/** The return since the first point of the series. Without a series, today's return. */
const returns = (
  eodValue: number,
  currentValue: number,
  series: readonly SeriesPoint[],
  isCovered: boolean,
): Return =>
  series.length > 0
    ? getPortfolioReturnsWithTimeseries(series, currentValue, isCovered)
    : toReturn(currentValue - eodValue, eodValue);

export const Portfolio = { calculate: { base, eod, total, returns } };

/** Calculates all figures of a portfolio. Calling it twice gives the same result. */
export const getRecalculatedDashboard = <
  Position extends PositionData,
  Dashboard extends PortfolioData<Position>,
>(
  dashboard: Dashboard & PortfolioData<Position>,
) => {
  const positions = getOpenPositions(base(dashboard).positions);
  const [eodValue, currentValue] = [eod({ positions }), total({ positions })];
  const { is_covered = false, timeseries = [] } = dashboard;
  return {
    ...dashboard,
    positions,
    eod: eodValue,
    total: currentValue,
    returns: returns(eodValue, currentValue, timeseries, is_covered),
  };
};
