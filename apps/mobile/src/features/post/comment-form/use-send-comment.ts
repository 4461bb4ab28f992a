import { useCommentCreate, useCommentEdit } from '@korvane/activities';
import { parseTextToApi } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { useRef } from 'react';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { useShowSocialPushReminder } from '../../../components/push/use-show-push-reminder';
import { announce } from '../../../controls/announce';
import { useNavigation } from '../../../navigation/use-navigation';
import { useFeedLanguages } from '../../../store/selectors/settings';
import { addCommentCacheUpdaterMobile } from './add-comment-cache-updater';
import { keepCorrection, readCorrection } from './corrections';
import { continueDraft, sendDraft, useCommentOnTheWay } from './drafts';
import { showAtOnce } from './show-at-once';

type Options = {
  /** The post's code. */
  activity: string;
  /** The comment that began the thread, on its page. */
  rootParentId?: number;
};

/** Sends the form's text as a new comment, or saves it as an edit. */
export const useSendComment = ({ activity, rootParentId }: Options) => {
  const { formState, handleChange, setWritten } = useCommentFormContext();
  const { editCommentId, message, parent } = formState;
  const { t } = useTranslation();
  const showPushReminder = useShowSocialPushReminder();
  const { ifStillHere } = useNavigation();
  const place = { code: activity, parent };
  const isOnTheWay = useCommentOnTheWay(place) !== undefined;
  const isPublished = useRef(false);

  const creation = useCommentCreate({
    activityCode: activity,
    commentId: editCommentId,
    parentId: parent,
    rootParentId,
    languages: useFeedLanguages(),
    update: addCommentCacheUpdaterMobile,
    onAfterCreate({ id }) {
      isPublished.current = true;
      announce(t('activities:comment_published'));
      if (!rootParentId) ifStillHere(showPushReminder)();
      setWritten(id);
    },
  });
  const correction = useCommentEdit({
    commentId: editCommentId ?? 0,
    onAfterEdit() {
      // Text typed in the meantime stays in the form, and so does the text of another comment.
      if (readCorrection(editCommentId) === message) keepCorrection(editCommentId, '');
      showAtOnce(() =>
        handleChange((form) =>
          form.editCommentId === editCommentId && form.message === message
            ? continueDraft({ code: activity, parent: form.parent })
            : {},
        ),
      );
    },
  });

  return {
    loading: isOnTheWay || creation.loading || correction.loading,
    send() {
      const text = parseTextToApi(message);
      if (editCommentId !== undefined) return correction.handleEditComment(text);
      return sendDraft(place, message, async (attempt) => {
        isPublished.current = false;
        await creation.handleCreateComment(text, attempt);
        return isPublished.current;
      });
    },
  };
};
