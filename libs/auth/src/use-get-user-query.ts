import { getAuthorizationHeaderValue, useQueryClient } from '@korvane/query';
import { useAuth } from './auth-context';
import { GET_USER } from './documents/sign-in';
import type { GetUserQuery } from './generated';
import { useEndServerSession } from './use-log-out';
import type { User } from './user';

/** The answer of `GET_USER` for a signed-in user. */
export type FetchedUser = { me: User & { currency: string } } & {
  [Part in Exclude<keyof GetUserQuery, 'me'>]-?: NonNullable<GetUserQuery[Part]> | null;
};

/**
 * Loads the token's user and starts the session. If another session is open, it is ended first,
 * here and on the server.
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
        // If another member signs in first, this sign-in ends. A restored session reports its end.
        isForSession: !session,
      },
    });
    const { me, profile, onboarding, location, feedSettings } = data ?? {};
    if (!me) throw error ?? new Error('The API knows no user for this token.');

    if (auth.getToken() !== session) {
      // The session was open before the request and ended during it.
      if (session === token) throw new Error('The session ended while its user was fetched.');
      // The stored session was restored only now, and the cache holds its data.
      return getUser({ token });
    }
    if (!session) queryClient.startSession();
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
