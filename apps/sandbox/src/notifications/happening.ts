import type { Comment, Post, Reaction } from '../activities/post.ts';

/** Kinds that tell of one another are told apart by the application's texts. */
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

/** Something that concerns a member. */
export interface Happening {
  kind: Kind;
  /** What is of one kind and about the same is told in one line. */
  about: number | string;
  created: string;
  /** An account; the empty text for the service itself. */
  sender: string;
  /** What the application has to know of this one among others. */
  item?: object;
  /** What the application has to know of a kind that is never told together. */
  data?: object;
  /** The member has done it himself, so it is no news. */
  isKnown?: boolean;
  comment?: Comment;
  post?: Post;
  reaction?: Reaction;
}
