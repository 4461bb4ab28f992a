/*
 * Shows a summary row with reactions and the comment count, and below it the buttons unless they
 * are hidden. The two parts are independent: a post without a summary still has its buttons.
 * Whether the summary appears is decided by `useHasSummary`, which remembers the state at the
 * first render so that the reader's own reaction doesn't shift the layout.
 */
import type { ActivityFragment } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { sumBy } from 'es-toolkit/math';
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ReactionChipStyles, Reactions } from '../reactions/Reactions';
import { PostButtons } from './PostButtons';
import { useNavigateToDetails } from './use-navigate-to-details';

type Props = {
  activity: ActivityFragment;
  /** Whether this is the post's own page. */
  isDetails?: boolean;
  hideButtons?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  reactionStyle?: ReactionChipStyles;
};

/** The reactions and the number of comments, with the buttons below. */
export const PostFooter = ({
  activity,
  isDetails = false,
  hideButtons = false,
  style,
  buttonsContainerStyle,
  reactionStyle,
}: Props) => {
  const { t } = useTranslation();
  const { code, count_comments } = activity;
  const reactions = activity.reactions ?? [];
  // The number is put in front here, and the count is passed to the translation only to choose the
  // form of the word.
  const commentsText = `${count_comments} ${t('community_deprecated:comment', { count: count_comments })}`;
  // Used by the comment count only, and not on the post's own page, where the count is plain text.
  const openDetails = useNavigateToDetails({ code });
  const hasSummary = useHasSummary(activity);
  return (
    <>
      {hasSummary && (
        <View style={[styles.summary, style]}>
          <Reactions classes={reactionStyle} code={code} limit={2} reactions={reactions} />
          {count_comments > 0 && (
            <Typography
              color="secondary"
              onPress={isDetails ? undefined : openDetails}
              size="medium"
              style={styles.comments}
            >
              {commentsText}
            </Typography>
          )}
        </View>
      )}
      {!hideButtons && (
        <PostButtons
          activity={activity}
          isDetails={isDetails}
          style={[
            styles.buttons,
            count_comments === 0 && styles.withoutComments,
            buttonsContainerStyle,
          ]}
        />
      )}
    </>
  );
};

/**
 * Whether there are reactions or comments to show. The reader's own reaction doesn't change that
 * while the post is visible, because the buttons would move away from the finger.
 */
const useHasSummary = ({ count_comments, profile_reactions, reactions }: ActivityFragment) => {
  // Each entry stands for one kind of reaction with its own count, so counts of 2 and 3 give 5.
  const count = sumBy(reactions ?? [], (reaction) => reaction.count);
  // The initial value is kept for the life of the component, so a summary that was there at first
  // stays even if the last reaction is withdrawn.
  const [wasThere] = useState(count > 0 || count_comments > 0);
  // Example for a post that started empty: after the reader's own reaction, 1 > 1 is false and the
  // row stays hidden. When somebody else reacts too, 2 > 1 is true and it appears.
  return wasThere || count > (profile_reactions?.length ?? 0) || count_comments > 0;
};

const styles = RStyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 20,
    marginTop: 12,
  },
  comments: { marginLeft: 8 },
  buttons: { marginTop: 12, marginBottom: 16 },
  withoutComments: { marginBottom: 8 },
});
