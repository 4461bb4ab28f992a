import { type ActivityFragment, useActivityVisit } from '@korvane/activities';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListViewToken } from 'react-native';
import { useViewabilityPairs } from '../../hooks/use-viewability-pairs';

type ActivityToken = Omit<ListViewToken, 'item'> & { item: ActivityFragment };
export type ViewedActivities = { viewableItems: ActivityToken[] };
type OnViewed = (info: ViewedActivities) => void;

const VIEWABILITY = {
  viewAreaCoveragePercentThreshold: 25,
  waitForInteraction: false,
  minimumViewTime: 0,
};

/** Counts the posts that come into view. Those behind another screen count when they are seen. */
export const useIsActivitiesVisited = ({
  onViewableItemsChanged,
}: {
  onViewableItemsChanged?: OnViewed;
}): OnViewed => {
  const visit = useActivityVisit<ActivityFragment>();
  const isFocused = useIsFocused();
  const pending = useRef<ActivityFragment[]>([]);

  const visitPending = useEffectEvent(() => {
    for (const activity of pending.current) visit(activity);
    pending.current = [];
  });
  useEffect(() => {
    if (isFocused) visitPending();
  }, [isFocused]);

  return (info) => {
    onViewableItemsChanged?.(info);
    const seen = info.viewableItems.flatMap(({ isViewable, item }) =>
      isViewable && item ? item : [],
    );
    if (seen.length === 0) return;
    if (!isFocused) pending.current = seen;
    else for (const activity of seen) visit(activity);
  };
};

/** When a post counts as seen. */
export const useViewabilityConfig = (handler: OnViewed) =>
  useViewabilityPairs(handler, VIEWABILITY);
