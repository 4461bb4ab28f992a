import { IS_IOS } from '@korvane/platform';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { App } from './App';

export { skipSlides } from './App';

/**
 * Draws the application once it is in the foreground. iOS also starts it in the background when a
 * push message arrives. Such a start draws nothing and isn't counted as a visit.
 */
export const HeadlessApp = () => {
  const [isShown, setIsShown] = useState(isInForeground);
  useEffect(() => {
    const update = () => {
      if (isInForeground()) setIsShown(true);
    };
    // It may have changed since the first render.
    update();
    const subscription = AppState.addEventListener('change', update);
    return () => subscription.remove();
  }, []);
  return isShown && <App />;
};

const isInForeground = () => !IS_IOS || AppState.currentState !== 'background';
