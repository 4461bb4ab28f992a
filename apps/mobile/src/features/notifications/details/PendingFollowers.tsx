import { usePendingFollowers } from '@korvane/notifications';
import { useEffect } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { mapPendingNotifications } from '../pending-notifications';
import { DetailedList } from './DetailedList';

/** All members who have asked to follow the signed-in member. */
export const PendingFollowers = () => {
  const { setParams } = useNavigation();
  const pages = usePendingFollowers({ limit: 10 });
  const count = pages.initialLoading || pages.hasFailed ? undefined : pages.data.length;
  // The title contains the number of rows, which is known after they were loaded.
  useEffect(() => {
    if (count !== undefined) setParams({ count });
  }, [count, setParams]);
  return <DetailedList data={mapPendingNotifications(pages.data)} pages={pages} />;
};
