import { useQueryClient } from '@korvane/query';
import { withBusy } from '@korvane/utils';
import { useState } from 'react';
import { needRefetchQuery, type UserProfileTabs } from './profile-tabs';

/** A pull at a profile renews the list of the tab that is shown, and nothing else. */
export const useProfileTabViewRefresh = (activeRoute: UserProfileTabs, username: string) => {
  const client = useQueryClient();
  const [isRefreshing, setRefreshing] = useState(false);
  const onStartRefresh = () => {
    const refetch = () =>
      client.refetchQueries('active', ({ queryName, variables }) =>
        needRefetchQuery({ queryName, variables, activeRoute, username }),
      );
    // The list itself tells of a failure.
    withBusy(setRefreshing, refetch).catch(() => {});
  };
  return { isRefreshing, onStartRefresh };
};
