import { AGGREGATED } from '@korvane/portfolio';
import { Analytics, EVENTS } from '@korvane/utils';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { markDynamicSharingShown } from '../../../store/tracking-slice';
import { useListenToDashboardsListChange } from './use-listen-to-dashboards-list-change';
import { useOnSecondDashboardPreviews, useShouldOpenPrompt } from './use-second-dashboard-previews';
import { TRIGGER, useSharingController } from './use-sharing-controller';
import { SHARING_PROMPT } from './use-trigger-on-second-dashboard-sharing';

/** Opens the offer to share once, on the aggregated page. */
export const useOnSecondDashboardSharing = () => {
  useListenToDashboardsListChange();
  const dispatch = useDispatch();
  const { open, ...controller } = useSharingController(AGGREGATED);
  const { list: previews } = useOnSecondDashboardPreviews();
  const isReady = useShouldOpenPrompt() && previews.length > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet opens once.
  useEffect(() => {
    if (!isReady) return;
    dispatch(markDynamicSharingShown(SHARING_PROMPT));
    Analytics.log(EVENTS.SHARING_PROMPT_VIEWED, { trigger: TRIGGER });
    open();
  }, [isReady]);

  return { ...controller, previews };
};
