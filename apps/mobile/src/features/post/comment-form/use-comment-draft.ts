import { useState } from 'react';
import type { CommentFormState } from '../../../components/comments/comment-form-context';
import { useConfirmDraftForm } from '../../../components/comments/use-confirm-draft-form';
import { useAskBeforeClosing } from '../../../navigation/use-ask-before-closing';
import { useNavigation } from '../../../navigation/use-navigation';
import { usePreventGoBack } from '../../../navigation/use-prevent-go-back';
import { readCorrection } from './corrections';
import { type CommentPlace, keepCommentDraft, readCommentDraft } from './drafts';

/**
 * Asks before somebody leaves a comment that they have begun. A correction waits for them, and what
 * is on its way can't be discarded.
 */
export const useCommentDraft = (
  place: CommentPlace,
  { editCommentId, message }: CommentFormState,
  isSending: boolean,
) => {
  const { goBack } = useNavigation();
  const isEdit = editCommentId !== undefined;
  // A name that an answer begins with isn't a change.
  const subject = isEdit ? undefined : `answer ${place.parent}`;
  const [start, setStart] = useState({ subject, message });
  if (start.subject !== subject) setStart({ subject, message });
  const isChanged = !isEdit && !isSending && message !== '' && message !== start.message;

  // Every keystroke is kept, but another window may have written at the same place since.
  const isKept = () => readCommentDraft(place) === message;
  const [sheet, open] = useConfirmDraftForm({
    onDiscard() {
      keepCommentDraft(place, '');
      goBack();
    },
    onDraft() {
      if (!isKept()) keepCommentDraft(place, message);
      goBack();
    },
  });
  usePreventGoBack({ onGoBack: open, skip: !isChanged, isKept });
  useAskBeforeClosing(isEdit, () => readCorrection(editCommentId) === undefined);
  return sheet;
};
