import { usePendingFollowers } from '@korvane/notifications';
import { useEffect } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { mapPendingNotifications } from '../pending-notifications';
import { DetailedList } from './DetailedList';

/** Everybody who asks to follow the member. */
export const PendingFollowers = () => {
  const { setParams } = useNavigation();
  const pages = usePendingFollowers({ limit: 10 });
  const { length } = pages.data;
  // The title tells how many are listed.
  useEffect(() => setParams({ count: length }), [length, setParams]);
  return <DetailedList data={mapPendingNotifications(pages.data)} pages={pages} />;
};
