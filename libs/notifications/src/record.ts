import type { BaseProfileFragment } from '@korvane/profile';
import type { GetPendingFollowersQuery, NotificationFragment } from './generated';
import type { NotificationType } from './notification-type';

type Contexts = NonNullable<NotificationFragment['context']>;
type Branch<Field extends string> = Extract<Contexts, Record<Field, unknown>>;

/** One of the events that a notice stands for; what it holds depends on the notice's kind. */
export interface NotificationDataItem {
  /** A transaction. */
  id?: number;
  /** A post's code. */
  activity?: string;
  activity_comment?: number | string | null;
  /** A sender's user name. */
  author?: string;
  /** The comment at the head of the thread. */
  root_comment?: number | string | null;
  symbol?: string;
}

export interface NotificationData {
  items?: NotificationDataItem[];
  /** The title of a message from the service itself. */
  headline?: string;
  subhead?: string;
  textlink?: string;
  link?: string;
  /** What a moderator has decided to do. */
  action?: string;
  activity?: string;
  code?: string;
  content_type?: string;
  field?: string | null;
}

/** What a notice is about; each kind has some of it, and none of what is gone. */
export interface NotificationContext {
  contextId: number;
  activity?: { code: string; description_delta?: unknown } | null;
  comment?: Branch<'comment'>['comment'];
  /** Posts about what the member holds. */
  activities?: Branch<'activities'>['activities'];
  /** Who has written the post that others comment on. */
  profile?: Branch<'profile'>['profile'];
  /** The latest first. */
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

/** Somebody who waits to be let in. */
export type PendingFollower = NonNullable<GetPendingFollowersQuery['followers']>['results'][number];

/** A request to follow, as a notice that the API knows nothing of. */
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
