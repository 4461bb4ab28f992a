import { type ApolloCache, useMutation } from '@korvane/query';
import { Analytics, EVENTS, Toast, useOneAtATime } from '@korvane/utils';
import { CREATE_COMMENT } from '../documents/comments';
import type { CreateCommentMutation, FullCommentFragment } from '../generated';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';

/** What the cache alone reads of a change of comments. */
export interface CommentParams {
  /** The comment that began the thread. */
  rootParent?: number;
  /** In which the person reads posts. */
  languages?: string[];
}

type Result = { data?: CreateCommentMutation | null };
type Options = { variables?: Record<string, unknown> };

interface CreateOptions {
  activityCode: string;
  /** What is answered when there is no parent. */
  commentId?: number;
  parentId?: number;
  rootParentId?: number;
  languages?: string[];
  onBeforeCreate?: () => void;
  onAfterCreate?: (comment: FullCommentFragment) => void;
  /** Puts the new comment into the lists that are shown. */
  update?: (cache: ApolloCache, result: Result, options: Options) => void;
}

/** Writes a comment, one at a time. */
export const useCommentCreate = ({
  activityCode,
  commentId,
  parentId,
  rootParentId,
  languages,
  onBeforeCreate,
  onAfterCreate,
  update,
}: CreateOptions) => {
  const [create, { loading }] = useMutation(CREATE_COMMENT);
  const alone = useOneAtATime();

  const send = async (message: string, idempotencyKey?: string) => {
    const payload = { message, parent: parentId ?? commentId, activity: activityCode };
    const params: CommentParams = { rootParent: rootParentId, languages };
    const variables = { payload, params };
    const { data } = await create({ variables, update, context: { idempotencyKey } });
    const comment = data?.comment;
    if (!comment) return;
    Analytics.log(EVENTS.COMMENT_CREATED, getCommentAnalyticAttributes(comment, parentId));
    trackHashtagUsed(comment.tags?.map(({ name }) => name) ?? [], 'comment');
    onAfterCreate?.(comment);
  };
  /** With a key, a text whose answer was lost can be sent again and is there once. */
  const handleCreateComment = (message: string, key?: string) =>
    alone(async () => {
      if (!message) return;
      onBeforeCreate?.();
      // After a failure the text stays where it was written.
      await send(message, key).catch(() => Toast.error());
    });
  return { loading, handleCreateComment };
};
