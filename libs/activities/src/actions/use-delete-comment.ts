import { useQueryClient } from '@korvane/query';
import { changeInTurn } from '@korvane/settings';
import { Analytics, EVENTS, Logger, Toast } from '@korvane/utils';
import { DELETE_COMMENT, GET_COMMENT } from '../documents/comments';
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
    const variables = { id, params: { rootParent } };
    try {
      await changeInTurn(client, {
        mutation: DELETE_COMMENT,
        getVariables: () => variables,
        expected: { deleteComment: '' },
        query: GET_COMMENT,
        queryVariables: { id, languages: [], skipTranslated: true },
      });
    } catch (error) {
      Logger.error(error);
      Toast.error();
    }
  };
};
