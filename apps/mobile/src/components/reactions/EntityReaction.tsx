/*
 * Draws a reaction as a small chip, with the emoji in a bordered circle and the number beside it.
 * Unless it is disabled, the chip is a button that opens the list of reactions, filtered by its
 * own type. Styles from the caller come last in each array, so they override the ones here.
 */
import { createDynamicStyles, Touchable } from '@korvane/ui-kit';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { Reaction } from './Reaction';

type Props = {
  reaction_type: string;
  count: number;
  /** The code of the post. */
  code?: string;
  commentId?: number;
  classes?: {
    container?: StyleProp<ViewStyle>;
    reactionWrapper?: StyleProp<ViewStyle>;
    reaction?: StyleProp<TextStyle>;
  };
  disabled?: boolean;
};

/** A reaction with its number. A press opens the list of users who reacted like this. */
export const EntityReaction = ({
  reaction_type,
  count,
  code,
  commentId,
  classes,
  disabled = false,
}: Props) => {
  const styles = useStyles();
  const { push } = useNavigation();
  // A post is identified by its code and a comment by its id; whichever the caller leaves out is
  // passed on as undefined.
  const open = () =>
    push(ROUTE.SHARED_ROUTES.ACTIVITY.REACTIONS, {
      reaction_type,
      activity: code,
      comment: commentId,
    });
  const reaction = (
    <Reaction
      count={count}
      style={[styles.reaction, classes?.reaction]}
      type={reaction_type}
      wrapperStyle={[styles.wrapper, classes?.reactionWrapper]}
    />
  );
  // Disabled means a plain view rather than an inactive button, so a touchable around several
  // chips receives the press.
  return disabled ? (
    <View style={[styles.chip, classes?.container]}>{reaction}</View>
  ) : (
    <Touchable accessibilityRole="button" onPress={open} style={[styles.chip, classes?.container]}>
      {reaction}
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  chip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  wrapper: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: palette.activityReactionBorder,
    backgroundColor: palette.activityReactionBackground,
  },
  reaction: { fontSize: 10, lineHeight: 16 },
}));
