import { useCallback } from 'react';
import { Toast } from '../toast';

/** Tells how something ended, for hooks whose callers decide whether a person is told. */
export const useNotify = (isEnabled: boolean) =>
  // Callers name it as a dependency.
  useCallback(
    (kind: string, text: string) => {
      if (isEnabled) Toast[kind === 'success' ? 'success' : 'error']({ text });
    },
    [isEnabled],
  );
