import { AppState } from 'react-native';

const listeners = new Set<() => void>();

/**
 * Calls the listener when the page is closed or hidden, the application goes to the background or the
 * person signs out, and at once if it is in the background: it may not run again. The function returned
 * ends the subscription.
 */
export const onLeaving = (listener: () => void): (() => void) => {
  const tell = (state: typeof AppState.currentState) => {
    if (state === 'background') listener();
  };
  const subscription = AppState.addEventListener('change', tell);
  listeners.add(listener);
  tell(AppState.currentState);
  return () => {
    subscription.remove();
    listeners.delete(listener);
  };
};

/** Called before the person is signed out. Listeners that are added meanwhile are called as well. */
export const tellLeaving = () => {
  for (const listener of listeners) listener();
};
