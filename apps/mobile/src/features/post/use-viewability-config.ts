import type { FullCommentFragment } from '@korvane/activities';
import type { ListViewToken } from 'react-native';
import { useViewabilityPairs } from '../../hooks/use-viewability-pairs';
import { useNavigation } from '../../navigation/use-navigation';

const SEEN = {
  viewAreaCoveragePercentThreshold: 0,
  minimumViewTime: 500,
  waitForInteraction: false,
};

/** Removes the highlight after the comment was visible for a moment. */
export const useViewabilityConfig = ({ highlighted }: { highlighted?: number }) => {
  const { setParams } = useNavigation();
  return useViewabilityPairs(({ viewableItems }: { viewableItems: ListViewToken[] }) => {
    const isSeen = viewableItems.some(
      ({ isViewable, item }) => isViewable && (item as FullCommentFragment).id === highlighted,
    );
    if (isSeen) setParams({ highlighted: undefined });
  }, SEEN);
};
