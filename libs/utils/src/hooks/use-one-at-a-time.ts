import { type RefObject, useRef } from 'react';

/** Passes over what is asked for while something else is under way, as a key that is held down does. */
export const useOneAtATime = () => {
  const isBusy = useRef(false);
  return (act: () => Promise<unknown>) => runAlone(isBusy, act);
};

const runAlone = async (isBusy: RefObject<boolean>, act: () => Promise<unknown>) => {
  if (isBusy.current) return;
  isBusy.current = true;
  try {
    await act();
  } finally {
    isBusy.current = false;
  }
};
