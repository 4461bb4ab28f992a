import { network } from '@korvane/platform';
import { AppState } from 'react-native';

/**
 * Calls the listener now and after every change with whether live prices are useful: the
 * application is in the foreground and online.
 */
export const observeAttention = (listener: (isPossible: boolean) => void) => {
  const tell = () => listener(AppState.currentState !== 'background' && network.isOnline());
  const subscription = AppState.addEventListener('change', tell);
  const unsubscribe = network.subscribe(tell);
  tell();
  return () => {
    subscription.remove();
    unsubscribe();
  };
};
