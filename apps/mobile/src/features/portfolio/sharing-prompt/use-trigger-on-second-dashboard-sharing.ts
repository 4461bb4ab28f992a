import { useGetTransactionsCount } from '@korvane/portfolio';
import { sleep, useFeatureFlag } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { showDynamicSharing } from '../../../store/tracking-slice';

export const SHARING_FLAG = 'enable-on-second-dashboard-sharing';
export const SHARING_PROMPT = 'secondDashboardShare';

/** In which a new portfolio gets its first transactions. */
const DELAY = 1000;

/** Gives a function that prepares the offer to share, if the new portfolio holds anything. */
export const useTriggerOnSecondDashboardSharing = () => {
  const isOn = useFeatureFlag(SHARING_FLAG);
  const dispatch = useDispatch();
  const getCount = useGetTransactionsCount({ fetchPolicy: 'network-only' });

  return async (uuid: string) => {
    if (!isOn) return;
    await sleep(DELAY);
    // Nobody waits for the offer, so a failure needs no word.
    const count = await getCount(uuid).catch(() => 0);
    if (count > 0) dispatch(showDynamicSharing(SHARING_PROMPT));
  };
};
