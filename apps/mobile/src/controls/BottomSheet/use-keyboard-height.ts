import { useEffect, useState } from 'react';
import { watchDeviceKeyboard } from '../device-keyboard';

/** The height of a phone's keyboard that has opened while `isWatching`; otherwise 0. */
export const useKeyboardHeight = (isWatching: boolean) => {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isWatching) return;
    const stop = watchDeviceKeyboard((covered = 0) => setHeight(covered));
    return () => {
      stop();
      setHeight(0);
    };
  }, [isWatching]);
  return height;
};
