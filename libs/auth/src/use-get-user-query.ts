import { getAuthorizationHeaderValue, useQueryClient } from '@korvane/query';
import { useAuth } from './auth-context';
import { GET_USER } from './documents/sign-in';
import type { GetUserQuery } from './generated';
import type { User } from './user';

/** What the API knows of somebody. */
export type FetchedUser = { me: User & { currency: string } } & {
  [Part in Exclude<keyof GetUserQuery, 'me'>]-?: NonNullable<GetUserQuery[Part]> | null;
};

/**
 * Fetches the person a token belongs to, who is then signed in. Whoever was here before is signed
 * out first: their token would go with the request in place of the new one.
 */
export const useGetUserQuery = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();

  const getUser = async ({ token }: { token: string }): Promise<FetchedUser> => {
    if (auth.isLoggedIn() && auth.getToken() !== token) auth.logout();
    const session = auth.getToken();
    const { data, error } = await queryClient.query(GET_USER, {
      fetchPolicy: 'network-only',
      errorPolicy: 'all',
      context: { headers: { Authorization: getAuthorizationHeaderValue(token) } },
    });
    const { me, profile, onboarding, location, feedSettings } = data ?? {};
    if (!me) throw error ?? new Error('The API knows no user for this token.');

    // Two sign-ins at once: the other one was quicker, and its data is in the cache.
    if (auth.getToken() !== session) return getUser({ token });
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
