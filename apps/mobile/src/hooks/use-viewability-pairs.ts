import { useEffect, useRef, useState } from 'react';
import type { FlatListProps } from 'react-native';

/**
 * The `viewabilityConfigCallbackPairs` of a list. A list only accepts its first value, so that one
 * always calls the latest handler.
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
