import {
  cacheResolvers as activitiesCacheResolvers,
  findRootParentCommentId,
  modifyCommentsCounter,
} from '@korvane/activities';
import { GET_TOKEN, GET_USER } from '@korvane/auth';
import { getAuthorizationHeaderValue, mergeCacheResolvers } from '@korvane/query';
import { setUpClient } from '@korvane/testing/client';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { createProfileCacheResolvers } from '../cache/cache-resolvers';
import { GET_PROFILE_DETAILS } from '../documents/profiles';

export { control };

/** Puts the real sandbox behind the tests, as new for each. */
export const connectCommunity = () => {
  let stop = () => false;
  beforeAll(async () => {
    stop = await startSandbox();
  });
  beforeEach(() => control('reset'));
  afterAll(() => stop());
};

/** The client of somebody who is signed in, with the real rules of the cache. */
export const enter = async (email = 'demo@example.com') => {
  let token = '';
  const api = setUpClient({
    cacheResolvers: mergeCacheResolvers(
      activitiesCacheResolvers,
      createProfileCacheResolvers({ findRootParentCommentId, modifyCommentsCounter }),
    ),
    headers: (): Record<string, string> =>
      token ? { Authorization: getAuthorizationHeaderValue(token) } : {},
  });
  const { queryClient } = api;
  const payload = { email, password: 'Invest2026!' };
  const { data } = await queryClient.query(GET_TOKEN, { variables: { payload } });
  token = data?.getToken?.token ?? '';
  await queryClient.query(GET_USER, { fetchPolicy: 'network-only' });

  /** What the server says now, which the cache keeps. */
  const meet = async (username: string) => {
    const options = { fetchPolicy: 'network-only', variables: { username } } as const;
    const profile = (await queryClient.query(GET_PROFILE_DETAILS, options)).data?.profile;
    if (!profile) throw new Error(`There is no ${username}.`);
    return profile;
  };
  return { ...api, meet };
};
