import { network } from '@korvane/platform';
import { AppState } from 'react-native';

/** Tells now and at every change whether anybody can see a price that arrives. */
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
