import type { FullCommentFragment } from '@korvane/activities';
import { useState } from 'react';
import type { ListViewToken } from 'react-native';
import { useNavigation } from '../../navigation/use-navigation';

const SEEN = {
  viewAreaCoveragePercentThreshold: 0,
  minimumViewTime: 500,
  waitForInteraction: false,
};

/** Ends the highlight of a comment that has been seen. Lists take no other pairs than the first. */
export const useViewabilityConfig = ({ highlighted }: { highlighted?: number }) => {
  const { setParams } = useNavigation();
  const [pairs] = useState(() => [
    {
      viewabilityConfig: SEEN,
      onViewableItemsChanged({ viewableItems }: { viewableItems: ListViewToken[] }) {
        const isSeen = viewableItems.some(
          ({ isViewable, item }) => isViewable && (item as FullCommentFragment).id === highlighted,
        );
        if (isSeen) setParams({ highlighted: undefined });
      },
    },
  ]);
  return pairs;
};
