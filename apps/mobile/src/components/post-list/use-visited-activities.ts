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

/**
 * Reports posts as seen when they become visible. If another screen covers the list, they are
 * reported when the user returns.
 */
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

/** Defines when a post counts as visible. */
export const useViewabilityConfig = (handler: OnViewed) =>
  useViewabilityPairs(handler, VIEWABILITY);
