import { useQueryClient } from '@korvane/query';
import { withBusy } from '@korvane/utils';
import { useState } from 'react';
import { needRefetchQuery, type UserProfileTabs } from './profile-tabs';

/** Pulling a profile down refreshes only the list of the open tab. */
export const useProfileTabViewRefresh = (activeRoute: UserProfileTabs, username: string) => {
  const client = useQueryClient();
  const [isRefreshing, setRefreshing] = useState(false);
  const onStartRefresh = () => {
    const refetch = () =>
      client.refetchQueries('active', ({ queryName, variables }) =>
        needRefetchQuery({ queryName, variables, activeRoute, username }),
      );
    // The list shows its own error.
    withBusy(setRefreshing, refetch).catch(() => {});
  };
  return { isRefreshing, onStartRefresh };
};
