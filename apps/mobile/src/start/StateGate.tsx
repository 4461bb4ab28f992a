import { useMountEffect } from '@korvane/utils';
import { type ReactNode, startTransition, useState } from 'react';
import type { Persistor } from '../store/persistence';

type Props = { persistor: Persistor; onRestored: () => Promise<void>; children: ReactNode };

/** Draws nothing before the stored state is restored. After that, React draws in small steps. */
export const StateGate = ({ persistor, onRestored, children }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  useMountEffect(() => {
    persistor.restored.then(onRestored).finally(() => startTransition(() => setIsOpen(true)));
  });
  return isOpen && children;
};
