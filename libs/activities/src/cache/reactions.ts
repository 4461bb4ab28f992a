import { CommunityEntity, getCacheIdByContentType } from '@korvane/profile';
import {
  type ApolloCache,
  type CacheResolvers,
  DataIds,
  getBaseQueryResolver,
  type QueryClientCache,
} from '@korvane/query';
import { graphql } from '../generated';
import {
  addReact,
  getSelfReaction,
  type OwnReactions,
  type ReactionCount,
  removeReact,
} from '../vocabulary/reactions';

const ACTIVITY_ID = graphql(`
  fragment ActivityId on Activity {
    id
    code
  }
`);

/** Finds the code of a post, because reactions refer to posts by id and the cache by code. */
export const getActivityCodeById = (cache: ApolloCache, id: number) =>
  (cache as QueryClientCache).readFragmentWhere({
    fragment: ACTIVITY_ID,
    fragmentName: 'ActivityId',
    filter: { id },
  })[0]?.code;

interface Payload {
  content_type: string;
  object_id: number;
  reaction_type: string;
}

/** The cache id of the post or comment that a reaction belongs to. */
const findTarget = (cache: ApolloCache, content_type: string, id: number) => {
  const isPost = content_type === CommunityEntity.ACTIVITY;
  if (!isPost && content_type !== CommunityEntity.COMMENT) return undefined;
  const key = isPost ? getActivityCodeById(cache, id) : id;
  return key === undefined ? undefined : getCacheIdByContentType(content_type, key);
};

const OWN_ACTIVITY_REACTIONS = graphql(`
  fragment OwnActivityReactions on Activity {
    profile_reactions {
      reaction_type
    }
  }
`);
const OWN_COMMENT_REACTIONS = graphql(`
  fragment OwnCommentReactions on ActivityComment {
    profile_reactions {
      reaction_type
    }
  }
`);

/** The signed-in member's reaction as it is shown, including one that isn't answered yet. */
export const readOwnReactions = (cache: ApolloCache, content_type: string, object_id: number) => {
  const target = findTarget(cache, content_type, object_id);
  if (!target) return undefined;
  const id = cache.identify({ __typename: target.__typename, ...target.keyFields });
  const isPost = content_type === CommunityEntity.ACTIVITY;
  const fragment = isPost ? OWN_ACTIVITY_REACTIONS : OWN_COMMENT_REACTIONS;
  return cache.readFragment({ fragment, id }, true)?.profile_reactions;
};

/**
 * Removes the lists of reactions from the cache, so that they are loaded again when they are
 * opened.
 */
export const forgetReactionLists = (cache: ApolloCache, content_type: string) => {
  const isPost = content_type === CommunityEntity.ACTIVITY;
  const fieldName = isPost ? 'getActivityReactions' : 'getCommentReactions';
  cache.evict({ id: DataIds.ROOT_QUERY, fieldName });
};

const changeTarget = (
  cache: ApolloCache,
  { content_type, object_id }: Payload,
  fields: Parameters<QueryClientCache['safeModify']>[0]['fields'],
) => {
  const target = findTarget(cache, content_type, object_id);
  if (target) (cache as QueryClientCache).safeModify({ ...target, fields });
};

const PAGING = ['limit', 'offset'];
const ONCE = { uniqBy: '__ref' };

export const reactionsCacheResolvers = {
  queries: {
    // New reactions move others to the next page, where they appear again.
    getActivityReactions: getBaseQueryResolver('getActivityReactions', PAGING, ONCE),
    getCommentReactions: getBaseQueryResolver('getCommentReactions', PAGING, ONCE),
  },
  mutations: {
    createReaction: {
      merge(_, incoming, { args, cache }) {
        const payload: Payload | undefined = args?.payload;
        if (!payload) return incoming;
        const { reaction_type } = payload;
        changeTarget(cache, payload, {
          reactions: (counts: readonly ReactionCount[] | null, { readField }) =>
            addReact(counts ?? [], {
              reaction: reaction_type,
              // The reaction before this change.
              reactionToReplace: getSelfReaction(readField<OwnReactions>('profile_reactions'))
                ?.reaction_type,
            }),
          profile_reactions: () => [{ ...incoming, reaction_type }],
        });
        return incoming;
      },
    },
    deleteReactionByContent: {
      merge(_, incoming, { args, cache }) {
        const payload: Payload | undefined = args?.payload;
        if (payload) {
          changeTarget(cache, payload, {
            reactions(counts: readonly ReactionCount[] | null, { readField }) {
              const own = readField<OwnReactions>('profile_reactions');
              // If the previous change was refused, the cache holds another reaction. If a new list
              // has arrived first, it holds none.
              const reaction = own ? getSelfReaction(own)?.reaction_type : payload.reaction_type;
              return reaction ? removeReact(counts ?? [], { reaction }) : counts;
            },
            profile_reactions: () => [],
          });
        }
        return incoming;
      },
    },
  },
} satisfies CacheResolvers;
