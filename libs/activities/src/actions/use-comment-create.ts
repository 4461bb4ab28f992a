import { type ApolloCache, DataIds, useMutation, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS, Toast, useOneAtATime } from '@korvane/utils';
import { CREATE_COMMENT } from '../documents/comments';
import type { CreateCommentMutation, FullCommentFragment } from '../generated';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';
import { findSentComment } from './find-sent-comment';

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

/** What is remembered of a text, so that it is there once although it is sent again. */
interface Remembered {
  /** By it the API may know a text that it was sent before. */
  key?: string;
  /** When it was sent for the first time; none if it never was. */
  since?: number;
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
  const client = useQueryClient();

  const send = async (message: string, { key, since }: Remembered) => {
    const payload = { message, parent: parentId ?? commentId, activity: activityCode };
    const params: CommentParams = { rootParent: rootParentId, languages };
    const variables = { payload, params };
    const root = rootParentId ?? payload.parent;
    const found = since && (await findSentComment(client, { payload, root, since }));
    if (found) {
      const cache = client.getCache();
      const data = { comment: found };
      const dataId = DataIds.ROOT_MUTATION;
      cache.write({ dataId, query: CREATE_COMMENT, variables, result: data });
      update?.(cache, { data }, { variables });
    }
    const context = { idempotencyKey: key };
    const comment = found || (await create({ variables, update, context })).data?.comment;
    if (!comment) return;
    Analytics.log(EVENTS.COMMENT_CREATED, getCommentAnalyticAttributes(comment, parentId));
    trackHashtagUsed(comment.tags?.map(({ name }) => name) ?? [], 'comment');
    onAfterCreate?.(comment);
  };
  const handleCreateComment = (message: string, remembered: Remembered = {}) =>
    alone(async () => {
      if (!message) return;
      onBeforeCreate?.();
      // After a failure the text stays where it was written.
      await send(message, remembered).catch(() => Toast.error());
    });
  return { loading, handleCreateComment };
};
