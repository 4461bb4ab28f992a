import { useState } from 'react';
import { useAppStateChange } from './use-app-state-change';

/** True after a return from the background, until the state of the application changes again. */
export const useIsBackground = (): boolean => {
  const [isReturned, setIsReturned] = useState(false);
  useAppStateChange((state, previous) =>
    setIsReturned(previous === 'background' && state === 'active'),
  );
  return isReturned;
};
