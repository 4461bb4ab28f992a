import { useState } from 'react';
import type { TabRoute } from './tabs';

/**
 * Keeps a tab open by its key while other tabs are added or removed. Without that tab, the first
 * one is shown.
 */
export const useShownTab = (initialKey: string) => {
  const [shown, show] = useState(initialKey);
  return <Route extends TabRoute>(routes: Route[]) => ({
    navigationState: {
      index: Math.max(
        routes.findIndex(({ key }) => key === shown),
        0,
      ),
      routes,
    },
    onIndexChange: (next: number) => show(routes[next]?.key ?? shown),
  });
};
