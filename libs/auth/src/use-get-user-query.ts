import { getAuthorizationHeaderValue, useQueryClient } from '@korvane/query';
import { useAuth } from './auth-context';
import { GET_USER } from './documents/sign-in';
import type { GetUserQuery } from './generated';
import { useEndServerSession } from './use-log-out';
import type { User } from './user';

/** What the API knows of somebody. */
export type FetchedUser = { me: User & { currency: string } } & {
  [Part in Exclude<keyof GetUserQuery, 'me'>]-?: NonNullable<GetUserQuery[Part]> | null;
};

/**
 * Fetches the person a token belongs to, who is then signed in. Another session that is still open is
 * ended first, here and on the server.
 */
export const useGetUserQuery = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();
  const endServerSession = useEndServerSession();

  const getUser = async ({ token }: { token: string }): Promise<FetchedUser> => {
    const former = auth.getToken();
    if (former && former !== token) {
      auth.logout();
      endServerSession(former);
    }
    const session = auth.getToken();
    const { data, error } = await queryClient.query(GET_USER, {
      fetchPolicy: 'network-only',
      errorPolicy: 'all',
      context: {
        headers: { Authorization: getAuthorizationHeaderValue(token) },
        // The same query with another token needs an answer of its own.
        queryDeduplication: false,
      },
    });
    const { me, profile, onboarding, location, feedSettings } = data ?? {};
    if (!me) throw error ?? new Error('The API knows no user for this token.');

    if (auth.getToken() !== session) {
      // This session was open before the request, and has ended during it.
      if (session === token) throw new Error('The session ended while its user was fetched.');
      // Two sign-ins at once: the other one was quicker, and its data is in the cache.
      return getUser({ token });
    }
    auth.saveToken(token);
    return {
      me: me as FetchedUser['me'],
      profile: profile ?? null,
      onboarding: onboarding ?? null,
      location: location ?? null,
      feedSettings: feedSettings ?? null,
    };
  };
  return getUser;
};
