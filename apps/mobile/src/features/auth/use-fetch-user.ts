import { useAuth, useGetUserQuery } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { updateFeatureFlags } from '@korvane/utils';
import { getUnleashClient } from '../../store/feature-flags';
import { onFetchedUser } from './on-fetched-user';

type Options = { token: string; withResetCache?: boolean };

/** Signs in with a token, and loads the data that the first screens need. */
export const useFetchUser = () => {
  const auth = useAuth();
  const queryClient = useQueryClient();
  const getUser = useGetUserQuery();

  return async ({ token, withResetCache = true }: Options) => {
    // `clearCache` would end the guest's session, although the sign-in may still fail.
    if (withResetCache) queryClient.getCache().reset();
    const fetched = await getUser({ token });
    const flags = await updateFeatureFlags(getUnleashClient(), fetched.me);
    if (auth.getToken() !== token) throw new Error('The session has ended during the sign-in.');
    onFetchedUser(fetched.me, fetched.feedSettings, flags);
    return fetched;
  };
};
