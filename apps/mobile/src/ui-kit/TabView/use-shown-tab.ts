import { useState } from 'react';
import type { TabRoute } from './tabs';

/** Stays with a tab wherever it stands among those that come and go; without it, the first is shown. */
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
