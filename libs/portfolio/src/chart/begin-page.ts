import { TimeseriesPeriod } from '@korvane/utils';
import { refetch } from '../list/refetch';
import {
  forgetOtherCurrency,
  getBaseDashboard,
  setPortfolio,
  switchPeriod,
} from '../store/actions';
import { type Dispatch, getDashboard, type PortfolioRootState } from '../store/dashboard-state';

const period = TimeseriesPeriod.INTRADAY;

/**
 * Loads the intraday series, which the chart shows first. The page calls this while the contents
 * are still loading, so that both can be shown together.
 */
export const beginFirstPeriod = (uuid: string) => (dispatch: Dispatch) => {
  dispatch(setPortfolio({ uuid, timeseriesFailed: false }));
  dispatch(switchPeriod({ period, uuid, fetchPolicy: 'network-only' }));
};

/** Loads what the page of a portfolio shows first. Resolves to false if the contents fail. */
export const beginPage =
  (uuid: string) =>
  async (dispatch: Dispatch, getState: () => PortfolioRootState): Promise<boolean> => {
    dispatch(forgetOtherCurrency(uuid));
    if (getDashboard(getState(), uuid).loaded) {
      dispatch(setPortfolio({ uuid, timespan: period, timeseriesFailed: false }));
      await refetch({ uuid, dispatch, getState });
      return !getDashboard(getState(), uuid).failed;
    }
    const contents = dispatch(getBaseDashboard({ uuid }));
    dispatch(beginFirstPeriod(uuid));
    return getBaseDashboard.fulfilled.match(await contents);
  };
