import { createEnumTypeguard } from '@korvane/utils';

/** The types of notifications. In lower case, they are the beginning of the translation keys. */
export const NotificationType = {
  /** Created by the application for an open follow request. The API doesn't send this type. */
  PENDING_REQUEST: 'PENDING_REQUEST',
  PROFILE_VISITOR: 'PROFILE_VISITOR',
  FOLLOWER_ANSWER: 'FOLLOWER_ANSWER',
  FOLLOWER_REQUEST: 'FOLLOWER_REQUEST',
  MENTIONED_IN_COMMENT: 'MENTIONED_IN_COMMENT',
  REACTED_ON_ACTIVITY: 'REACTED_ON_ACTIVITY',
  REACTED_ON_COMMENT: 'REACTED_ON_COMMENT',
  NEW_COMMENT_IN_ACTIVITY: 'NEW_COMMENT_IN_ACTIVITY',
  NEW_THREAD_IN_COMMENT: 'NEW_THREAD_IN_COMMENT',
  FOLLOWER_ANSWER_FOR_SENDER: 'FOLLOWER_ANSWER_FOR_SENDER',
  SHARED_ACTIVITY: 'SHARED_ACTIVITY',
  AUTOMATIC_TRANSACTION_CREATED: 'AUTOMATIC_TRANSACTION_CREATED',
  CUSTOM: 'CUSTOM',
  WARNING_FROM_MODERATOR: 'WARNING_FROM_MODERATOR',
  MENTIONED_IN_ACTIVITY: 'MENTIONED_IN_ACTIVITY',
  ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED: 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED',
  COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS: 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS',
  COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING: 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

export const isNotificationType = createEnumTypeguard(NotificationType);

/** Types of content that a moderator can change. */
export const CONTENT_TYPE = {
  PROFILE: 'profile',
  ACTIVITY: 'activity',
  COMMENT: 'activitycomment',
} as const;
