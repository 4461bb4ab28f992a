import { type RefObject, useRef } from 'react';

/** Returns a function that runs an action, and ignores further ones until it has ended. */
export const useOneAtATime = () => {
  const isBusy = useRef(false);
  return (action: () => Promise<unknown>) => runAlone(isBusy, action);
};

const runAlone = async (isBusy: RefObject<boolean>, action: () => Promise<unknown>) => {
  if (isBusy.current) return;
  isBusy.current = true;
  try {
    await action();
  } finally {
    isBusy.current = false;
  }
};
