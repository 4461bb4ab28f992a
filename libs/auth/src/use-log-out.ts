import { getAuthorizationHeaderValue, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useAuth } from './auth-context';
import { LOGOUT } from './documents/account';

const CONTEXT = {
  // Repeated or shared with another session, this request would end the wrong one.
  isOfSession: true,
  queryDeduplication: false,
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

/** Ends the session on the server, and on this device even if the server fails. */
export const useLogOut = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();
  const endServerSession = useEndServerSession();

  return async () => {
    const token = auth.getToken();
    const session = queryClient.getSession();
    const isTold = token ? await endServerSession(token) : true;
    // While the server was answering, a user may have signed in, perhaps with the same token.
    if (queryClient.getSession() === session) auth.logout();
    return isTold;
  };
};
