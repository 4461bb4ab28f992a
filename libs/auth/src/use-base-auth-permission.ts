import { useCallback } from 'react';
import { useAuth } from './auth-context';

/** Runs the action for a signed-in user, and the fallback for a guest. */
export const useBaseAuthPermission = <Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  fallback: () => void,
) => {
  const auth = useAuth();
  // Memoised because callers use it as a dependency.
  return useCallback(
    (...args: Arguments) => {
      if (auth.isLoggedIn()) action(...args);
      else fallback();
    },
    [auth, action, fallback],
  );
};
