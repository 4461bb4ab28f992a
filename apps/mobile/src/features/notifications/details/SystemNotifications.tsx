import { Notifications } from '../Notifications';
import type { DetailsParams } from './details-params';

/** What was booked for the member at one time. */
export const SystemNotifications = (notice: DetailsParams) => (
  <Notifications
    data={(notice.data?.items ?? []).map((item) => ({
      ...notice,
      key: item.id,
      data: { items: [item] },
    }))}
  />
);
