import { useGetUserQuery } from '@korvane/auth';
import { useQueryClient } from '@korvane/query';
import { onFetchedUser } from './on-fetched-user';

type Options = { token: string; withResetCache?: boolean };

/** Signs in with a token, and loads the data that the first screens need. */
export const useFetchUser = () => {
  const queryClient = useQueryClient();
  const getUser = useGetUserQuery();

  return async ({ token, withResetCache = true }: Options) => {
    // `clearCache` would end the guest's session, although the sign-in may still fail.
    if (withResetCache) queryClient.getCache().reset();
    const fetched = await getUser({ token });
    await onFetchedUser(token, fetched);
    return fetched;
  };
};
