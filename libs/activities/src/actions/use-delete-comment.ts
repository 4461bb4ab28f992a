import {
  deleteOnce,
  reportRevertedChange,
  showExpected,
  takeTurn,
  useQueryClient,
} from '@korvane/query';
import { Analytics, EVENTS } from '@korvane/utils';
import { DELETE_COMMENT } from '../documents/comments';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface DeleteOptions {
  comment: { id: number; message?: string | null };
  /** The first comment of the thread, for a reply. */
  rootParent?: number;
}

/**
 * Deletes a comment. It disappears at once, and comes back when the server refuses the deletion.
 */
export const useDeleteComment = ({ comment, rootParent }: DeleteOptions) => {
  const client = useQueryClient();
  const { id } = comment;
  return async () => {
    Analytics.log(EVENTS.COMMENT_DELETED, getCommentAnalyticAttributes(comment));
    // Only the cache rules read `params`. They aren't sent.
    const deletion = {
      mutation: DELETE_COMMENT,
      variables: { id, params: { rootParent, since: Date.now() } },
      result: { deleteComment: '' },
    };
    const hideExpected = showExpected(client.getCache(), deletion);
    const outcome = takeTurn(client, { records: [`ActivityComment:${id}`] }, () =>
      deleteOnce(client, deletion),
    );
    // `reportRevertedChange` has shown the error.
    await reportRevertedChange(outcome).catch(() => {});
    hideExpected();
  };
};
