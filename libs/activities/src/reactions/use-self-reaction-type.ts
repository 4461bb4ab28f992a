import { getSelfReactionType, type OwnReactions } from '../vocabulary/reactions';

/** The signed-in person's own reaction. */
export const useSelfReactionType = (own: OwnReactions) => getSelfReactionType(own);
