import { useRef } from 'react';

/** Passes over what is asked for while something else is under way, as a key that is held down does. */
export const useOneAtATime = () => {
  const isBusy = useRef(false);
  return async (act: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await act();
    } finally {
      isBusy.current = false;
    }
  };
};
