import { createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { Auth, AuthEventType } from './auth';

const AuthContext = createContext(new Auth());

type Props = { value: Auth; children: ReactNode };

export const AuthProvider = ({ value, children }: Props) => (
  <AuthContext value={value}>{children}</AuthContext>
);

export const useAuth = () => useContext(AuthContext);

export const useIsLoggedIn = () => {
  const auth = useAuth();
  return useSyncExternalStore(
    (onChange) => {
      auth.on(AuthEventType.STATE_CHANGED, onChange);
      return () => auth.off(AuthEventType.STATE_CHANGED, onChange);
    },
    () => auth.isLoggedIn(),
  );
};
