import { ClientAuth } from '@korvane/auth';
import { IS_WEB } from '@korvane/platform';
import { runAfterInteractions } from '@korvane/utils';
import { once } from 'es-toolkit/function';
import { useEffect } from 'react';
import { AppReview } from '../components/app-review/app-review';
import { useAppBadgeSync } from '../components/push/app-badge';
import { initialize as initPush } from '../components/push/opened-messages';
import { PushReminder } from '../components/push/push-reminder';
import { initConfirmation } from '../components/sheets/init-confirmation';
import { initKeyboardDismissal } from '../controls/init-keyboard-dismissal';
import { initToast } from '../controls/Toast/init-toast';
import { loadAuthStack } from '../features/auth/load-auth-stack';
import { logFinishedSlides } from '../features/explanatory/log-finished-slides';
import { isOpenedByLink } from '../navigation/browser';
import { ErrorBoundary } from '../navigation/ErrorBoundary';
import { createStore } from '../store';
import { getUnleashClient } from '../store/feature-flags';
import { completeExplanatory } from '../store/tracking-slice';
import { AppContent } from './AppContent';
import { queryClient } from './clients';
import { followSandbox } from './follow-sandbox';
import { GestureRoot } from './GestureRoot';
import { initLogger } from './init-logger';
import { initDataDog, initRemoteConfig } from './init-monitoring';
import { Main } from './Main';
import { tellMissingKeys } from './missing-keys';
import { RootFallback } from './RootFallback';
import { keepSplash } from './splash';
import { initAppsFlyer } from './usage-events/attribution';
import { initAnalytics } from './usage-events/init-analytics';

keepSplash();
// The first screen after the slides. It loads while the user reads those.
if (!isOpenedByLink) loadAuthStack().catch(() => {});
initLogger();
if (__DEV__) {
  tellMissingKeys();
  if (IS_WEB) followSandbox();
}
initToast();
initKeyboardDismissal();
initConfirmation();
initRemoteConfig(initDataDog);

const { store, persistor } = createStore({}, ClientAuth, queryClient);
AppReview.instance().setup(store, ClientAuth, getUnleashClient());
PushReminder.instance().setup(store);

let lastSlide: number | undefined;

/** To be called if the user has finished the slides before this code was loaded. */
export const skipSlides = async (counter: number) => {
  await persistor.restored;
  store.dispatch(completeExplanatory());
  lastSlide = counter;
};

// Only once: Android may create the screens again while the code keeps running.
const startAnalytics = once(() => {
  // Before the sign-in is restored, because the user is reported only once.
  initAnalytics(getUnleashClient(), persistor.restored);
  if (lastSlide !== undefined) logFinishedSlides(lastSlide);
});
/** These services start after the first screen, which doesn't need them. */
const startServices = once(() => {
  initAppsFlyer();
  initPush();
});

const Root = () => {
  useAppBadgeSync();
  useEffect(() => {
    startAnalytics();
    return runAfterInteractions(startServices);
  }, []);

  return (
    <Main store={store} persistor={persistor} queryClient={queryClient}>
      <AppContent />
    </Main>
  );
};

export const App = () => (
  <ErrorBoundary ErrorFallback={RootFallback} screen_name="ROOT">
    <GestureRoot>
      <Root />
    </GestureRoot>
  </ErrorBoundary>
);
