import { AGGREGATED, isAggregated, useDashboards, useSelectedDashboard } from '@korvane/portfolio';
import { Analytics, EVENTS } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { markDynamicSharingShown } from '../../../store/tracking-slice';
import { useListenToDashboardsListChange } from './use-listen-to-dashboards-list-change';
import { useOnSecondDashboardPreviews, useShouldOpenPrompt } from './use-second-dashboard-previews';
import { TRIGGER, useSharingController } from './use-sharing-controller';
import { SHARING_PROMPT } from './use-trigger-on-second-dashboard-sharing';

/** Opens the offer once, where all portfolios are seen as one. */
export const useOnSecondDashboardSharing = () => {
  useListenToDashboardsListChange();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const shouldOpen = useShouldOpenPrompt();
  const { open, ...controller } = useSharingController(AGGREGATED);
  const { list: previews } = useOnSecondDashboardPreviews();

  const [dashboards] = useDashboards({ fetchPolicy: 'cache-only' });
  // Whoever has selected nothing sees the first one.
  const selected = useSelectedDashboard() || (dashboards[0]?.uuid ?? '');
  const isReady = isFocused && isAggregated(selected) && previews.length > 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is asked when all is ready
  useEffect(() => {
    if (!isReady || !shouldOpen()) return;
    dispatch(markDynamicSharingShown(SHARING_PROMPT));
    Analytics.log(EVENTS.SHARING_PROMPT_VIEWED, { trigger: TRIGGER });
    open();
  }, [isReady]);

  return { ...controller, previews };
};
