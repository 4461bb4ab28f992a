import { useEffect, useRef, useState } from 'react';
import type { FlatListProps } from 'react-native';

/**
 * What a list takes as `viewabilityConfigCallbackPairs`. It takes no other pair than its first; that
 * one calls whichever handler is the latest.
 */
export const useViewabilityPairs = <Info>(
  handler: (info: Info) => void,
  viewabilityConfig: NonNullable<FlatListProps<unknown>['viewabilityConfig']>,
) => {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  const [pairs] = useState(() => [
    { onViewableItemsChanged: (info: Info) => latest.current(info), viewabilityConfig },
  ]);
  return pairs;
};
