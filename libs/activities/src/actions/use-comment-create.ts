import { getRefusalText } from '@korvane/profile';
import { type ApolloCache, DataIds, useMutation, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS, Toast, useOneAtATime } from '@korvane/utils';
import { CREATE_COMMENT } from '../documents/comments';
import type { CreateCommentMutation, FullCommentFragment } from '../generated';
import { trackHashtagUsed } from './activity-attributes';
import { getCommentAnalyticAttributes } from './comment-attributes';
import { findSentComment } from './find-sent-comment';

/** Variables that only the cache rules read. They aren't sent. */
export interface CommentParams {
  /** The first comment of the thread. */
  rootParent?: number;
  /** The user's feed languages. */
  languages?: string[];
  /** The time at which the change was first sent, in milliseconds. */
  since?: number;
}

type Result = { data?: CreateCommentMutation | null };
type Options = { variables?: Record<string, unknown> };

interface CreateOptions {
  activityCode: string;
  /** The parent when there is no `parentId`. */
  commentId?: number;
  parentId?: number;
  rootParentId?: number;
  languages?: string[];
  onBeforeCreate?: () => void;
  onAfterCreate?: (comment: FullCommentFragment) => void;
  /** Adds the new comment to the lists on the screen. */
  update?: (cache: ApolloCache, result: Result, options: Options) => void;
}

/** Data of earlier attempts, so that a comment that is sent again isn't created twice. */
interface Remembered {
  /** The idempotency key of the comment. */
  key?: string;
  /** The time of the first attempt in milliseconds, if there was one. */
  since?: number;
}

/** Creates comments, one at a time. */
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
    const root = rootParentId ?? payload.parent;
    const found = since && (await findSentComment(client, { payload, root, since }));
    const params: CommentParams = {
      rootParent: rootParentId,
      languages,
      since: found ? since : Date.now(),
    };
    const variables = { payload, params };
    if (found) {
      const cache = client.getCache();
      const data = { comment: found };
      const dataId = DataIds.ROOT_MUTATION;
      cache.write({ dataId, query: CREATE_COMMENT, variables, result: data });
      update?.(cache, { data }, { variables });
    }
    const context = { idempotencyKey: key, changesOtherQueries: true };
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
      // After a failure, the text stays in the input.
      await send(message, remembered).catch((error) =>
        Toast.error({ text: getRefusalText(error) }),
      );
    });
  return { loading, handleCreateComment };
};
