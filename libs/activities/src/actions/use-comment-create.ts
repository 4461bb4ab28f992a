import { getRefusalText } from '@korvane/profile';
import { type ApolloCache, DataIds, mayBeDone, useMutation, useQueryClient } from '@korvane/query';
import { Analytics, EVENTS, Logger, Toast, useOneAtATime } from '@korvane/utils';
import { CREATE_COMMENT, UPDATE_COMMENT } from '../documents/comments';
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
export interface CommentAttempts {
  /** The idempotency key of the text. */
  key?: string;
  /** The comments that existed before the first attempt: see `getKnownComments`. */
  known?: readonly string[];
  /** The time of the first attempt in milliseconds, if there was one. */
  since?: number;
  /** The texts that were sent. One of them may be published. */
  texts?: readonly string[];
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

  const send = async (message: string, { key, known, since, texts = [] }: CommentAttempts) => {
    const payload = { message, parent: parentId ?? commentId, activity: activityCode };
    const root = rootParentId ?? payload.parent;
    const start = since ?? Date.now();
    const sent = { known, payload, root, since: start, texts: [...texts, message] };
    const getVariables = (time: number) => {
      const params: CommentParams = { rootParent: rootParentId, languages, since: time };
      return { payload, params };
    };
    /** Changes the cache as the lost answer would have done. */
    const add = (comment: FullCommentFragment) => {
      const cache = client.getCache();
      const variables = getVariables(start);
      const data = { comment };
      const dataId = DataIds.ROOT_MUTATION;
      cache.write({ dataId, query: CREATE_COMMENT, variables, result: data });
      update?.(cache, { data }, { variables });
      return comment;
    };
    const publish = async () => {
      const earlier = since && (await findSentComment(client, sent));
      if (!earlier) {
        const context = { idempotencyKey: key, changesOtherQueries: true };
        const options = { variables: getVariables(Date.now()), update, context };
        return (await create(options)).data?.comment;
      }
      if (earlier.message === message.trim()) return add(earlier);
      const variables = { id: earlier.id, payload: { message } };
      const { data } = await client.mutate(UPDATE_COMMENT, { variables });
      return add({ ...earlier, ...data?.comment });
    };
    const comment = await publish().catch(async (error) => {
      const found = mayBeDone(error)
        ? await findSentComment(client, sent).catch(Logger.error)
        : undefined;
      if (found?.message !== message.trim()) throw error;
      return add(found);
    });
    if (!comment) return;
    Analytics.log(EVENTS.COMMENT_CREATED, getCommentAnalyticAttributes(comment, parentId));
    trackHashtagUsed(comment.tags?.map(({ name }) => name) ?? [], 'comment');
    onAfterCreate?.(comment);
  };
  const handleCreateComment = (message: string, remembered: CommentAttempts = {}) =>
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
