import { getSelfReactionType, type OwnReactions } from '../vocabulary/reactions';

/** The signed-in member's reaction. */
export const useSelfReactionType = (own: OwnReactions) => getSelfReactionType(own);
