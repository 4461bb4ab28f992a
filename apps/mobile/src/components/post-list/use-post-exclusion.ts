import {
  ActivityFilterType,
  CREATE_ACTIVITY_EXCLUSION,
  isActivityAnAdCampaign,
} from '@korvane/activities';
import { useQueryClient } from '@korvane/query';
import { useRef } from 'react';
import type { ViewedActivities } from './use-visited-activities';

/**
 * Tells the API which posts of a list were seen, so that they make room for others. Gives the
 * list's handler, and the codes that the API needn't count any more.
 */
export const usePostExclusion = (enabled = false) => {
  const client = useQueryClient();
  const reportedRef = useRef<ReadonlySet<string>>(new Set());

  const onViewableItemsChanged = ({ viewableItems }: Pick<ViewedActivities, 'viewableItems'>) => {
    if (!enabled) return;
    const activities = viewableItems
      .filter(({ isViewable, item }) => isViewable && !isActivityAnAdCampaign(item))
      .map(({ item }) => item.code)
      .filter((code) => !reportedRef.current.has(code));
    if (activities.length === 0) return;
    reportedRef.current = new Set([...reportedRef.current, ...activities]);
    const payload = { activities, exclusion_type: ActivityFilterType.TRENDING };
    // Whoever isn't heard sees a post once more.
    client
      .mutate(CREATE_ACTIVITY_EXCLUSION, { fetchPolicy: 'no-cache', variables: { payload } })
      .catch(() => {});
  };
  return [onViewableItemsChanged, reportedRef] as const;
};
