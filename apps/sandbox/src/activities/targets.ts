/** The API's names for what members can react to and report. */
export const POST = 'activity.activity';
export const COMMENT = 'activity.activitycomment';

export type ReactionTarget = typeof COMMENT | typeof POST;
