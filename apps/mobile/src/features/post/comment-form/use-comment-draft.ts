import { useState } from 'react';
import type { CommentFormState } from '../../../components/comments/comment-form-context';
import { useConfirmDraftForm } from '../../../components/comments/use-confirm-draft-form';
import { useAskBeforeClosing } from '../../../navigation/use-ask-before-closing';
import { useLeave, usePreventGoBack } from '../../../navigation/use-prevent-go-back';
import { readCorrection } from './corrections';
import { type CommentPlace, keepCommentDraft, readCommentDraft } from './drafts';

/**
 * Asks before the user leaves an unsent comment. Doesn't ask for edits, which are kept in memory,
 * nor while the comment is being sent, because it can't be discarded then.
 */
export const useCommentDraft = (
  place: CommentPlace,
  { editCommentId, message }: CommentFormState,
  isSending: boolean,
) => {
  const leave = useLeave();
  const isEdit = editCommentId !== undefined;
  // The mention with which an answer starts doesn't count as a change.
  const subject = isEdit ? undefined : `answer ${place.parent}`;
  const [start, setStart] = useState({ subject, message });
  if (start.subject !== subject) setStart({ subject, message });
  const isChanged = !isEdit && !isSending && message !== '' && message !== start.message;

  // Each letter is stored, but another window may have overwritten the draft.
  const isKept = () => readCommentDraft(place) === message;
  const [sheet, open] = useConfirmDraftForm({
    onDiscard() {
      keepCommentDraft(place, '');
      leave();
    },
    onDraft() {
      if (!isKept()) keepCommentDraft(place, message);
      leave();
    },
  });
  usePreventGoBack({ onGoBack: open, skip: !isChanged, isKept });
  useAskBeforeClosing(isEdit, () => readCorrection(editCommentId) === undefined);
  return sheet;
};
