import type { NotificationType } from '@korvane/notifications';
import type { ComponentType } from 'react';
import type { ItemProps, NotificationItem } from './notification-item';
import { AnswerRequest, FollowSender, TransactionHelp } from './parts/controls';
import {
  SenderPicture,
  SendersPicture,
  ServicePicture,
  TransactionPicture,
  TransactionsPicture,
} from './parts/pictures';
import {
  type Target,
  toComment,
  toCommentOfSender,
  toDetails,
  toLink,
  toPost,
  toPostAboutInstrument,
  toPostOfSender,
  toPostOrSender,
  toSender,
} from './targets';
import { CommentedText, CommentersText } from './texts/CommentedText';
import { InstrumentText } from './texts/InstrumentText';
import { ModerationText } from './texts/ModerationText';
import { ReactionsText, ReactionText } from './texts/ReactionText';
import { SendersText } from './texts/SendersText';
import { ServiceText } from './texts/ServiceText';
import { SocialText } from './texts/SocialText';
import { TransactionsText, TransactionText } from './texts/TransactionText';

type Part = ComponentType<ItemProps>;

interface Row {
  Picture: Part;
  Text: Part;
  getTarget: (item: NotificationItem) => Target;
}

interface Kind extends Row {
  /** Shown beside the text. */
  Control?: Part;
  /** The target of a single event in the list of events, if it differs. */
  getEventTarget?: Row['getTarget'];
  /** Whether there is still something to show. */
  isPresent?: (item: NotificationItem) => boolean;
  /** Whether a notification of this kind is marked as unread only if it combines several events. */
  isQuiet?: boolean;
  /** How a notification of several events looks, if different. */
  group?: Row;
}

const noTarget = () => undefined;

const senders: Row = { Picture: SendersPicture, Text: SendersText, getTarget: toDetails };

const person: Kind = {
  Picture: SenderPicture,
  Text: SocialText,
  Control: FollowSender,
  getTarget: toSender,
  group: senders,
};
const comment: Kind = { ...person, getTarget: toCommentOfSender };
const post: Kind = { ...person, getTarget: toPostOfSender };

const reaction: Kind = {
  ...person,
  Text: ReactionText,
  getEventTarget: toSender,
  isQuiet: true,
  group: { ...senders, Text: ReactionsText },
};

/** The parts and the target of each kind of notification. */
const KINDS: Record<NotificationType, Kind> = {
  PENDING_REQUEST: { ...person, Control: AnswerRequest },
  PROFILE_VISITOR: person,
  FOLLOWER_ANSWER: person,
  FOLLOWER_REQUEST: person,
  FOLLOWER_ANSWER_FOR_SENDER: person,
  NEW_COMMENT_IN_ACTIVITY: comment,
  NEW_THREAD_IN_COMMENT: comment,
  MENTIONED_IN_COMMENT: comment,
  MENTIONED_IN_ACTIVITY: post,
  SHARED_ACTIVITY: post,
  REACTED_ON_ACTIVITY: { ...reaction, getTarget: toPost },
  REACTED_ON_COMMENT: { ...reaction, getTarget: toComment },
  COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS: {
    ...post,
    Text: CommentedText,
    group: { ...senders, Text: CommentersText, getTarget: toPost },
  },
  COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING: {
    Picture: SenderPicture,
    Text: CommentedText,
    getTarget: toPost,
    isQuiet: true,
    group: { ...senders, Text: CommentersText },
  },
  ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED: {
    Picture: SenderPicture,
    Text: InstrumentText,
    getTarget: toPostAboutInstrument,
    isPresent: ({ activity, grouped, singleActivity }) =>
      Boolean(grouped || activity || singleActivity),
    isQuiet: true,
    group: senders,
  },
  AUTOMATIC_TRANSACTION_CREATED: {
    Picture: TransactionPicture,
    Text: TransactionText,
    Control: TransactionHelp,
    getTarget: noTarget,
    group: { Picture: TransactionsPicture, Text: TransactionsText, getTarget: toDetails },
  },
  WARNING_FROM_MODERATOR: {
    Picture: SenderPicture,
    Text: ModerationText,
    // Its text is a link.
    getTarget: noTarget,
  },
  CUSTOM: { Picture: ServicePicture, Text: ServiceText, getTarget: toLink },
};

/** For kinds that only a newer API knows. They have no text, but a sender, and often a post. */
const unknown: Kind = {
  ...person,
  getTarget: toPostOrSender,
  isPresent: ({ user }) => Boolean(user),
};

export const findKind = (type: string) =>
  (KINDS as Record<string, Kind | undefined>)[type] ?? unknown;
