import { useCommentCreate, useCommentEdit } from '@korvane/activities';
import { parseTextToApi } from '@korvane/delta';
import { useTranslation } from '@korvane/translations';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { useShowSocialPushReminder } from '../../../components/push/use-show-push-reminder';
import { announce } from '../../../controls/announce';
import { useFeedLanguages } from '../../../store/selectors/settings';
import { addCommentCacheUpdaterMobile } from './add-comment-cache-updater';
import { keepCorrection, readCorrection } from './corrections';
import { endEdit, keepCommentDraft, markSent, readCommentDraft } from './drafts';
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

  const creation = useCommentCreate({
    activityCode: activity,
    commentId: editCommentId,
    parentId: parent,
    rootParentId,
    languages: useFeedLanguages(),
    update: addCommentCacheUpdaterMobile,
    onAfterCreate({ id }) {
      announce(t('activities:comment_published'));
      if (!rootParentId) showPushReminder();
      const place = { code: activity, parent };
      const left = withoutSent(readCommentDraft(place), message);
      keepCommentDraft(place, left);
      // The author may have started to answer another comment in the meantime; that text stays.
      showAtOnce(() =>
        handleChange((form) =>
          form.parent === parent && form.editCommentId === undefined ? { message: left } : {},
        ),
      );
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
            ? endEdit({ code: activity, parent: form.parent })
            : {},
        ),
      );
    },
  });

  return {
    loading: creation.loading || correction.loading,
    send() {
      const text = parseTextToApi(message);
      if (editCommentId === undefined) {
        creation.handleCreateComment(text, markSent({ code: activity, parent }, message));
      } else correction.handleEditComment(text);
    },
  };
};

/** The text that was typed while the rest was sent. */
const withoutSent = (text = '', sent: string) =>
  text.startsWith(sent) ? text.slice(sent.length).trimStart() : text;
