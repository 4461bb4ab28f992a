import { getAuthorizationHeaderValue, TIED_TO_TOKEN, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useAuth } from './auth-context';
import { LOGOUT } from './documents/account';

const CONTEXT = {
  // Repeated in another session, this request would end the wrong one.
  ...TIED_TO_TOKEN,
  // The answer is needed although the session is over on this device.
  isForSession: false,
  // Users often close the page right after signing out.
  fetchOptions: { keepalive: true },
  timeLimit: 10_000,
};

/**
 * Returns a function that ends a session on the server only, and resolves to whether that worked.
 */
export const useEndServerSession = () => {
  const queryClient = useQueryClient();

  return async (token: string): Promise<boolean> => {
    const headers = { Authorization: getAuthorizationHeaderValue(token) };
    try {
      await queryClient.query(LOGOUT, { context: { ...CONTEXT, headers } });
      return true;
    } catch (error) {
      Logger.error(error);
      return false;
    }
  };
};

/**
 * Ends the session on this device at once, and then on the server. The application's own `useLogOut`
 * also sends changes that are still waiting, and opens the login screen.
 */
export const useLogOut = () => {
  const auth = useAuth();
  const endServerSession = useEndServerSession();

  return async () => {
    const token = auth.getToken();
    auth.logout();
    return token ? endServerSession(token) : true;
  };
};
