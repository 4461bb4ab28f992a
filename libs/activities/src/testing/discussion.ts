import { createProfileCacheResolvers, GET_MY_PROFILE } from '@korvane/profile';
import { mergeCacheResolvers } from '@korvane/query';
import { signIn } from '@korvane/testing/member';
import { findRootParentCommentId } from '../cache/comment-roots';
import { modifyCommentsCounter } from '../cache/comments-counter';
import { cacheResolvers } from '../cache-resolvers';

export { connectSandbox as connectDiscussion } from '@korvane/testing/member';
export { control } from '@korvane/testing/sandbox';

/** A client with the application's cache rules, signed in as a member. */
export const enterDiscussion = async (email?: string) => {
  const resolvers = mergeCacheResolvers(
    cacheResolvers,
    createProfileCacheResolvers({ findRootParentCommentId, modifyCommentsCounter }),
  );
  const api = await signIn(resolvers, email);
  await api.queryClient.query(GET_MY_PROFILE, { fetchPolicy: 'network-only' });
  return api;
};
