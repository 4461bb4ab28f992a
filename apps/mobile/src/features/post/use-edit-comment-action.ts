import type { FullCommentFragment } from '@korvane/activities';
import { parseTextFromApi } from '@korvane/delta';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useCommentFormContext } from '../../components/comments/comment-form-context';
import { fetchComment } from '../../components/comments/fetch-comment';
import { beginEdit } from './comment-form/corrections';

/** Returns a function that opens a comment in the page's form to edit it. */
export const useEditCommentAction = () => {
  const client = useQueryClient();
  const { focus, handleChange } = useCommentFormContext();
  return async ({ id, message }: FullCommentFragment) => {
    const known = parseTextFromApi(message ?? '');
    handleChange(beginEdit(id, known));
    focus();
    // Another device may have changed the comment since. What was typed here stays.
    const comment = await fetchComment(client, id).catch((error) => Logger.error(error));
    const newest = parseTextFromApi(comment?.message ?? message ?? '');
    handleChange((form) =>
      form.editCommentId === id && form.message === known ? beginEdit(id, newest) : {},
    );
  };
};
