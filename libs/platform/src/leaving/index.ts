import { AppState } from 'react-native';

/**
 * Calls the listener when the page is closed or hidden, or the application goes to the background, and
 * at once if it is there: it may not run again. The function returned ends the subscription.
 */
export const onLeaving = (listener: () => void): (() => void) => {
  const tell = (state: typeof AppState.currentState) => {
    if (state === 'background') listener();
  };
  const subscription = AppState.addEventListener('change', tell);
  tell(AppState.currentState);
  return () => subscription.remove();
};
