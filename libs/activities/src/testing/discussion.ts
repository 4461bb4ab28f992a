import { GET_TOKEN, GET_USER } from '@korvane/auth';
import { createProfileCacheResolvers, GET_MY_PROFILE } from '@korvane/profile';
import { getAuthorizationHeaderValue, mergeCacheResolvers } from '@korvane/query';
import { setUpClient } from '@korvane/testing/client';
import { control, startSandbox } from '@korvane/testing/sandbox';
import { findRootParentCommentId } from '../cache/comment-roots';
import { modifyCommentsCounter } from '../cache/comments-counter';
import { cacheResolvers } from '../cache-resolvers';

export { control };

/** Puts the real sandbox behind the tests, as new for each. */
export const connectDiscussion = () => {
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
      cacheResolvers,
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
  await queryClient.query(GET_MY_PROFILE, { fetchPolicy: 'network-only' });
  return api;
};
