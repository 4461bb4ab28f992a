import type { ReactionType } from '@korvane/activities';
import { px2dp } from '@korvane/ui-kit';
import { findReactionAt, REACTION_SIZE } from './bar-layout';
import type { Slide } from './hold';

/** The reaction to which a sliding finger has pointed last. */
export type Choice = {
  type: ReactionType;
  /** When the finger reached it. */
  at: number;
  /** How far it has slid to the right. */
  distance: number;
};

/** A finger that leaves the bar sooner than this, and hasn't slid far, was scrolling. */
const CROSSING_MS = 500;
const CROSSING_DISTANCE = 3 * REACTION_SIZE;

/** The choice after a move of the finger. It stays the same while the finger is beside the bar. */
export const updateChoice = (last: Choice | undefined, slide: Slide, barTop: number) => {
  const type = findReactionAt(slide, barTop);
  if (type) {
    const at = type === last?.type ? last.at : Date.now();
    return { type, at, distance: slide.distance };
  }
  const isCrossing =
    last && Date.now() - last.at < CROSSING_MS && last.distance < px2dp(CROSSING_DISTANCE);
  return isCrossing ? undefined : last;
};
