import { graphql } from '@korvane/gql';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useAuth } from './auth-context';

export const LOGOUT = graphql(`
  query logout {
    logout {
      success
    }
  }
`);

/** Ends the session on the server and, whatever the server says, here. */
export const useLogOut = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();

  return async () => {
    const token = auth.getToken();
    await queryClient.query(LOGOUT).catch(Logger.error);
    // Somebody else may have signed in while the server took its time.
    if (auth.getToken() === token) auth.logout();
  };
};
