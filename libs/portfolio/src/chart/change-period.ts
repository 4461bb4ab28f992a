import type { TimeseriesPeriod } from '@korvane/utils';
import { confirmHoldings } from '../list/look-again';
import { refetch } from '../list/refetch';
import type { RefreshContext } from '../list/refresh-portfolios';
import { isBehind } from '../record/dashboard-record';
import { setPortfolio, switchPeriod, type TimeseriesFetchPolicy } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';

interface Change {
  uuid: string;
  period: TimeseriesPeriod;
  fetchPolicy?: TimeseriesFetchPolicy;
}

/**
 * Shows another period. A series that has to be loaded may include a purchase on another device, so
 * it's only shown if the holdings are still the same.
 */
export const changePeriod = async (change: Change, context: RefreshContext): Promise<void> => {
  const { dispatch, getState } = context;
  const { uuid, period } = change;
  const record = getDashboard(getState(), uuid);
  if (isBehind(record)) {
    dispatch(setPortfolio({ uuid, timespan: period }));
    return refetch({ ...context, uuid });
  }
  const confirm = record.loaded ? () => confirmHoldings(uuid, context) : undefined;
  await dispatch(switchPeriod({ ...change, confirm }));
};
