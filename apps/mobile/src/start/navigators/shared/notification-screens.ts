import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyScreen } from '../../../navigation/make-lazy-screen';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const { DETAILS, LIST } = ROUTE.SHARED_ROUTES.NOTIFICATIONS;

const NotificationsStack = makeLazyScreen(async () => {
  const { NotificationsScreen } = await import(
    '../../../features/notifications/NotificationsScreen'
  );
  return NotificationsScreen;
});

const DetailsStack = makeLazyScreen(async () => {
  const { NotificationsDetailedScreen } = await import(
    '../../../features/notifications/details/NotificationsDetailedScreen'
  );
  return NotificationsDetailedScreen;
});

/** These screens can be opened above any tab. */
export const NOTIFICATIONS_SHARED_SCREENS: ScreenDescription[] = [
  { name: LIST, component: NotificationsStack, i18nTitleKey: 'notifications:title' },
  { name: DETAILS, component: DetailsStack, getId: identifyBy('type', 'id') },
];
