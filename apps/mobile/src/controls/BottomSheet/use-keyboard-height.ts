import { useEffect, useState } from 'react';
import { useCoveredHeight, watchDeviceKeyboard } from '../device-keyboard';

/** How much of the window a keyboard covers that has opened while `isWatching`; otherwise 0. */
export const useKeyboardHeight = (isWatching: boolean) => {
  const [height, setHeight] = useState<number>();
  useEffect(() => {
    if (!isWatching) return;
    const stop = watchDeviceKeyboard(setHeight);
    return () => {
      stop();
      setHeight(undefined);
    };
  }, [isWatching]);
  return useCoveredHeight(height);
};
