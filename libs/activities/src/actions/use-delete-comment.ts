import { deleteOnce, showExpected, tellWhenTakenBack, useQueryClient } from '@korvane/query';
import { takeTurn } from '@korvane/settings';
import { Analytics, EVENTS } from '@korvane/utils';
import { DELETE_COMMENT } from '../documents/comments';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface DeleteOptions {
  comment: { id: number; message?: string | null };
  /** The comment that began the thread, of a reply. */
  rootParent?: number;
}

/** Takes a comment away at once; it comes back when that is refused. */
export const useDeleteComment = ({ comment, rootParent }: DeleteOptions) => {
  const client = useQueryClient();
  const { id } = comment;
  return async () => {
    Analytics.log(EVENTS.COMMENT_DELETED, getCommentAnalyticAttributes(comment));
    // The cache reads the parameters; the API has never heard of them.
    const deletion = {
      mutation: DELETE_COMMENT,
      variables: { id, params: { rootParent } },
      result: { deleteComment: '' },
    };
    const hideExpected = showExpected(client.getCache(), deletion);
    const outcome = takeTurn(client, { records: [`ActivityComment:${id}`] }, () =>
      deleteOnce(client, deletion),
    );
    // Whoever has deleted it is told by then.
    await tellWhenTakenBack(outcome).catch(() => {});
    hideExpected();
  };
};
