import type { Store } from '@reduxjs/toolkit';

/** Returns the same store, which doesn't notify its listener while its part of the page is out of sight. */
export const createPausableStore = (store: Store, isInSight: () => boolean) => {
  let notify = () => {};
  let isOld = false;
  /** Notifies the listener of missed changes if it's in sight. */
  const catchUp = (isWanted = isInSight) => {
    if (!isOld || !isWanted()) return;
    isOld = false;
    notify();
  };
  return {
    catchUp,
    store: {
      ...store,
      // The `Provider` is the only listener.
      subscribe(listener: () => void) {
        notify = listener;
        return store.subscribe(() => {
          isOld = true;
          catchUp();
        });
      },
    },
  };
};
