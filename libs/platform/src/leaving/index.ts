import { AppState } from 'react-native';

const listeners = new Set<() => void>();

/**
 * Calls the listener when the page is closed or hidden, the application goes to the background, or
 * the user signs out. Calls it at once if the application is in the background already, because it
 * may be ended at any time. Returns a function that removes the listener.
 */
export const onLeaving = (listener: () => void): (() => void) => {
  const handleState = (state: typeof AppState.currentState) => {
    if (state === 'background') listener();
  };
  const subscription = AppState.addEventListener('change', handleState);
  listeners.add(listener);
  handleState(AppState.currentState);
  return () => {
    subscription.remove();
    listeners.delete(listener);
  };
};

/** Resolves to true when the page is left before the promise resolves, otherwise to false. */
export const isLeftBefore = (promise: Promise<unknown>) =>
  new Promise<boolean>((resolve) => {
    const unsubscribe = onLeaving(() => resolve(true));
    promise.then(() => {
      unsubscribe();
      resolve(false);
    });
  });

/** Calls the listeners before the user is signed out, also those that are added meanwhile. */
export const tellLeaving = () => {
  for (const listener of listeners) listener();
};
