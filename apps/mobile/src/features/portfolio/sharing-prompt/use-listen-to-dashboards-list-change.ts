import { useDashboards } from '@korvane/portfolio';
import { useEffect, useRef } from 'react';
import { useTriggerOnSecondDashboardSharing } from './use-trigger-on-second-dashboard-sharing';

/** With more, nobody is new to this. */
const MOST_ENTRIES = 5;

/** Prepares the offer to share when a further portfolio has come. */
export const useListenToDashboardsListChange = () => {
  const [dashboards] = useDashboards({ fetchPolicy: 'cache-only' });
  const trigger = useTriggerOnSecondDashboardSharing();
  const knownRef = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another list is news
  useEffect(() => {
    const known = knownRef.current;
    // One whose deletion was refused comes back, and is no news.
    const added = dashboards.findLast(({ uuid }) => !known.has(uuid));
    knownRef.current = new Set([...known, ...dashboards.map(({ uuid }) => uuid)]);
    const isMore = known.size > 0 && dashboards.length > 1 && dashboards.length <= MOST_ENTRIES;
    // Until a connection is ready, its portfolio is empty; it will speak up itself.
    const isFilled = !added?.connection || added.connection.is_ready;
    if (added && isMore && isFilled) trigger(added.uuid);
  }, [dashboards]);
};
