import { useState } from 'react';
import { useNavigation } from '../../navigation/use-navigation';
import { usePreventGoBack } from '../../navigation/use-prevent-go-back';
import type { CommentFormState } from './comment-form-context';
import { type CommentPlace, keepCommentDraft } from './drafts';
import { useConfirmDraftForm } from './use-confirm-draft-form';

/** Asks before somebody leaves a text that they have changed. */
export const useCommentDraft = (
  place: CommentPlace,
  { editCommentId, message }: CommentFormState,
) => {
  const { goBack } = useNavigation();
  const isEdit = editCommentId !== undefined;
  // A name that an answer begins with, or a text that is being corrected, isn't a change.
  const subject = isEdit ? `edit ${editCommentId}` : `answer ${place.parent}`;
  const [start, setStart] = useState({ subject, message });
  if (start.subject !== subject) setStart({ subject, message });
  const isChanged = message !== '' && message !== start.message;

  const [sheet, open] = useConfirmDraftForm({
    onDiscard() {
      if (!isEdit) keepCommentDraft(place, '');
      goBack();
    },
    // Every keystroke is kept; of a comment that was sent before, none is.
    onDraft: isEdit ? undefined : () => goBack(),
  });
  usePreventGoBack({ onGoBack: open, skip: !isChanged, isKept: !isEdit });
  return sheet;
};
