import { renew } from '@korvane/query';
import { isSharedDashboard } from '../record/dashboard-key';
import {
  forgetOtherCurrency,
  getBaseDashboard,
  getTimeseries,
  getTransactions,
  renewDashboard,
  setOutdated,
} from '../store/actions';
import { type Dispatch, getDashboard, type PortfolioRootState } from '../store/dashboard-state';
import { isNewest, type Load } from '../store/requests';

interface Context {
  uuid: string;
  dispatch: Dispatch;
  getState: () => PortfolioRootState;
}

/**
 * Loads everything that the page of a portfolio shows. The page itself tries again if the contents
 * fail. If only the series or the transactions fail, they are tried again from here.
 */
export const refetch = async ({ uuid, dispatch, getState }: Context): Promise<void> => {
  dispatch(forgetOtherCurrency(uuid));
  dispatch(setOutdated({ uuid, outdated: false }));
  const { loaded } = getDashboard(getState(), uuid);
  // A first load shows each part as soon as it arrives.
  const contents = loaded
    ? dispatch(renewDashboard({ uuid }))
    : dispatch(getBaseDashboard({ uuid }));
  /** False after a newer request, a failure of the contents, or a sign-out. */
  const isWanted = (load: Load) => {
    const request = { meta: { arg: { uuid }, requestId: contents.requestId } };
    const isLatest = isNewest(getState().dashboard.requests, load, request);
    return isLatest && !getDashboard(getState(), uuid).failed;
  };
  /** Whether the renewal got no series, so that the chart is still waiting for one. */
  const isSeriesMissing = async () => {
    await contents;
    const isLatest = isWanted('timeseries') || isWanted('contents');
    return getDashboard(getState(), uuid).timeseriesLoading && isLatest;
  };
  const loadSeries = async () => {
    if (!loaded || (await isSeriesMissing())) await dispatch(getTimeseries({ uuid }));
  };
  await Promise.all([
    contents,
    loadSeries(),
    // A shared portfolio doesn't show its transactions.
    !isSharedDashboard(uuid) &&
      renewTransactions({ uuid, dispatch, getState }, () => isWanted('contents')),
  ]);
};

/** Loads all transactions that are listed. The list itself shows a failure. */
const renewTransactions = ({ uuid, dispatch, getState }: Context, isWanted: () => boolean) => {
  const ask = () => {
    const { offset, limit } = getDashboard(getState(), uuid).transactions;
    return dispatch(getTransactions({ uuid, offset: 0, limit: offset + limit })).unwrap();
  };
  return renew(ask, { isWanted }).catch(() => {});
};
