import type { ApolloCache } from '@korvane/query';
import type { CommentParams } from '../actions/use-comment-create';
import type { CreateCommentMutation, FullCommentFragment } from '../generated';

interface AddedComment {
  cache: ApolloCache;
  comment: FullCommentFragment;
  activityCode: string;
  parentCommentId?: number;
  rootParentCommentId?: number;
  languages?: string[];
}

interface Payload {
  activity: string;
  parent?: number;
}

/**
 * Creates the `update` function of the mutation that creates a comment. It calls `onAdd` with the
 * comment and the variables that identify its lists.
 */
export const getAddCommentCacheUpdater =
  (onAdd: (added: AddedComment) => void) =>
  (
    cache: ApolloCache,
    { data }: { data?: CreateCommentMutation | null },
    { variables = {} }: { variables?: Record<string, unknown> },
  ) => {
    if (!data?.comment) return;
    const { activity, parent } = variables.payload as Payload;
    const { rootParent, languages }: CommentParams = variables.params ?? {};
    onAdd({
      cache,
      comment: data.comment,
      activityCode: activity,
      parentCommentId: parent,
      rootParentCommentId: rootParent,
      languages,
    });
  };
