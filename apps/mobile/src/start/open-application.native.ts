import { registerRootComponent } from 'expo';
import { followTimeZone } from './follow-time-zone';
import { HeadlessApp } from './HeadlessApp';

export const openApplication = () => {
  // Before the screens listen, which then already read the new time.
  followTimeZone();
  if (process.env.EXPO_PUBLIC_UPDATES_URL) {
    import('./follow-updates').then(({ followUpdates }) => followUpdates());
  }
  registerRootComponent(HeadlessApp);
};
