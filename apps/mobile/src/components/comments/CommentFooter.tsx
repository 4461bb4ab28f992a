/*
 * Shows the row below a comment: its reactions, a button to answer and, in a list of posts, the
 * number of answers. The reactions are left out for a deleted comment, but it can still be
 * answered. The button and the number share one handler, which either hands the comment to the
 * page's form or opens the page of the thread with a prepared form.
 */
import type { FullCommentFragment } from '@korvane/activities';
import { CommunityEntity } from '@korvane/profile';
import { useTranslation } from '@korvane/translations';
import { Button, createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { View } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { TEST_IDS } from '../../test-ids';
import { ReactionContainer } from '../reactions/ReactionContainer';
import { Reactions } from '../reactions/Reactions';
import { getInitialCommentFormMessage } from './initial-message';

type Props = {
  comment: FullCommentFragment;
  isThread: boolean;
  isFeed: boolean;
  /**
   * Takes over the answer completely: if it is set, no page is opened.
   */
  onAnswer?: (comment: FullCommentFragment) => void;
};

/** The reactions to a comment, and the buttons to react and to answer. */
export const CommentFooter = ({ comment, isFeed, isThread, onAnswer }: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const answer = useAnswer({ comment, isThread, onAnswer });
  // The number of answers is compared with 0 before it is used as a condition. A bare 0 would be
  // rendered as text outside a text component, which React Native doesn't allow.
  const { count_children, deleted, id } = comment;
  const reactions = comment.reactions ?? [];
  // Decides only about the dot after the reactions. The reader's own reactions count too, so the
  // dot is also drawn if `reactions` is empty but `profile_reactions` has an entry.
  const isReactedTo = reactions.length > 0 || Boolean(comment.profile_reactions?.length);
  return (
    <View style={styles.row}>
      {!deleted && (
        <>
          <ReactionContainer
            contentType={CommunityEntity.COMMENT}
            entity={comment}
            hideIcon
            size="small"
          />
          <View style={styles.dot} />
          <Reactions commentId={id} limit={2} reactions={reactions} />
          {isReactedTo && <View style={styles.dot} />}
        </>
      )}
      <Button
        color="secondary"
        onPress={answer}
        size="small"
        testID={TEST_IDS.COMMENT.ANSWER_BUTTON}
        type="plaintext"
      >
        {t('shared:answer')}
      </Button>
      {isFeed && count_children > 0 && (
        <>
          <View style={styles.dot} />
          <Touchable
            accessibilityRole="button"
            aria-label={t('profile:show_answer', { count: count_children })}
            hitSlop={{ top: 7, right: 7, bottom: 7, left: 15 }}
            onPress={answer}
          >
            <Typography color="secondary" size="small">
              {count_children}
            </Typography>
          </Touchable>
        </>
      )}
    </View>
  );
};

/** Starts an answer in the page's form. Elsewhere, it opens the page of the thread first. */
const useAnswer = ({ comment, isThread, onAnswer }: Omit<Props, 'isFeed'>) => {
  const { push } = useNavigation();
  const { activity: code, id, profile } = comment;
  return () => {
    if (onAnswer) onAnswer(comment);
    // On the page of the thread, a press without `onAnswer` does nothing, because the page to open
    // would be the current one.
    if (onAnswer || isThread) return;
    // Answers are attached to the first comment of the thread, not to each other. Answering
    // comment 12 with parent 7 gives 7, and answering comment 7, which has no parent, gives 7 as
    // well.
    const parent = comment.parent ?? id;
    const message = getInitialCommentFormMessage(profile?.username ?? '');
    const initialForm = { message, parent };
    // `parent` is passed twice: on its own for the page, and within `initialForm` for the comment
    // that the form answers.
    push(ROUTE.SHARED_ROUTES.ACTIVITY.THREAD, { autoFocus: true, code, initialForm, parent });
  };
};

const useStyles = createDynamicStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', height: 32 },
  dot: {
    width: 3,
    height: 3,
    marginHorizontal: 8,
    borderRadius: 3,
    backgroundColor: CoreColor.GRAY_400,
  },
}));
