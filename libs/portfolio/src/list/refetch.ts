import { renew } from '@korvane/query';
import { isSharedDashboard } from '../record/dashboard-key';
import {
  getBaseDashboard,
  getTimeseries,
  getTransactions,
  type Meeting,
  setPortfolio,
} from '../store/actions';
import { type Dispatch, getDashboard, type RootState } from '../store/dashboard-state';
import { isNewest } from '../store/requests';

interface Context {
  uuid: string;
  dispatch: Dispatch;
  getState: () => RootState;
}

/**
 * Asks anew for everything that the page of a portfolio shows. Contents that don't come are asked for
 * again by the page, together with the rest; the rest alone asks again by itself.
 */
export const refetch = async ({ uuid, dispatch, getState }: Context): Promise<void> => {
  const { loaded } = getDashboard(getState(), uuid);
  // A gain is made of both: a purchase in only one of them would be a gain, or a loss, for a moment.
  // Where there is nothing yet, whatever comes first is shown.
  const meet = loaded ? createMeeting(2) : undefined;
  dispatch(setPortfolio({ uuid, outdated: false }));
  const contents = dispatch(getBaseDashboard({ uuid, meet }));
  /** A later renewal asks for the rest as well, and whoever has signed out wants neither. */
  const isWanted = () => {
    const request = { meta: { arg: { uuid }, requestId: contents.requestId } };
    const isLatest = isNewest(getState().dashboard.requests, 'contents', request);
    return isLatest && !getDashboard(getState(), uuid).failed;
  };
  await Promise.all([
    contents,
    dispatch(getTimeseries({ uuid, meet })),
    // Those of other people are nobody's business.
    !isSharedDashboard(uuid) && renewTransactions({ uuid, dispatch, getState }, isWanted),
  ]);
};

/** All that are listed; what failed says so there. */
const renewTransactions = ({ uuid, dispatch, getState }: Context, isWanted: () => boolean) => {
  const ask = () => {
    const { offset, limit } = getDashboard(getState(), uuid).transactions;
    return dispatch(getTransactions({ uuid, offset: 0, limit: offset + limit })).unwrap();
  };
  return renew(ask, { isWanted }).catch(() => {});
};

const createMeeting = (count: number): Meeting => {
  const arrivals: boolean[] = [];
  let end = (_: boolean) => {};
  const outcome = new Promise<boolean>((resolve) => {
    end = resolve;
  });
  return (isThere) => {
    arrivals.push(isThere);
    if (arrivals.length === count) end(arrivals.every(Boolean));
    return outcome;
  };
};
