/** What members react to and report, under the names that the API has for it. */
export const POST = 'activity.activity';
export const COMMENT = 'activity.activitycomment';

export type ReactionTarget = typeof COMMENT | typeof POST;
