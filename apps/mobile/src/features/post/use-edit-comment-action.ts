import type { FullCommentFragment } from '@korvane/activities';
import { parseTextFromApi } from '@korvane/delta';
import { useCommentFormContext } from '../../components/comments/comment-form-context';
import { beginEdit } from './comment-form/corrections';

/** Returns a function that opens a comment in the page's form to edit it. */
export const useEditCommentAction = () => {
  const { focus, handleChange } = useCommentFormContext();
  return ({ id, message }: FullCommentFragment) => {
    handleChange(beginEdit(id, parseTextFromApi(message ?? '')));
    focus();
  };
};
