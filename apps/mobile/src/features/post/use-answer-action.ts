import type { FullCommentFragment } from '@korvane/activities';
import { useCommentFormContext } from '../../components/comments/comment-form-context';
import { getInitialCommentFormMessage } from '../../components/comments/initial-message';
import { continueDraft } from './comment-form/drafts';

/** Returns a function that starts an answer in the page's form, or continues its draft. */
export const useAnswerAction = () => {
  const { focus, handleChange } = useCommentFormContext();
  return ({ activity: code, id: parent, profile }: FullCommentFragment) => {
    const mention = getInitialCommentFormMessage(profile?.username ?? '');
    handleChange(continueDraft({ code, parent }, mention));
    focus();
  };
};
