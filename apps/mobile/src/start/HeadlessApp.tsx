import { IS_IOS } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { App } from './App';

export { skipSlides } from './App';

/**
 * Waits until somebody looks. iOS also starts the application for a message that has just arrived:
 * nothing is drawn then, and no visit counted.
 */
export const HeadlessApp = () => {
  const [isSeen, setIsSeen] = useState(isInSight);
  useEffect(() => {
    const look = () => {
      if (isInSight()) setIsSeen(true);
    };
    // Somebody may have come since the first look.
    look();
    const subscription = AppState.addEventListener('change', look);
    return () => subscription.remove();
  }, []);
  return isSeen && <App />;
};

const isInSight = () => !IS_IOS || AppState.currentState !== 'background';
