import { useState } from 'react';
import { useAppStateChange } from './use-app-state-change';

/** True right after a return from the background, until the application's state changes again. */
export const useIsBackground = (): boolean => {
  const [isReturned, setIsReturned] = useState(false);
  useAppStateChange((state, previous) =>
    setIsReturned(previous === 'background' && state === 'active'),
  );
  return isReturned;
};
