import { useCallback } from 'react';
import { useAuth } from './auth-context';

/** The action for whoever is signed in; a guest gets the fallback in its place. */
export const useBaseAuthPermission = <Arguments extends unknown[]>(
  action: (...args: Arguments) => unknown,
  fallback: () => void,
) => {
  const auth = useAuth();
  // Callers name it as a dependency.
  return useCallback(
    (...args: Arguments) => {
      if (auth.isLoggedIn()) action(...args);
      else fallback();
    },
    [auth, action, fallback],
  );
};
