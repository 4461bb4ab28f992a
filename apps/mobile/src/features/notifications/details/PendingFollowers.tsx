import { usePendingFollowers } from '@korvane/notifications';
import { useEffect } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { mapPendingNotifications } from '../pending-notifications';
import { DetailedList } from './DetailedList';

/** Everybody who asks to follow the member. */
export const PendingFollowers = () => {
  const { setParams } = useNavigation();
  const pages = usePendingFollowers({ limit: 10 });
  const count = pages.initialLoading || pages.hasFailed ? undefined : pages.data.length;
  // The title tells how many are listed, as soon as they are.
  useEffect(() => {
    if (count !== undefined) setParams({ count });
  }, [count, setParams]);
  return <DetailedList data={mapPendingNotifications(pages.data)} pages={pages} />;
};
