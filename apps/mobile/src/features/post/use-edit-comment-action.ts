import type { FullCommentFragment } from '@korvane/activities';
import { parseTextFromApi } from '@korvane/delta';
import { useCommentFormContext } from '../../components/comments/comment-form-context';
import { beginEdit } from './comment-form/corrections';

/** Gives a function that puts a comment into the page's form, to be corrected. */
export const useEditCommentAction = () => {
  const { focus, handleChange } = useCommentFormContext();
  return ({ id, message }: FullCommentFragment) => {
    handleChange(beginEdit(id, parseTextFromApi(message ?? '')));
    focus();
  };
};
