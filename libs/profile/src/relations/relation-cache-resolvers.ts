import {
  type ApolloCache,
  type CacheFilter,
  type CacheResolvers,
  COUNT,
  type FieldFunctionOptions,
  getBaseQueryResolver,
  type QueryClientCache,
  type Reference,
} from '@korvane/query';
import {
  getProfileById,
  getProfileIdFromReferenceWhere,
  safeModifyProfile,
} from '../cache/cached-profiles';
import { FOLLOW_STATUS } from '../vocabulary';
import { countFollow, type FollowKind } from './count-follow';
import type { Relations } from './relations';

/**
 * Functions of the activities package, which this package can't import. They update the numbers of
 * comments when a permanent block removes comments.
 */
export interface CommentCounting {
  findRootParentCommentId(cache: ApolloCache, id: number): number | undefined;
  modifyCommentsCounter(
    cache: ApolloCache,
    change: {
      updater: (count: number) => number;
      activity?: string | null;
      parent?: number | null;
      rootParent?: number | null;
    },
  ): void;
}

/** Variables that only these rules read. They aren't sent. */
interface Change {
  profileId?: number;
  /** Whether the change is shown before its answer arrives. */
  isExpected?: boolean;
  /** The relations when the change was sent. */
  former?: Relations;
}

const readChange = ({ variables }: FieldFunctionOptions): Change => variables ?? {};

const clear = () => null;

/** Counts don't include open or rejected requests. */
const isUncounted = (status: unknown) =>
  status === FOLLOW_STATUS.PENDING || status === FOLLOW_STATUS.REJECTED;

/**
 * Expected follows and blocks all have the same id, so their variables contain the profile's id.
 */
const findProfileId = (options: FieldFunctionOptions, filter: CacheFilter): number | undefined =>
  readChange(options).profileId ??
  getProfileIdFromReferenceWhere({
    cache: options.cache,
    filter,
    readField: (fieldName, from) => options.readField(fieldName, from as Reference),
  });

/** The follow in one direction before the change. */
const readFormer = (options: FieldFunctionOptions, kind: FollowKind, id = -1) => {
  const fields = [`${kind} { status }`];
  const { former = getProfileById({ cache: options.cache, id, fields }) } = readChange(options);
  return former?.[kind] as Relations[FollowKind];
};

/** Removes a profile's posts from the feed of followed profiles. */
const leaveFeedOfFollowed = (cache: ApolloCache, id: number | undefined) =>
  (cache as QueryClientCache).safeQueryModify({
    fields: {
      getActivityFeed(feed, { readField, storeFieldName }) {
        if (!feed?.results || !storeFieldName.includes('"ordering":"follow"')) return feed;
        const isKept = (post: Reference) => readField('id', readField('profile', post)) !== id;
        return { ...feed, results: feed.results.filter(isKept) };
      },
    },
  });

export const createRelationCacheResolvers = (counting: CommentCounting) => {
  /** Removes the comments of a permanently blocked profile. */
  const manageHardBlock = (options: FieldFunctionOptions, profileId: number) => {
    const { readField } = options;
    const cache = options.cache as QueryClientCache;
    const isHard = (blocked: object | null) => blocked && { ...blocked, is_hard: true };
    safeModifyProfile({ cache, id: profileId, fields: { blocked: isHard } });
    const comments = cache.findReferencesWhere({
      __typename: 'ActivityComment',
      filter: { profile: { id: profileId } },
    });
    // Counts all comments before any is removed, because a thread is found through its comments.
    const changes = comments.map((comment) => ({
      updater: (count: number) => count - 1,
      activity: readField<string>('activity', comment),
      parent: readField<number>('parent', comment),
      rootParent: counting.findRootParentCommentId(cache, readField<number>('id', comment) ?? 0),
    }));
    for (const change of changes) counting.modifyCommentsCounter(cache, change);
    // Replies of other members to a removed comment can't be reached any more.
    for (const comment of comments) {
      const answers = readField<number>('count_children', comment);
      if (!answers || readField('parent', comment)) continue;
      counting.modifyCommentsCounter(cache, {
        updater: (count) => count - answers,
        activity: readField<string>('activity', comment),
        parent: readField<number>('id', comment),
      });
    }
    for (const { __ref: id } of comments) cache.evict({ id });
    // An expected change can still be refused, and its removed records are needed then.
    if (!readChange(options).isExpected) cache.gc();
  };

  return {
    queries: {
      getBlockedProfiles: getBaseQueryResolver('getBlockedProfiles', ['offset', 'limit']),
    },
    mutations: {
      createBlockedProfile: {
        merge(_, incoming, options) {
          const { args, cache, readField } = options;
          const { is_hard: isHard, profile: id } = args?.payload ?? {};
          const blocked = {
            __typename: 'BlockedProfileNested',
            id: readField('id', incoming),
            created: readField('created', incoming),
            is_hard: readField('is_hard', incoming),
          };
          for (const kind of ['following', 'subscribing'] as const) {
            const former = readFormer(options, kind, id);
            if (former && !isUncounted(former.status)) countFollow(options, id, kind, -1);
          }
          safeModifyProfile({
            cache,
            id,
            fields: {
              blocked: (current) => (incoming ? blocked : current),
              following: clear,
              subscribing: clear,
            },
          });
          leaveFeedOfFollowed(cache, id);
          if (isHard) manageHardBlock(options, id);
          // Makes the lists of blocked profiles load again.
          if (!readChange(options).isExpected)
            cache.evict({ id: 'ROOT_QUERY', fieldName: 'getBlockedProfiles' });
          return incoming;
        },
      },
      deleteBlockedProfile: {
        merge(_, incoming, options) {
          const id = findProfileId(options, { blocked: { id: options.args?.id } });
          safeModifyProfile({ cache: options.cache, id, fields: { blocked: clear } });
          return incoming;
        },
      },
      updateBlockedProfile: {
        merge(_, incoming, options) {
          const { args } = options;
          const id = findProfileId(options, { blocked: { id: args?.id } });
          if (id !== undefined && args?.payload.is_hard) manageHardBlock(options, id);
          return incoming;
        },
      },
      createdFollower: {
        merge(_, incoming, options) {
          const { args, cache, readField } = options;
          const id = args?.payload.followee;
          const status = readField('status', incoming);
          // A refused unfollow restores a follow that is already counted.
          const former = readFormer(options, 'following', id)?.status;
          const isNew = !former || isUncounted(former);
          if (!isUncounted(status) && isNew) countFollow(options, id, 'following', 1);
          const following = {
            __typename: 'ProfileFollowing',
            status,
            send_notification: readField('send_notification', incoming),
            subscription_id: readField('id', incoming),
          };
          if (incoming) safeModifyProfile({ cache, id, fields: { following: () => following } });
          return incoming;
        },
      },
      deleteFollower: {
        merge(_, incoming, options) {
          const { args, cache } = options;
          const id = findProfileId(options, { following: { subscription_id: args?.id } });
          if (!isUncounted(readFormer(options, 'following', id)?.status))
            countFollow(options, id, 'following', -1);
          safeModifyProfile({ cache, id, fields: { following: clear } });
          leaveFeedOfFollowed(cache, id);
          return incoming;
        },
      },
      updateFollower: {
        merge(_, incoming, options) {
          const { args, cache } = options;
          const id = findProfileId(options, { following: { subscription_id: args?.id } });
          const send_notification = Boolean(args?.payload.send_notification);
          safeModifyProfile({
            cache,
            id,
            fields: { following: (current) => current && { ...current, send_notification } },
          });
          return incoming;
        },
      },
      deleteSubscriber: {
        merge(_, incoming, options) {
          const { args, cache } = options;
          const id = findProfileId(options, { subscribing: { id: args?.id } });
          countFollow(options, id, 'subscribing', -1);
          safeModifyProfile({ cache, id, fields: { subscribing: clear } });
          return incoming;
        },
      },
    },
    types: {
      // These ids aren't unique, so the object is stored within its profile.
      BlockedProfileNested: { keyFields: false, merge: true },
      Profile: { fields: { followees_count: COUNT, followers_count: COUNT } },
      ProfileFollowing: { merge: true },
    },
  } satisfies CacheResolvers;
};
