import { useCallback } from 'react';
import { Toast } from '../toast';

/** Shows the outcome of an action as a toast, unless the caller has disabled these messages. */
export const useNotify = (isEnabled: boolean) =>
  // Stays the same function, because callers use it as a dependency.
  useCallback(
    (kind: string, text: string) => {
      if (isEnabled) Toast[kind === 'success' ? 'success' : 'error']({ text });
    },
    [isEnabled],
  );
