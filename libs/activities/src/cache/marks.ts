/*
 * Updates cached posts when a member pins, bookmarks or votes, so that the change shows without
 * loading the posts again. The merge rules find the post through the mutation's `code` argument,
 * change it with `modifyActivity` and pass the server's answer on. The pinned post has no entry of
 * its own: it is searched for by its `pinned` flag, both for the query and for unpinning the
 * previous one.
 */
import { readMyBaseProfileFromCache } from '@korvane/profile';
import type {
  ApolloCache,
  CacheResolvers,
  FieldFunctionOptions,
  FieldPolicy,
  QueryClientCache,
} from '@korvane/query';
import { modifyActivity } from './modify-activity';

const setFlag = (field: 'bookmarked' | 'pinned', value: boolean): FieldPolicy => ({
  merge(_, incoming, { args, cache }) {
    modifyActivity(cache, args?.code, { [field]: () => value });
    return incoming;
  },
});

/** Finds the member's pinned post in the cache. */
const findPinned = (cache: ApolloCache, username: string) =>
  (cache as QueryClientCache).findReferenceWhere({
    __typename: 'Activity',
    // `profile` can be a reference to another cache entry, so its username is read through
    // `readField` as well.
    filter: (post, readField) =>
      readField('pinned', post) === true &&
      readField('username', readField('profile', post)) === username,
  });

export const pinCacheResolvers = {
  queries: {
    getPinnedActivity: {
      keyArgs: ['profile'],
      // Without a match, `undefined` tells the cache that the field is missing, which differs from
      // a stored `null`.
      read: (_, { args, cache }) => findPinned(cache, args?.profile ?? '') ?? undefined,
    },
  },
  mutations: {
    pinActivity: {
      /** Each member has one pinned post, so the previous one is unpinned. */
      merge(_, incoming, { args, cache, readField }: FieldFunctionOptions) {
        const username = readMyBaseProfileFromCache(cache)?.username;
        // The search has to run before the new post gets its flag, or it could find that one
        // instead.
        const former = username ? findPinned(cache, username) : null;
        // The batch announces both changes together, so no view sees two pinned posts or none in
        // between.
        cache.batch({
          optimistic: false,
          update() {
            // Unpinning comes first, so that pinning the same post again still ends with `pinned`
            // true.
            if (former) {
              modifyActivity(cache, readField('code', former), { pinned: () => false });
            }
            modifyActivity(cache, args?.code, { pinned: () => true });
          },
        });
        return incoming;
      },
    },
    unpinActivity: setFlag('pinned', false),
  },
} satisfies CacheResolvers;

export const bookmarkCacheResolvers = {
  mutations: {
    bookmarkActivity: setFlag('bookmarked', true),
    deleteBookmarkActivity: setFlag('bookmarked', false),
  },
} satisfies CacheResolvers;

interface Votes {
  isin: string;
  count: number | string;
}

/** Adds one vote to the counts. */
export const updateVotes = (votes: readonly Votes[] | null | undefined, isin: string) => {
  const known = votes ?? [];
  // A count of `"2"` becomes 3, where adding without `Number` would give `"21"`. An unknown `isin`
  // is appended with count 1. The given list isn't changed.
  return known.some((vote) => vote.isin === isin)
    ? known.map((vote) => (vote.isin === isin ? { ...vote, count: Number(vote.count) + 1 } : vote))
    : [...known, { isin, count: 1 }];
};

export const voteCacheResolvers = {
  mutations: {
    createActivityVote: {
      merge(_, incoming, { args, cache }) {
        const isin = args?.vote_isin;
        if (isin) {
          modifyActivity(cache, args?.code, {
            profile_vote: () => isin,
            // A list that arrived before this answer already includes the vote.
            votes: (votes: readonly Votes[] | null, { readField }) =>
              readField('profile_vote') === isin ? votes : updateVotes(votes, isin),
          });
        }
        return incoming;
      },
    },
  },
} satisfies CacheResolvers;
