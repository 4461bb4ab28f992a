import type { BaseProfileFragment } from '@korvane/profile';
import type { GetPendingFollowersQuery, NotificationFragment } from './generated';
import type { NotificationType } from './notification-type';

type Contexts = NonNullable<NotificationFragment['context']>;
type Branch<Field extends string> = Extract<Contexts, Record<Field, unknown>>;

/** One event of a notification. Its fields depend on the type. */
export interface NotificationDataItem {
  /** The id of a transaction. */
  id?: number;
  /** The code of a post. */
  activity?: string;
  activity_comment?: number | string | null;
  /** The username of a sender. */
  author?: string;
  /** The first comment of the thread. */
  root_comment?: number | string | null;
  symbol?: string;
}

export interface NotificationData {
  items?: NotificationDataItem[];
  /** The title of a message from the makers of the application. */
  headline?: string;
  subhead?: string;
  textlink?: string;
  link?: string;
  /** The action of a moderator. */
  action?: string;
  activity?: string;
  code?: string;
  content_type?: string;
  field?: string | null;
}

/**
 * The content that a notification is about. Its fields depend on the type, and deleted content is
 * missing.
 */
export interface NotificationContext {
  contextId: number;
  activity?: { code: string; description_delta?: unknown } | null;
  comment?: Branch<'comment'>['comment'];
  /** Posts about instruments that the member holds. */
  activities?: Branch<'activities'>['activities'];
  /** The author of the post that others have commented on. */
  profile?: Branch<'profile'>['profile'];
  /** The latest reactions, newest first. */
  reactions?: Branch<'reactions'>['reactions'];
}

export type NotificationActivity = NonNullable<
  NonNullable<Branch<'activities'>['activities']>['results']
>[number];
export type NotificationReaction = NonNullable<Branch<'reactions'>['reactions']>['results'][number];

export interface NotificationRecord extends Omit<NotificationFragment, 'context' | 'data'> {
  context: NotificationContext | null;
  data: NotificationData | null;
  notification_type: NotificationType;
  type: NotificationType;
}

/** An open follow request. */
export type PendingFollower = NonNullable<GetPendingFollowersQuery['followers']>['results'][number];

/** A follow request as a notification. The API doesn't know it. */
export interface PendingNotification {
  id: -1;
  requestId: number;
  read: false;
  notification_type: typeof NotificationType.PENDING_REQUEST;
  grouped: boolean;
  follower: BaseProfileFragment;
  created: string;
  senders: BaseProfileFragment[];
  count_senders: number;
}
