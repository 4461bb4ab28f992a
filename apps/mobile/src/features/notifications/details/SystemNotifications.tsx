import { Notifications } from '../Notifications';
import type { DetailsParams } from './details-params';

/** Transactions that were created automatically at the same time. */
export const SystemNotifications = (notice: DetailsParams) => (
  <Notifications
    data={(notice.data?.items ?? []).map((item) => ({
      ...notice,
      key: item.id,
      data: { items: [item] },
    }))}
  />
);
