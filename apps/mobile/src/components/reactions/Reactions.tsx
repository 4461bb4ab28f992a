import { RStyleSheet, Touchable } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { EntityReaction } from './EntityReaction';
import { ReactionCount } from './ReactionCount';

export type ReactionChipStyles = {
  reactionContainer?: StyleProp<ViewStyle>;
  reactionWrapper?: StyleProp<ViewStyle>;
};

type Props = {
  reactions: readonly { reaction_type: string; count: number }[];
  /** Code of the post. Not needed for a comment, which is identified by its id. */
  code?: string;
  commentId?: number;
  /** From this number of types on, the most frequent ones overlap and share one number. */
  limit?: number;
  classes?: ReactionChipStyles;
};

/** A summary of the reactions to a post or comment. */
export const Reactions = ({ reactions, code, commentId, limit = 4, classes }: Props) => {
  const { push } = useNavigation();
  if (reactions.length === 0) return <View />;

  const isStacked = reactions.length >= limit;
  const shown = isStacked
    ? [...reactions].sort((one, other) => other.count - one.count).slice(0, limit)
    : reactions;
  const chips = shown.map(({ reaction_type, count }, index) => (
    <EntityReaction
      classes={{
        container: [
          isStacked
            ? [styles.stacked, { zIndex: shown.length - index }]
            : index > 0 && styles.apart,
          classes?.reactionContainer,
        ],
        reactionWrapper: [isStacked && index > 0 && styles.covered, classes?.reactionWrapper],
      }}
      code={code}
      commentId={commentId}
      count={isStacked ? 0 : count}
      disabled={isStacked}
      key={reaction_type}
      reaction_type={reaction_type}
    />
  ));
  if (!isStacked) return <View style={styles.row}>{chips}</View>;
  const open = () =>
    push(ROUTE.SHARED_ROUTES.ACTIVITY.REACTIONS, { activity: code, comment: commentId });
  return (
    <Touchable accessibilityRole="button" onPress={open} style={styles.row}>
      {chips}
      <ReactionCount
        count={reactions.reduce((sum, { count }) => sum + count, 0)}
        style={styles.total}
      />
    </Touchable>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  stacked: { marginRight: -8 },
  // Aligned to the right, because the reaction before it covers the left edge.
  covered: { alignItems: 'flex-end' },
  apart: { marginLeft: 4 },
  total: { marginLeft: 12 },
});
