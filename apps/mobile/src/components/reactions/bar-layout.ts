import { ALLOWED_REACTIONS, type ReactionType } from '@korvane/activities';
import { px2dp } from '@korvane/ui-kit';
import { Dimensions } from 'react-native';
import type { Point } from './hold';

/** Size of a reaction in the bar, on the design screen. */
export const REACTION_SIZE = 46;

/** Distance above the finger, and minimum distance from the top of the screen. */
const DISTANCE = 70;
const MARGIN = 8;

/** The top of a bar that is opened for a finger or a button at a vertical position. */
export const getBarTop = (y: number, safeTop: number) =>
  Math.max(y - px2dp(DISTANCE), safeTop + px2dp(MARGIN));

/**
 * The reaction to which a finger points. Many slide below the bar, to see it. The bar is centred on
 * the screen.
 */
export const findReactionAt = ({ x, y }: Point, barTop: number): ReactionType | undefined => {
  const side = px2dp(REACTION_SIZE);
  if (y < barTop - side || y > barTop + 2.5 * side) return undefined;
  const start = (Dimensions.get('window').width - side * ALLOWED_REACTIONS.length) / 2;
  return ALLOWED_REACTIONS[Math.floor((x - start) / side)]?.key;
};
