import { useGetTransactionsCount } from '@korvane/portfolio';
import { sleep, useFeatureFlag } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { showDynamicSharing } from '../../../store/tracking-slice';

export const SHARING_FLAG = 'enable-on-second-dashboard-sharing';
export const SHARING_PROMPT = 'secondDashboardShare';

/** Leaves time to add the first transactions to a new portfolio. */
const FIRST_TRANSACTIONS_DELAY_MS = 1000;

/** Returns a function that prepares the offer to share if the new portfolio has transactions. */
export const useTriggerOnSecondDashboardSharing = () => {
  const isOn = useFeatureFlag(SHARING_FLAG);
  const dispatch = useDispatch();
  const getCount = useGetTransactionsCount({ fetchPolicy: 'network-only' });

  return async (uuid: string) => {
    if (!isOn) return;
    await sleep(FIRST_TRANSACTIONS_DELAY_MS);
    // If the count fails, the offer is just not shown.
    const count = await getCount(uuid).catch(() => 0);
    if (count > 0) dispatch(showDynamicSharing(SHARING_PROMPT));
  };
};
