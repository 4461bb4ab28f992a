import { useDashboards } from '@korvane/portfolio';
import { useEffect, useRef } from 'react';
import { useTriggerOnSecondDashboardSharing } from './use-trigger-on-second-dashboard-sharing';

/** With more, nobody is new to this. */
const MOST_ENTRIES = 5;

/** Prepares the offer to share when a further portfolio has come. */
export const useListenToDashboardsListChange = () => {
  const [dashboards] = useDashboards({ fetchPolicy: 'cache-only' });
  const trigger = useTriggerOnSecondDashboardSharing();
  const knownRef = useRef(dashboards);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another list is news
  useEffect(() => {
    const known = knownRef.current.length;
    knownRef.current = dashboards;
    const last = dashboards.at(-1);
    const isMore = known > 0 && dashboards.length > known && dashboards.length <= MOST_ENTRIES;
    // Until a connection is ready, its portfolio is empty; it will speak up itself.
    const isFilled = !last?.connection || last.connection.is_ready;
    if (last && isMore && isFilled) trigger(last.uuid);
  }, [dashboards]);
};
