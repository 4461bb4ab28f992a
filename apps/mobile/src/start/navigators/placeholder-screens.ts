import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { ROUTE } from '../../navigation/route';

const { NOTIFICATIONS } = ROUTE.SHARED_ROUTES;

export const NOTIFICATIONS_SHARED_SCREENS = placeholdersFor(NOTIFICATIONS, 'notifications:title');
