import { isSharedDashboard } from '../record/dashboard-key';
import {
  getBaseDashboard,
  getTimeseries,
  getTransactions,
  type Meeting,
  setPortfolio,
} from '../store/actions';
import { type Dispatch, getDashboard, type RootState } from '../store/dashboard-state';

interface Context {
  uuid: string;
  dispatch: Dispatch;
  getState: () => RootState;
}

/** Asks anew for everything that the page of a portfolio shows. */
export const refetch = async ({ uuid, dispatch, getState }: Context): Promise<void> => {
  const { loaded, transactions } = getDashboard(getState(), uuid);
  // A gain is made of both: a purchase in only one of them would be a gain, or a loss, for a moment.
  // Where there is nothing yet, whatever comes first is shown.
  const meet = loaded ? createMeeting(2) : undefined;
  dispatch(setPortfolio({ uuid, outdated: false }));
  await Promise.all([
    dispatch(getBaseDashboard({ uuid, meet })),
    dispatch(getTimeseries({ uuid, meet })),
    // Those of other people are nobody's business.
    !isSharedDashboard(uuid) &&
      dispatch(
        getTransactions({ uuid, offset: 0, limit: transactions.offset + transactions.limit }),
      ),
  ]);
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
