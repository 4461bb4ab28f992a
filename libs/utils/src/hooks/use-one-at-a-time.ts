import { useRef } from 'react';
import { withBusy } from '../with-busy';

/** Passes over what is asked for while something else is under way, as a key that is held down does. */
export const useOneAtATime = () => {
  const isBusy = useRef(false);
  const setBusy = (value: boolean) => {
    isBusy.current = value;
  };
  return async (act: () => Promise<unknown>) => {
    if (!isBusy.current) await withBusy(setBusy, act);
  };
};
