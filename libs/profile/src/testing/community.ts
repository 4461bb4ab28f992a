import {
  cacheResolvers as activitiesCacheResolvers,
  findRootParentCommentId,
  modifyCommentsCounter,
} from '@korvane/activities';
import { mergeCacheResolvers } from '@korvane/query';
import { signIn } from '@korvane/testing/member';
import { createProfileCacheResolvers } from '../cache/cache-resolvers';
import { GET_PROFILE_DETAILS } from '../documents/profiles';

export { connectSandbox as connectCommunity } from '@korvane/testing/member';
export { control } from '@korvane/testing/sandbox';

/** A client with the application's cache rules, signed in as a member. */
export const enter = async (email?: string) => {
  const resolvers = mergeCacheResolvers(
    activitiesCacheResolvers,
    createProfileCacheResolvers({ findRootParentCommentId, modifyCommentsCounter }),
  );
  const api = await signIn(resolvers, email);
  const { queryClient } = api;

  /** Loads a profile from the server into the cache. */
  const meet = async (username: string) => {
    const options = { fetchPolicy: 'network-only', variables: { username } } as const;
    const profile = (await queryClient.query(GET_PROFILE_DETAILS, options)).data?.profile;
    if (!profile) throw new Error(`There is no ${username}.`);
    return profile;
  };
  return { ...api, meet };
};
