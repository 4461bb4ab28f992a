import {
  type Delta,
  deltaToRenderTree,
  isDeltaValid,
  type RenderTree,
  tryTextToDelta,
} from '@korvane/delta';
import { excludeQueryVariables } from '@korvane/gql';
import { readMyBaseProfileFromCache } from '@korvane/profile';
import {
  type ApolloCache,
  type CacheResolvers,
  countHoles,
  type FieldFunctionOptions,
  type FieldMergeFunctionOptions,
  getBaseDeleteResolver,
  getSimplePaginator,
  isHasMore,
  numberFields,
  type Reference,
} from '@korvane/query';
import { getActivityThumbnails, type Thumbnail } from '@korvane/thumbnails';
import { MEDIA_THUMBNAILS_CONFIGS } from '../records/media';
import { leaveOutBlocked } from './blocked-authors';
import { modifyActivity } from './modify-activity';

const REPLACED = { merge: false } as const;

/** Joins pages of posts without duplicates. */
export const joinPages = getSimplePaginator({ uniqBy: '__ref' });

interface PostList {
  results?: readonly Reference[];
  hasMore?: boolean;
  /**
   * The end of the last requested page. Posts that the server sent twice count too, because new
   * posts had moved them to the next page.
   */
  end?: number;
}

type Paging = { offset?: number; limit?: number } | null;

/** Whether a page was requested before the list started again. Adding it would leave a gap. */
export const isLatePage = (list: PostList | undefined, args: Paging) =>
  list?.end !== undefined && (args?.offset ?? 0) > Math.max(list.end, list.results?.length ?? 0);

export const getListState = (
  list: PostList | undefined,
  { length }: readonly Reference[],
  options: FieldMergeFunctionOptions,
) => {
  const args: Paging = options.args;
  const isReceived = args?.limit != null || !list;
  return {
    end: (args?.offset ?? 0) + length,
    // Without a limit, the list was written by the application, not received from the server.
    hasMore: isReceived ? isHasMore(length + countHoles(options), args?.limit) : list.hasMore,
  };
};

/**
 * Replaces the top and keeps the posts below it, so that the reader doesn't lose the place. If there
 * may be more new posts than one page contains, the list starts again, because it would have a gap.
 */
const renewTop = (
  held: PostList,
  incoming: PostList,
  options: FieldMergeFunctionOptions,
): PostList => {
  const page = incoming.results ?? [];
  const known = new Set(page.map(({ __ref }) => __ref));
  const shown = held.results ?? [];
  const places = new Map(shown.map(({ __ref }, place) => [__ref, place]));
  // The last post of the page tells where it ends in the list: the first ones may have moved up,
  // because they were bookmarked again.
  const lastKnown = page.reduce((place, { __ref }) => places.get(__ref) ?? place, -1);
  const state = getListState(undefined, page, options);
  if (!state.hasMore || lastKnown < 0) return { ...incoming, ...state };
  // Posts above that one which the page doesn't contain were deleted, or have moved down.
  const others = shown.slice(lastKnown + 1).filter(({ __ref }) => !known.has(__ref));
  const results = [...page, ...others];
  return {
    ...incoming,
    results,
    end: Math.max(held.end ?? 0, results.length),
    // In lists that aren't sorted by time, posts may also have been added at the end.
    hasMore: true,
  };
};

const isOwnBookmarks = (args: Record<string, unknown> | null, cache: ApolloCache) =>
  Boolean(args?.bookmark_profile) &&
  args?.bookmark_profile === readMyBaseProfileFromCache(cache)?.username;

/** Leaves out posts whose bookmark was removed. */
const leaveOutUnmarked = (
  { count, ...list }: PostList & { count?: number },
  readField: FieldFunctionOptions['readField'],
) => {
  const results = list.results?.filter((post) => readField('bookmarked', post) !== false) ?? [];
  const left = (list.results?.length ?? 0) - results.length;
  return { ...list, results, ...(count !== undefined && { count: count - left }) };
};

const trees = new WeakMap<Delta, RenderTree>();

/** Keeps the tree of each text, so that it isn't built again after every reaction to the post. */
const getRenderTree = (delta: unknown): RenderTree => {
  if (!isDeltaValid(delta)) return [];
  const tree = trees.get(delta) ?? deltaToRenderTree(delta);
  trees.set(delta, tree);
  return tree;
};

/** Posts older than the rich-text editor have only a plain description. */
const getDescriptionTree = (delta: unknown, description: unknown): RenderTree => {
  const isPlain = !isDeltaValid(delta) && typeof description === 'string' && description !== '';
  return getRenderTree(isPlain ? tryTextToDelta(description) : delta);
};

const changeMedia = (
  { cache }: Pick<FieldFunctionOptions, 'cache'>,
  code: unknown,
  change: (media: readonly Reference[]) => readonly Reference[],
) =>
  modifyActivity(cache, code, {
    media: (media: readonly Reference[] | null) => change(media ?? []),
  });

export const activityCacheResolvers = {
  queries: {
    getActivities: {
      keyArgs: excludeQueryVariables('getActivities', ['offset', 'limit']),
      merge(existing, incoming, options) {
        if (isLatePage(existing, options.args)) return existing;
        const held = existing ?? options.existingData;
        if (options.variables?.fromBackground && held?.results) {
          return incoming?.results ? renewTop(held, incoming, options) : held;
        }
        const list = joinPages(existing, incoming, options);
        // A query for the count alone doesn't tell whether there are more posts.
        if (!incoming?.results) return list;
        return { ...list, ...getListState(existing, incoming.results, options) };
      },
      read(stored, options) {
        const { args, cache, readField } = options;
        // Posts of members who aren't blocked permanently are only missing from the feed.
        const list = leaveOutBlocked(stored, options, { isPermanent: true });
        return list?.results && isOwnBookmarks(args, cache)
          ? leaveOutUnmarked(list, readField)
          : list;
      },
    },
    getActivity: {
      /** Opens a post from a list at once, unless the API has answered that it no longer exists. */
      read: (stored, { args, toReference }) =>
        stored === null ? null : toReference({ __typename: 'Activity', code: args?.code }),
    },
  },
  mutations: {
    createMediaActivity: {
      merge(_, incoming, { args, cache }) {
        if (incoming) changeMedia({ cache }, args?.payload?.activity, (all) => [...all, incoming]);
        return incoming;
      },
    },
    deleteMediaActivity: {
      merge(_, incoming, { args, cache, readField, variables }) {
        changeMedia({ cache }, variables?.activity, (media) =>
          media.filter((one) => readField('id', one) !== args?.id),
        );
        return incoming;
      },
    },
    deleteActivity: { merge: getBaseDeleteResolver('Activity') },
    updateActivity: {
      merge(_, incoming, { args, cache }) {
        if (args?.payload?.description_delta) {
          // The translation belongs to the former text.
          modifyActivity(cache, args.code, { translated: () => null });
        }
        return incoming;
      },
    },
  },
  types: {
    Activity: {
      keyFields: ['code'],
      merge: true,
      fields: {
        last_comments: REPLACED,
        profile_reactions: REPLACED,
        reactions: REPLACED,
        votes: REPLACED,
        deltaRenderTree: {
          read: (_, { readField }) =>
            getDescriptionTree(readField('description_delta'), readField('description')),
        },
        isAuthor: {
          read(_, { cache, readField }) {
            const id = readField('id', readField<Reference>('profile'));
            return id !== undefined && id === readMyBaseProfileFromCache(cache)?.id;
          },
        },
      },
    },
    ActivityGains: { fields: numberFields('relative') },
    ActivityListResponse: {
      fields: {
        collapsed: (stored = 0) => stored,
        hasMore: (stored = false) => stored,
      },
    },
    ActivityMedia: {
      fields: {
        thumbnail: {
          read(_, { readField }) {
            const thumbnails = readField<Thumbnail[]>({
              fieldName: 'thumbnails',
              args: { configs: MEDIA_THUMBNAILS_CONFIGS },
            });
            return thumbnails ? getActivityThumbnails(thumbnails) : {};
          },
        },
      },
    },
    ActivityTransaction: { fields: numberFields('price', 'units') },
    ActivityTranslatedContent: {
      fields: {
        translatedDeltaRenderTree: {
          read: (_, { readField }) => getRenderTree(readField('translated_content')),
        },
      },
    },
    ActivityVote: { fields: numberFields('count') },
  },
} satisfies CacheResolvers;
