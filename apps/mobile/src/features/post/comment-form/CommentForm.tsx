/*
 * Connects the text field with the form's shared state, the stored drafts and the sending of
 * comments. The same field writes new comments, answers and corrections, and the ID of an edited
 * comment in the state tells which it is. Every keystroke goes to the state and to storage, so the
 * text outlives the page. The hooks for sending and for drafts also return elements, which are
 * rendered at the end.
 */
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import { useCommentFormContext } from '../../../components/comments/comment-form-context';
import { TEST_IDS } from '../../../test-ids';
import { CommentInput } from './CommentInput';
import { keepCorrection } from './corrections';
import { keepCommentDraft } from './drafts';
import { useCommentDraft } from './use-comment-draft';
import { useSendComment } from './use-send-comment';

type Props = {
  /** The code of the post. */
  activity: string;
  /** On a thread's page, the ID of its first comment. */
  rootParentId?: number;
  autoFocus?: boolean;
};

/** The form at the bottom of a page in which comments are written and edited. */
export const CommentForm = ({ activity, autoFocus, rootParentId }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { cancelEdit, formState, handleChange } = useCommentFormContext();
  const { editCommentId, hidden, known, message, parent } = formState;
  // A draft belongs to a post and the comment being answered, so answers to two comments of one
  // post don't share their text.
  const place = { code: activity, parent };
  // Compared with undefined, so that even an ID of 0 would count as an edit.
  const isEdit = editCommentId !== undefined;
  const { loading, question, send } = useSendComment({ activity, rootParentId });
  // Comes after the hook for sending, because it needs to know whether a comment is on its way.
  const sheet = useCommentDraft(place, formState, loading);

  const cancelText = `${t('shared:cancel')} ${t('shared:edit')}`;
  // Corrections and drafts are stored apart. Someone who has begun a new comment and then corrects
  // an old one finds the begun text again afterwards, because the correction never overwrites it.
  const write = (text: string) => {
    handleChange({ message: text });
    if (isEdit) keepCorrection(editCommentId, { known, message: text });
    else keepCommentDraft(place, text, hidden);
  };
  // The sheet and the question have to stay in the tree, otherwise whatever the two hooks ask the
  // member couldn't appear.
  return (
    <View style={styles.bar}>
      <CommentInput
        autoFocus={autoFocus}
        buttonText={t('community_deprecated:post')}
        loading={loading}
        onChange={write}
        onPress={send}
        placeholder={t('activities:share_your_thoughts')}
        testID={TEST_IDS.POST.COMMENT_TEXT_INPUT}
        value={message}
      />
      {isEdit && (
        <Touchable
          accessibilityRole="button"
          // Ends above the text of the field below.
          hitSlop={{ top: 24, right: 16, bottom: 8, left: 16 }}
          onPress={cancelEdit}
          style={styles.cancel}
        >
          <Typography size="small" weight="bold">
            {cancelText}
          </Typography>
        </Touchable>
      )}
      {sheet}
      {question}
    </View>
  );
};

/**
 * The cancel button is taken out of the layout, so the bar keeps its height when an edit begins.
 * It shares the bar's background, which hides the border behind the words.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: palette.divider,
    backgroundColor: palette.backgroundBody,
  },
  // Overlaps the upper edge of the bar.
  cancel: {
    position: 'absolute',
    top: -10,
    right: 16,
    paddingHorizontal: 4,
    backgroundColor: palette.backgroundBody,
  },
}));
