import { getRecalculatedDashboard } from '../calculation/portfolio';
import type { PositionData } from '../calculation/position';
import { getAllPositions } from '../calculation/positions';
import type { DashboardContents, TimeseriesPoint } from './dashboard-record';

interface Contents extends Omit<DashboardContents, 'positions'> {
  /** Each with the value that today's return is compared with. */
  positions: (DashboardContents['positions'][number] & Pick<PositionData, 'eodBase'>)[];
  timeseries: TimeseriesPoint[];
}

/** Calculates the fields of a portfolio's record from its contents. */
export const calculate = (contents: Contents) => {
  const { sold, partial } = getAllPositions(contents.positions);
  return { ...getRecalculatedDashboard(contents), sold: { total: sold, partial } };
};
