import { useMountEffect } from '@korvane/utils';
import { type ReactNode, startTransition, useState } from 'react';
import type { Persistor } from 'redux-persist';

type Props = { persistor: Persistor; onRestored: () => Promise<void>; children: ReactNode };

/** Draws nothing before the state of the last run is back, and everything in small steps then. */
export const StateGate = ({ persistor, onRestored, children }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  useMountEffect(() => {
    awaitState(persistor)
      .then(onRestored)
      .finally(() => startTransition(() => setIsOpen(true)));
  });
  return isOpen && children;
};

/** Ends when the state of the last run is back. */
export const awaitState = (persistor: Persistor) =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (persistor.getState().bootstrapped) resolve();
    };
    persistor.subscribe(look);
    look();
  });
