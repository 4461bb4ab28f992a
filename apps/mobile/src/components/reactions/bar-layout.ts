import { ALLOWED_REACTIONS, type ReactionType } from '@korvane/activities';
import { px2dp } from '@korvane/ui-kit';

/** The side of a reaction in the bar, on the design screen. */
export const REACTION_SIZE = 46;

/** Which reaction of the open bar, in the middle of the screen, is at this distance from the edge. */
export const findReactionAt = (x: number, screenWidth: number): ReactionType | undefined => {
  const side = px2dp(REACTION_SIZE);
  const start = (screenWidth - side * ALLOWED_REACTIONS.length) / 2;
  return ALLOWED_REACTIONS[Math.floor((x - start) / side)]?.key;
};
