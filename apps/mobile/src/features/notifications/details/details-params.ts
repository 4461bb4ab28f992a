import type { ROUTE } from '../../../navigation/route';
import type { NotificationItem } from '../notification-item';

declare module '../../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.SHARED_ROUTES.NOTIFICATIONS.DETAILS]: DetailsParams;
  }
}

/** The notification whose events are listed, as it was when it was pressed. */
export type DetailsParams = Pick<
  NotificationItem,
  'context' | 'count' | 'data' | 'id' | 'read' | 'type'
>;
