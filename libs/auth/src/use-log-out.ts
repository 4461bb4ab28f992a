import { getAuthorizationHeaderValue, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useAuth } from './auth-context';
import { LOGOUT } from './documents/account';

const CONTEXT = {
  // Asked again for whoever comes next, or shared with them, it would end the wrong session.
  isOfSession: true,
  queryDeduplication: false,
  // Whoever signs out often closes the page right after it.
  fetchOptions: { keepalive: true },
  timeLimit: 10_000,
};

/** Gives a function that ends a session on the server alone, and answers whether that worked. */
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

/** Ends the session on the server and, whatever the server says, here. */
export const useLogOut = () => {
  const auth = useAuth();
  const endServerSession = useEndServerSession();

  return async () => {
    const token = auth.getToken();
    const isTold = token ? await endServerSession(token) : true;
    // Somebody else may have signed in while the server took its time.
    if (auth.getToken() === token) auth.logout();
    return isTold;
  };
};
