import { TimeseriesPeriod } from '@korvane/utils';
import { setPortfolio, switchPeriod } from '../store/actions';
import type { Dispatch } from '../store/dashboard-state';

/**
 * Begins the chart of a portfolio with today. Its page does so while the contents are still on their
 * way, so that both can be drawn at once.
 */
export const beginFirstPeriod = (uuid: string) => (dispatch: Dispatch) => {
  dispatch(setPortfolio({ uuid, timeseriesFailed: false }));
  dispatch(switchPeriod({ period: TimeseriesPeriod.INTRADAY, uuid, fetchPolicy: 'network-only' }));
};
