import { placeholdersFor } from '../../components/placeholder/PlaceholderScreen';
import { ROUTE } from '../../navigation/route';

const { PROFILE, ACTIVITY, NOTIFICATIONS, HASHTAG, YOUTUBE } = ROUTE.SHARED_ROUTES;

export const PROFILE_SHARED_SCREENS = placeholdersFor(PROFILE, 'navigation:profile');
export const ACTIVITY_SHARED_SCREENS = placeholdersFor(
  { ...ACTIVITY, HASHTAG, YOUTUBE },
  'shared:post',
);
export const NOTIFICATIONS_SHARED_SCREENS = placeholdersFor(NOTIFICATIONS, 'notifications:title');
