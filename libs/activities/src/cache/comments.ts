import { excludeQueryVariables } from '@korvane/gql';
import {
  type ApolloCache,
  addToCount,
  type CacheResolvers,
  COUNT,
  continuousBiDirectionalPaginator,
  type FieldMergeFunction,
  type QueryClientCache,
  type Reference,
} from '@korvane/query';
import type { CommentParams } from '../actions/use-comment-create';
import { warnIfRequiredRootParentMissing } from './comment-roots';
import { modifyCommentsCounter } from './comments-counter';

const REPLACED = { merge: false } as const;

interface CommentList {
  results?: readonly Reference[];
  /** Comments that the application has added and no page contains yet. The API lists them last. */
  written?: readonly Reference[];
}

/**
 * Adds pages at either end of the list. Comments that the application has added are remembered,
 * because counting them would make the next page start too late and leave out others.
 */
const joinComments: FieldMergeFunction = (existing, incoming, options) => {
  const joined = continuousBiDirectionalPaginator(existing, incoming, options);
  if (!existing || !incoming?.results) return joined;
  const { results = [], written = [] }: CommentList = existing;
  const isPage = options.args?.offset !== undefined;
  return {
    ...joined,
    written: isPage
      ? without(written, incoming.results)
      : [...written, ...without(incoming.results, results)],
  };
};

const without = (comments: readonly Reference[], others: readonly Reference[]) => {
  const ids = new Set(others.map(({ __ref }) => __ref));
  return comments.filter(({ __ref }) => !ids.has(__ref));
};

export const commentCacheResolvers = {
  queries: {
    getComments: {
      keyArgs: excludeQueryVariables('getComments', ['limit', 'offset']),
      merge: joinComments,
    },
  },
  mutations: {
    createComment: {
      merge(_, incoming, { args, cache, isReference, readField, variables }) {
        // The cache also calls this with a plain object, before the comment is stored.
        if (!isReference(incoming)) return incoming;
        const commentId = readField<number>('id', incoming);
        const { rootParent, since }: CommentParams = variables?.params ?? {};
        const context = `comment ${commentId} creation mutation cache updater`;
        warnIfRequiredRootParentMissing({ cache, context, commentId, rootParent });
        const { activity, parent } = args?.payload ?? {};
        modifyCommentsCounter(cache, {
          updater: addToCount(1, since),
          parent,
          rootParent,
          activity,
        });
        return incoming;
      },
    },
    deleteComment: {
      merge(_, incoming, { cache, readField, toReference, variables }) {
        if (!variables) return incoming;
        const { id, params } = variables;
        const { rootParent, since }: CommentParams = params ?? {};
        const context = `comment ${id} deletion mutation cache updater`;
        warnIfRequiredRootParentMissing({ cache, context, commentId: id, rootParent });
        const comment = toReference({ __typename: 'ActivityComment', id });
        const activity = readField<string>('activity', comment);
        // A comment that isn't cached isn't included in the counts.
        if (!activity) return incoming;
        const parent = readField<number>('parent', comment);
        const hasReplies = Boolean(readField('count_children', comment));
        cache.batch({
          optimistic: false,
          update() {
            modifyCommentsCounter(cache, {
              updater: addToCount(-1, since),
              parent,
              rootParent,
              activity,
            });
            if (hasReplies) emptyComment(cache, id);
            else removeComment(cache, comment);
          },
        });
        return incoming;
      },
    },
    updateComment: {
      merge(_, incoming, { args, cache }) {
        // The translation belongs to the former text.
        modifyComment(cache, args?.id, { translated: () => null });
        return incoming;
      },
    },
  },
  types: {
    Activity: { fields: { count_comments: COUNT, count_top_comments: COUNT } },
    ActivityComment: {
      fields: {
        count_children: COUNT,
        lightBlockDisabled: (stored = false) => stored,
        profile_reactions: REPLACED,
        reactions: REPLACED,
      },
    },
    ActivityCommentListResponse: {
      fields: {
        pointer: (stored = 0) => stored,
        nextOffset(_, { canRead, readField }) {
          const shown = readField<readonly Reference[]>('results') ?? [];
          const brought = without(shown, readField<readonly Reference[]>('written') ?? []);
          return (readField<number>('pointer') ?? 0) + brought.filter(canRead).length;
        },
        newComments(stored: readonly Reference[] = [], { readField }) {
          return without(stored, readField<readonly Reference[]>('results') ?? []);
        },
      },
    },
  },
} satisfies CacheResolvers;

/** Keeps the comment without its text, because its replies are shown below it. */
const emptyComment = (cache: ApolloCache, id: number) =>
  modifyComment(cache, id, { message: () => '', deleted: () => true });

const modifyComment = (cache: ApolloCache, id: number, fields: Record<string, () => unknown>) =>
  (cache as QueryClientCache).safeModify({
    __typename: 'ActivityComment',
    keyFields: { id },
    fields,
  });

const removeComment = (cache: ApolloCache, comment: Reference | undefined) => {
  cache.evict({ id: comment?.__ref });
  cache.gc();
};
