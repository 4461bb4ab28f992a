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

/** Reactions name a post by its id, which the cache doesn't know it by. */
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

/** The record that a reaction belongs to, if it is there. */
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

/** The signed-in person's reaction as it is shown, also before it was answered. */
export const readOwnReactions = (cache: ApolloCache, content_type: string, object_id: number) => {
  const target = findTarget(cache, content_type, object_id);
  if (!target) return undefined;
  const id = cache.identify({ __typename: target.__typename, ...target.keyFields });
  const isPost = content_type === CommunityEntity.ACTIVITY;
  const fragment = isPost ? OWN_ACTIVITY_REACTIONS : OWN_COMMENT_REACTIONS;
  return cache.readFragment({ fragment, id }, true)?.profile_reactions;
};

/** Who has reacted is asked for again when somebody wants to know. */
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
    // Whoever reacts meanwhile pushes others into the next page.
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
              // Before this change.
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
              // Another one is held if the one to take back was refused; none if a list came first.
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
