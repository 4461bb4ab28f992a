import type { Comment, Post, Reaction } from '../activities/post.ts';

/** The kinds of notices, under the names that the application knows. */
export type Kind =
  | 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED'
  | 'AUTOMATIC_TRANSACTION_CREATED'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING'
  | 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS'
  | 'CUSTOM'
  | 'FOLLOWER_ANSWER'
  | 'FOLLOWER_ANSWER_FOR_SENDER'
  | 'FOLLOWER_REQUEST'
  | 'MENTIONED_IN_ACTIVITY'
  | 'MENTIONED_IN_COMMENT'
  | 'NEW_COMMENT_IN_ACTIVITY'
  | 'NEW_THREAD_IN_COMMENT'
  | 'PROFILE_VISITOR'
  | 'REACTED_ON_ACTIVITY'
  | 'REACTED_ON_COMMENT'
  | 'SHARED_ACTIVITY'
  | 'WARNING_FROM_MODERATOR';

/** An event about which a member gets a notice. */
export interface Happening {
  kind: Kind;
  /** Events of the same kind and with the same value are combined to one notice. */
  about: number | string;
  created: string;
  /** The id of an account; empty for notices of the service. */
  sender: string;
  /** Data of a single event in a combined notice. */
  item?: object;
  /** Data of a notice that is never combined. */
  data?: object;
  /** The result of the member's own action, so its notice is read from the start. */
  isKnown?: boolean;
  comment?: Comment;
  post?: Post;
  reaction?: Reaction;
}
