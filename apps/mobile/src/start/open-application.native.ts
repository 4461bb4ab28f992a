import { registerRootComponent } from 'expo';
import { HeadlessApp } from './HeadlessApp';

export const openApplication = () => {
  if (process.env.EXPO_PUBLIC_UPDATES_URL) {
    import('./follow-updates').then(({ followUpdates }) => followUpdates());
  }
  registerRootComponent(HeadlessApp);
};
