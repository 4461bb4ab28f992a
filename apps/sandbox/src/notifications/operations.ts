/*
 * Answers the queries and mutations about notices. The list comes from `noticesOf`, which builds
 * it from events and marks; here it is filtered, paged and turned into the fields of the API.
 * Notices aren't stored themselves, so marking one only changes the marks of the member through
 * `mark`, and the notice has to be looked up again to show the effect. Each lookup goes through
 * the list of the signed-in member.
 */
import { readerOf } from '../activities/reader.ts';
import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, SignedIn, Subject } from '../api/subject.ts';
import { marksOf, type Notice, type NoticeMarks, noticesOf } from './notices.ts';

/** The number of senders that are named in the list. */
const NAMED = 2;

/**
 * A flag that is null or missing doesn't filter; false asks for unread or unviewed notices.
 */
interface Filter extends Page {
  read?: boolean | null;
  viewed?: boolean | null;
}

export const notices: Subject = {
  signedIn: {
    getNotification: ({ id }: { id: number }, context) => findNotice(id, context),
    getNotificationSenders({ id, ...page }: Page & { id: number }, context) {
      const { senders } = findNotice(id, context);
      return { count: senders.length, results: toAccounts(pageOf(senders, page), context) };
    },
    getNotifications({ read, viewed, ...page }: Filter, context) {
      const found = noticesOf(context).filter(
        (notice) =>
          (typeof read !== 'boolean' || notice.read === read) &&
          (typeof viewed !== 'boolean' || notice.viewed === viewed),
      );
      return { count: found.length, results: pageOf(found, page) };
    },
    updateNotification({ id, payload }: { id: number; payload: { read: boolean } }, context) {
      const { created } = findNotice(id, context);
      // Takes out the old mark first. Reading puts it back with the time of the newest event, so a
      // later event makes the notice unread again.
      const { [id]: _, ...read } = marksOf(context).read;
      mark({ read: payload.read ? { ...read, [id]: created } : read }, context);
      return findNotice(id, context);
    },
    viewAndReadAllNotifications(
      { payload }: { payload: { read?: boolean | null; viewed?: boolean | null } },
      context,
    ) {
      // Uses the time of the newest event instead of the clock. A flag that is missing or false
      // spreads nothing below, so its mark stays as it was.
      const newest = noticesOf(context)[0]?.created ?? '';
      mark(
        {
          ...(payload.read && { readUntil: newest }),
          ...(payload.viewed && { viewedUntil: newest }),
        },
        context,
      );
      return true;
    },
  },
  types: {
    Notification: {
      context: describeContext,
      count_senders: ({ senders }: Notice) => senders.length,
      // If the newest event brings ready data, that is used alone; otherwise the items of all
      // events are listed, newest first.
      data: ({ happenings }: Notice) =>
        happenings[0]?.data ?? { items: happenings.flatMap(({ item }) => item ?? []) },
      grouped: ({ senders }: Notice) => senders.length > 1,
      notification_type: ({ kind }: Notice) => kind,
      recipient: (_: Notice, __, context) => Number(readerOf(context).account?.id),
      senders: ({ senders }: Notice, _, context) => toAccounts(senders.slice(0, NAMED), context),
    },
  },
};

function findNotice(id: number, context: SignedIn): Notice {
  return (
    noticesOf(context).find((notice) => notice.id === id) ?? fail(404, 'There is no such notice.')
  );
}

/**
 * Replaces the single entry of the member. `read` isn't merged, so a caller has to pass the
 * complete record.
 */
function mark(changes: Partial<NoticeMarks>, context: SignedIn) {
  const marks = { ...marksOf(context), ...changes };
  context.store.change((state) => {
    const others = state.noticeMarks.filter(({ owner }) => owner !== marks.owner);
    state.noticeMarks = [...others, marks];
  });
}

function toAccounts(ids: readonly string[], context: ApiContext) {
  const reader = readerOf(context);
  // An account for which the reader gets no author is left out, so the result can be shorter than
  // `ids`.
  return ids.flatMap((owner) => reader.authorOf({ owner }) ?? []);
}

/** The data of a notice, in the format of its kind. */
function describeContext({ happenings, id, kind }: Notice, _: unknown, context: ApiContext) {
  const [newest] = happenings;
  const about = { contextId: id };
  const reactions = listOf(happenings.flatMap(({ reaction }) => reaction ?? []));
  switch (kind) {
    case 'REACTED_ON_ACTIVITY':
      return {
        __typename: 'ActivityReactionsNotification',
        ...about,
        activity: newest?.post,
        reactions,
      };
    case 'REACTED_ON_COMMENT':
      return {
        __typename: 'CommentReactionsNotification',
        ...about,
        comment: newest?.comment,
        reactions,
      };
    case 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED':
      return {
        __typename: 'NotificationInstrumentContext',
        ...about,
        activities: listOf(happenings.flatMap(({ post }) => post ?? [])),
      };
    case 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING':
    case 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS':
      return {
        __typename: 'CommentedActivityNotificationContext',
        ...about,
        activity: newest?.post,
        profile: newest?.post && readerOf(context).authorOf(newest.post),
      };
    default:
      return null;
  }
}

/** A paginated list. */
function listOf<Item>(items: readonly Item[]) {
  // Returns a function so that the page arguments of the query arrive when the field is resolved;
  // `count` still covers all items.
  return (page: Page) => ({ count: items.length, results: pageOf(items, page) });
}
