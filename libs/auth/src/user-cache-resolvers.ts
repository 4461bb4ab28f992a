/*
 * Copies the address from the arguments of `verifyChangedEmail` into the cached `User` with the
 * given id and hands the mutation's result on unchanged.
 */
import type { CacheResolvers, QueryClientCache } from '@korvane/query';

type Confirmation = { payload?: { user_id: number; email?: string } } | null;

export const userCacheResolvers: CacheResolvers = {
  mutations: {
    /** Updates the cached address without loading the user again. */
    verifyChangedEmail: {
      merge(_, incoming, { args, cache }) {
        // `args` may be null or lack a payload.
        const { user_id: id, email = '' } = (args as Confirmation)?.payload ?? {};
        (cache as QueryClientCache).safeModify({
          __typename: 'User',
          keyFields: { id },
          fields: { email: () => email },
        });
        return incoming;
      },
    },
  },
  types: { User: { merge: true } },
};
