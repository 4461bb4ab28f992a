import { AppState } from 'react-native';
import { network } from './network';

/**
 * Calls the listener now and after every change with whether the application is in the foreground
 * and online.
 */
export const observeActiveAndOnline = (listener: (isActiveAndOnline: boolean) => void) => {
  const report = () => listener(AppState.currentState !== 'background' && network.isOnline());
  const subscription = AppState.addEventListener('change', report);
  const unsubscribe = network.subscribe(report);
  report();
  return () => {
    subscription.remove();
    unsubscribe();
  };
};
