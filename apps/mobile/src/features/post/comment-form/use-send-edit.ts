import { useCommentEdit } from '@korvane/activities';
import { parseTextFromApi, parseTextToApi } from '@korvane/delta';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useRef } from 'react';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { fetchComment } from '../../../components/comments/fetch-comment';
import { useReplaceQuestion } from '../../../hooks/use-replace-question';
import { useNavigation } from '../../../navigation/use-navigation';
import { isUnchanged, keepCorrection, readCorrection } from './corrections';
import { continueDraft } from './drafts';
import { showAtOnce } from './show-at-once';

/**
 * Saves the form's text as an edit of a comment. Asks before it replaces what others have written
 * meanwhile. `code` is the post's.
 */
export const useSendEdit = (code: string) => {
  const { formState, handleChange } = useCommentFormContext();
  const { editCommentId: id = 0, known = [], message } = formState;
  const client = useQueryClient();
  const { t } = useTranslation();
  const { isFocused } = useNavigation();

  const endEdit = () => {
    // Text typed in the meantime stays in the form, and so does the text of another comment.
    if (readCorrection(id) === message) keepCorrection(id, { message: '' });
    showAtOnce(() =>
      handleChange((form) =>
        form.editCommentId === id && form.message === message
          ? continueDraft({ code, parent: form.parent })
          : {},
      ),
    );
  };
  const { handleEditComment, loading } = useCommentEdit({ commentId: id, onAfterEdit: endEdit });

  /** Sends the text that the question is about. The form may already show another comment. */
  const replace = useRef(() => {});
  const [question, ask] = useReplaceQuestion({ accept: () => replace.current() });

  const send = () => {
    const text = parseTextToApi(message);
    // The server may store this text although its answer is lost.
    const withSent = [...known, message];
    keepCorrection(id, { known: withSent, message });
    handleChange({ known: withSent });
    return handleEditComment(text, async () => {
      const comment = await fetchComment(client, id);
      const newest = parseTextFromApi(comment?.message ?? text).trim();
      if (withSent.some((one) => one.trim() === newest)) return true;
      replace.current = () => handleEditComment(text);
      if (isUnchanged(formState)) endEdit();
      else if (isFocused()) ask();
      // The text is kept for the next edit.
      else Toast.error({ text: t('activities:replace_text_description') });
      return false;
    });
  };
  return { loading, question, send };
};
