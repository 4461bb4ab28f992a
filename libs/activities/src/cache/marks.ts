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

/** The post that a member keeps on top, as far as it has come. */
const findPinned = (cache: ApolloCache, username: string) =>
  (cache as QueryClientCache).findReferenceWhere({
    __typename: 'Activity',
    filter: (post, readField) =>
      readField('pinned', post) === true &&
      readField('username', readField('profile', post)) === username,
  });

export const pinCacheResolvers = {
  queries: {
    getPinnedActivity: {
      keyArgs: ['profile'],
      read: (_, { args, cache }) => findPinned(cache, args?.profile ?? '') ?? undefined,
    },
  },
  mutations: {
    pinActivity: {
      /** Everybody has one at most: the former goes when the new one comes. */
      merge(_, incoming, { args, cache, readField }: FieldFunctionOptions) {
        const username = readMyBaseProfileFromCache(cache)?.username;
        const former = username ? findPinned(cache, username) : null;
        cache.batch({
          optimistic: false,
          update() {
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

/** The counts after one more vote. */
export const updateVotes = (votes: readonly Votes[] | null | undefined, isin: string) => {
  const known = votes ?? [];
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
            // A list that came before this answer has counted it.
            votes: (votes: readonly Votes[] | null, { readField }) =>
              readField('profile_vote') === isin ? votes : updateVotes(votes, isin),
          });
        }
        return incoming;
      },
    },
  },
} satisfies CacheResolvers;
