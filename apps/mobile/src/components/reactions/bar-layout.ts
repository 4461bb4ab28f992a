import { ALLOWED_REACTIONS, type ReactionType } from '@korvane/activities';
import { px2dp } from '@korvane/ui-kit';

/** Size of a reaction in the bar, on the design screen. */
export const REACTION_SIZE = 46;

/** The reaction of the open bar at a horizontal position. The bar is centred on the screen. */
export const findReactionAt = (x: number, screenWidth: number): ReactionType | undefined => {
  const side = px2dp(REACTION_SIZE);
  const start = (screenWidth - side * ALLOWED_REACTIONS.length) / 2;
  return ALLOWED_REACTIONS[Math.floor((x - start) / side)]?.key;
};
