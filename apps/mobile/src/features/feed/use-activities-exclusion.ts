import {
  ActivityFilterType,
  CREATE_ACTIVITY_EXCLUSION,
  isActivityAnAdCampaign,
} from '@korvane/activities';
import { useQueryClient } from '@korvane/query';
import { useRef } from 'react';
import type { ViewedActivities } from '../../components/post-list/use-visited-activities';

/**
 * Reports the posts that were seen, so that the API replaces them with others in the trending list.
 * Returns the list's handler, the codes of the reported posts, and a function that loads a page
 * without reports at the same time: a report that arrives first would shift the page's offset.
 */
export const useActivitiesExclusion = (enabled = false) => {
  const client = useQueryClient();
  const reportedRef = useRef<ReadonlySet<string>>(new Set());
  const seenRef = useRef<ReadonlySet<string>>(new Set());
  const isPagingRef = useRef(false);

  const report = () => {
    const activities = [...seenRef.current].filter((code) => !reportedRef.current.has(code));
    if (activities.length === 0 || isPagingRef.current) return;
    reportedRef.current = seenRef.current;
    const payload = { activities, exclusion_type: ActivityFilterType.TRENDING };
    // If a report fails, its posts are shown once more.
    client
      .mutate(CREATE_ACTIVITY_EXCLUSION, { fetchPolicy: 'no-cache', variables: { payload } })
      .catch(() => {});
  };

  const onViewableItemsChanged = ({ viewableItems }: Pick<ViewedActivities, 'viewableItems'>) => {
    if (!enabled) return;
    const codes = viewableItems
      .filter(({ isViewable, item }) => isViewable && !isActivityAnAdCampaign(item))
      .map(({ item }) => item.code);
    seenRef.current = new Set([...seenRef.current, ...codes]);
    report();
  };

  const loadUndisturbed = async (load: () => Promise<void>) => {
    isPagingRef.current = true;
    await load().finally(() => {
      isPagingRef.current = false;
      report();
    });
  };
  return [onViewableItemsChanged, reportedRef, loadUndisturbed] as const;
};
