import { getRecalculatedDashboard } from '../calculation/portfolio';
import type { PositionData } from '../calculation/position';
import { getAllPositions } from '../calculation/positions';
import type { DashboardContents, TimeseriesPoint } from './dashboard-record';

interface Contents extends Omit<DashboardContents, 'positions'> {
  /** Each with what today's return is measured against. */
  positions: (DashboardContents['positions'][number] & Pick<PositionData, 'eodBase'>)[];
  timeseries: TimeseriesPoint[];
}

/** What the record of a portfolio keeps of an answer about its contents. */
export const calculate = (contents: Contents) => {
  const { sold, partial } = getAllPositions(contents.positions);
  return { ...getRecalculatedDashboard(contents), sold: { total: sold, partial } };
};
