import { useQueryClient } from '@korvane/query';
import { Logger, sleep } from '@korvane/utils';
import { useAuth } from './auth-context';
import { LOGOUT } from './documents/account';

const LONGEST_WAIT_MS = 10_000;
/** Asked again for whoever comes next, or shared with them, it would end the wrong session. */
const CONTEXT = { isOfSession: true, queryDeduplication: false };

/** Ends the session on the server and, whatever the server says, here. */
export const useLogOut = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();

  return async () => {
    const token = auth.getToken();
    const answer = queryClient.query(LOGOUT, { context: CONTEXT }).catch(Logger.error);
    await Promise.race([answer, sleep(LONGEST_WAIT_MS)]);
    // Somebody else may have signed in while the server took its time.
    if (auth.getToken() === token) auth.logout();
  };
};
