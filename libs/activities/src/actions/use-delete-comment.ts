import {
  deleteOnce,
  reportRevertedChange,
  showExpected,
  takeTurn,
  useQueryClient,
} from '@korvane/query';
import { userFeedLanguagesSelector } from '@korvane/settings';
import { Analytics, EVENTS } from '@korvane/utils';
import { GET_ACTIVITY } from '../documents/activities';
import { DELETE_COMMENT } from '../documents/comments';
import { getCommentAnalyticAttributes } from './comment-attributes';

interface DeleteOptions {
  comment: { id: number; activity?: string | null; message?: string | null };
  /** The first comment of the thread, for a reply. */
  rootParent?: number;
}

/**
 * Deletes a comment. It disappears at once, and comes back when the server refuses the deletion.
 */
export const useDeleteComment = ({ comment, rootParent }: DeleteOptions) => {
  const client = useQueryClient();
  const { activity: code, id } = comment;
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
    // Lists show the latest comment below a post. If none is left, the API knows the next one.
    const variables = { code: code ?? '', languages: userFeedLanguagesSelector(client) };
    const post = client.readQuery({ query: GET_ACTIVITY, variables })?.activity;
    if (!post?.count_top_comments || post.last_comments?.some(({ deleted }) => !deleted)) return;
    await client.query(GET_ACTIVITY, { fetchPolicy: 'network-only', variables }).catch(() => {});
  };
};
