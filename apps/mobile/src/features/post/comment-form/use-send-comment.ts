import { getKnownComments, useCommentCreate } from '@korvane/activities';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { useRef } from 'react';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { useShowSocialPushReminder } from '../../../components/push/use-show-push-reminder';
import { announce } from '../../../controls/announce';
import { useNavigation } from '../../../navigation/use-navigation';
import { useFeedLanguages } from '../../../store/selectors/settings';
import { addCommentCacheUpdaterMobile } from './add-comment-cache-updater';
import { sendDraft, useCommentOnTheWay } from './drafts';
import { useSendEdit } from './use-send-edit';

type Options = {
  /** The post's code. */
  activity: string;
  /** The comment that began the thread, on its page. */
  rootParentId?: number;
};

/** Sends the form's text as a new comment, or saves it as an edit. */
export const useSendComment = ({ activity, rootParentId }: Options) => {
  const { formState, setWritten } = useCommentFormContext();
  const { editCommentId, message, parent } = formState;
  const { t } = useTranslation();
  const showPushReminder = useShowSocialPushReminder();
  const { ifStillHere } = useNavigation();
  const client = useQueryClient();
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
  const edit = useSendEdit(activity);

  return {
    loading: isOnTheWay || creation.loading || edit.loading,
    question: edit.question,
    send() {
      if (editCommentId !== undefined) return edit.send();
      const known = getKnownComments(client, activity);
      return sendDraft(place, { known, text: message }, async (text, remembered) => {
        isPublished.current = false;
        await creation.handleCreateComment(text, remembered);
        return isPublished.current;
      });
    },
  };
};
