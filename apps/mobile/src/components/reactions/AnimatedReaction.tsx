/*
 * Draws one reaction of the bar and moves it with two shared values, one for scale and one for
 * vertical offset. On mount, a first effect lets the reactions appear one after another, each a
 * step later than its neighbour on the left. A second effect enlarges and lifts the reaction while
 * a finger is on it, but stays idle until the entrance is far enough along. With a press handler
 * the reaction is a radio button, otherwise a plain view.
 */
import { getReactionLabelFromType, type ReactionType } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, px2dp, Touchable } from '@korvane/ui-kit';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { REACTION_SIZE } from './bar-layout';
import { Reaction } from './Reaction';

type Props = {
  type: ReactionType;
  count: number;
  /** Whether this is the user's own reaction. */
  selected: boolean;
  index: number;
  countReactions: number;
  /** Whether a finger is on it. */
  isActive: boolean;
  /** Set if the reactions are buttons. */
  onPress?: () => void;
};

/** Delay between the animations of two reactions. */
const STEP_MS = 100;
/** Vertical offset at the start of the animation, and while a finger is on the reaction. */
const START = px2dp(100);
const ACTIVE = px2dp(-10);
/**
 * The curve rises above 1 before it settles, so a reaction overshoots its target slightly.
 */
const TIMING = { duration: 200, easing: Easing.bezier(0.175, 0.885, 0.32, 1.275) };

/** A reaction in the bar. It is animated when the bar opens, and enlarged below a finger. */
export const AnimatedReaction = ({
  type,
  count,
  selected,
  index,
  countReactions,
  isActive,
  onPress,
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const scale = useSharedValue(0);
  const offset = useSharedValue(START);
  const hasEntered = useRef(false);

  // For index 2 the delay is 3 * 100 = 300 ms. In a bar of six, the last reaction starts at 600
  // ms, which is also when the timer sets the flag in all of them.
  useEffect(() => {
    const delay = (index + 1) * STEP_MS;
    scale.set(withDelay(delay, withTiming(1, TIMING)));
    offset.set(withDelay(delay, withTiming(0, TIMING)));
    const timer = setTimeout(() => {
      hasEntered.current = true;
    }, countReactions * STEP_MS);
    return () => clearTimeout(timer);
  }, [index, countReactions, scale, offset]);

  useEffect(() => {
    // Also ends the run on mount, which would otherwise replace the delayed entrance with an
    // immediate animation.
    if (!hasEntered.current) return;
    scale.set(withTiming(isActive ? 2 : 1, TIMING));
    offset.set(withTiming(isActive ? ACTIVE : 0, TIMING));
  }, [isActive, scale, offset]);

  // The scale comes first, so it multiplies the offset too: at scale 2, a shift of -10 moves the
  // reaction up by 20.
  const motion = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateY: offset.get() }],
  }));
  // A count of 0 makes the emoji appear without a number while it is enlarged.
  const reaction = (
    <Reaction
      count={isActive ? 0 : count}
      countStyle={styles.count}
      style={styles.reaction}
      type={type}
    />
  );
  const label = getReactionLabelFromType(type, t);
  return (
    <Animated.View style={[isActive && styles.active, motion]}>
      {onPress ? (
        <Touchable
          accessibilityLabel={count ? `${label} ${count}` : label}
          accessibilityState={{ checked: selected }}
          onPress={onPress}
          role="radio"
          style={[styles.item, selected && styles.selected]}
        >
          {reaction}
        </Touchable>
      ) : (
        <View style={[styles.item, selected && styles.selected]}>{reaction}</View>
      )}
    </Animated.View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  active: { zIndex: 1 },
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    width: REACTION_SIZE,
    height: REACTION_SIZE,
    borderRadius: REACTION_SIZE / 2,
  },
  selected: { backgroundColor: palette.reactionsSelectedBackground },
  reaction: { fontSize: 18, lineHeight: 30 },
  count: { position: 'absolute', top: 3, right: 5, fontSize: 10, lineHeight: 12 },
}));
