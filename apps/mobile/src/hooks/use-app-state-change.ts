import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Reports each new state of the application, the previous one and its duration in milliseconds. */
export const useAppStateChange = (
  onChange: (state: string, previous: string | null | undefined, lasted: number) => void,
) => {
  const report = useEffectEvent(onChange);
  useEffect(() => {
    let previous = AppState.currentState;
    // `performance.now()` stops while a phone sleeps.
    let since = Date.now();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === previous) return;
      const now = Date.now();
      const [former, lasted] = [previous, now - since];
      previous = state;
      since = now;
      report(state, former, lasted);
    });
    return () => subscription.remove();
  }, []);
};
