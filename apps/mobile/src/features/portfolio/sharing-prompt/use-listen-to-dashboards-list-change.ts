import { useDashboards } from '@korvane/portfolio';
import { useEffect, useRef } from 'react';
import { useTriggerOnSecondDashboardSharing } from './use-trigger-on-second-dashboard-sharing';

/** With more portfolios, users know already how to share. */
const MOST_ENTRIES = 5;

/** Prepares the offer to share when another portfolio was added. */
export const useListenToDashboardsListChange = () => {
  const [dashboards] = useDashboards({ fetchPolicy: 'cache-only' });
  const trigger = useTriggerOnSecondDashboardSharing();
  const knownRef = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only when the list changes.
  useEffect(() => {
    const known = knownRef.current;
    // A portfolio that reappears after a failed deletion isn't new.
    const added = dashboards.findLast(({ uuid }) => !known.has(uuid));
    knownRef.current = new Set([...known, ...dashboards.map(({ uuid }) => uuid)]);
    const isMore = known.size > 0 && dashboards.length > 1 && dashboards.length <= MOST_ENTRIES;
    // The portfolio of a new connection is empty at first. `ConnectionWatch` triggers the offer
    // later.
    const isFilled = !added?.connection || added.connection.is_ready;
    if (added && isMore && isFilled) trigger(added.uuid);
  }, [dashboards]);
};
