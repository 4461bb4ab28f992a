import { TimeseriesPeriod } from '@korvane/utils';
import { setPortfolio, switchPeriod } from '../store/actions';
import type { Dispatch } from '../store/dashboard-state';

/**
 * Loads the intraday series, which the chart shows first. The page calls this while the contents
 * are still loading, so that both can be shown together.
 */
export const beginFirstPeriod = (uuid: string) => (dispatch: Dispatch) => {
  dispatch(setPortfolio({ uuid, timeseriesFailed: false }));
  dispatch(switchPeriod({ period: TimeseriesPeriod.INTRADAY, uuid, fetchPolicy: 'network-only' }));
};
