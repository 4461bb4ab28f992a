import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldMergeFunction,
  getBaseQueryResolver,
  gql,
  type OperationVariables,
} from '@korvane/query';
import {
  AVATAR_THUMBNAILS_CONFIGS,
  BACKGROUND_THUMBNAILS_CONFIGS,
  type Thumbnail,
} from '@korvane/thumbnails';
import { toMerged } from 'es-toolkit/object';
import { GET_PROFILE_DETAILS } from '../documents/profiles';
import { readMyBaseProfileFromCache } from '../own/own-profile';
import { safeModifyProfileByUsername } from './cached-profiles';

const GET_MY_ID = gql`
  query {
    profile: getMyProfile {
      id
    }
  }
`;

const PAGING = ['offset', 'limit'];
const ONCE = { uniqBy: '__ref' };

type Item = { isin: string };
type Items = readonly Item[] | null;
type Dashboard = { positions?: Items } | null;

type MergeObjects = FieldFunctionOptions['mergeObjects'];

/**
 * The new answer decides which items the list has. Fields that it doesn't contain keep their cached
 * values, so that a query for names alone doesn't remove the prices that another component shows.
 */
const joinItems = (existing: Items | undefined, incoming: Items, mergeObjects: MergeObjects) => {
  const held = new Map(existing?.map((item) => [item.isin, item]));
  return (
    incoming?.map((item) => {
      const heldItem = held.get(item.isin);
      return heldItem ? mergeObjects(heldItem, item) : item;
    }) ?? incoming
  );
};

const joinWatchlists: FieldMergeFunction<Items> = (existing, incoming, { mergeObjects }) =>
  joinItems(existing, incoming, mergeObjects);

const joinDashboards: FieldMergeFunction<Dashboard> = (existing, incoming, { mergeObjects }) =>
  incoming && {
    ...existing,
    ...incoming,
    ...(incoming.positions && {
      positions: joinItems(existing?.positions, incoming.positions, mergeObjects),
    }),
  };

type Pictures = readonly Thumbnail[] | null;

/**
 * Keeps cached fields of the same picture, because components that show them would request them
 * again.
 */
const joinPictures: FieldMergeFunction<Pictures> = (existing, incoming) =>
  incoming?.map((picture, place) => {
    const held = existing?.[place];
    return held?.url === picture.url ? toMerged(held, picture) : picture;
  }) ?? incoming;

/** The small pictures that all components show. A missing picture is null. */
const readThumbnail = (_: unknown, { readField }: FieldFunctionOptions) => {
  const read = (fieldName: string, configs: readonly object[]) => ({
    small: readField<readonly object[]>({ fieldName, args: { configs } })?.[0] ?? null,
    big: null,
  });
  return {
    avatar: read('avatarThumbnails', AVATAR_THUMBNAILS_CONFIGS),
    background: read('backgroundThumbnails', BACKGROUND_THUMBNAILS_CONFIGS),
  };
};

const removePicture = (fieldName: string) => ({
  merge(_: unknown, incoming: unknown, { args, cache }: FieldFunctionOptions) {
    const username = String(args?.username ?? '');
    safeModifyProfileByUsername({ cache, username, fields: { [fieldName]: () => [] } });
    return incoming;
  },
});

const isRenamed = (variables: OperationVariables = {}) =>
  Boolean(variables.profile?.username) && variables.profile.username !== variables.username;

export const profileCacheResolvers = {
  queries: {
    getProfiles: getBaseQueryResolver('getProfiles', PAGING, ONCE),
    mutualProfiles: getBaseQueryResolver('mutualProfiles', PAGING, ONCE),
    getFollowSuggestions: getBaseQueryResolver('getFollowSuggestions', PAGING, ONCE),
    checkUsername: {
      keyArgs: ['username'],
      merge: (_, incoming, { args, cache }) => ({
        ...incoming,
        exists: Boolean(incoming?.exists),
        valid: Boolean(incoming?.valid),
        same: readMyBaseProfileFromCache(cache)?.username === args?.username,
      }),
    },
  },
  mutations: {
    createProfile: {
      merge(_, incoming, { cache, readField }) {
        const id = readField('id', incoming);
        if (id)
          cache.writeQuery({ query: GET_MY_ID, data: { profile: { __typename: 'Profile', id } } });
        return incoming;
      },
    },
    updateProfile: {
      merge(_, incoming, { cache, variables }) {
        if (isRenamed(variables)) {
          const details = cache.readQuery({
            query: GET_PROFILE_DETAILS,
            variables: { username: variables?.username },
          });
          const username = variables?.profile.username;
          if (details?.profile) {
            cache.writeQuery({
              query: GET_PROFILE_DETAILS,
              variables: { username },
              data: { profile: { ...details.profile, username } },
            });
          }
        }
        return incoming;
      },
    },
    deleteProfileAvatar: removePicture('avatarThumbnails'),
    deleteProfileBackground: removePicture('backgroundThumbnails'),
  },
  types: {
    // `merge` above sets it when the answer is stored, but the client reads the field before that.
    CheckUserNameResponse: { fields: { same: { read: (same = false) => same } } },
    Profile: {
      merge: true,
      fields: {
        aggregatedDashboard: { merge: joinDashboards },
        avatarThumbnails: { merge: joinPictures },
        backgroundThumbnails: { merge: joinPictures },
        thumbnail: { read: readThumbnail },
        watchlist: { merge: joinWatchlists },
      },
    },
  },
} satisfies CacheResolvers;
