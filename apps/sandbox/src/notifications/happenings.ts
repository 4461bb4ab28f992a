/*
 * Derives a member's notices from the stored reactions, comments, posts, follows, visits,
 * transactions and decisions. Each finder turns one kind of record into happenings, and a common
 * filter then drops those that are too old, come from the member, or have a muted or unavailable
 * sender. The finders therefore needn't check this themselves. Nothing is written to the store, so
 * a changed record or setting also changes earlier notices. The value of `about` decides which
 * events end up in the same notice.
 */
import type { Account } from '../accounts/account.ts';
import { ADVERTISEMENT } from '../activities/campaigns.ts';
import { listSymbols } from '../activities/lists.ts';
import type { Comment, Post } from '../activities/post.ts';
import type { Reader } from '../activities/reader.ts';
import { listMentions } from '../activities/rich-text.ts';
import { POST } from '../activities/targets.ts';
import { bookOf } from '../portfolios/books.ts';
import type { Services } from '../services.ts';
import type { Happening } from './happening.ts';

/** The member who gets the notices, and what they can see. */
interface Concerned extends Services {
  account: Account;
  reader: Reader;
}

/**
 * Finds all events that concern a member. They are computed from the stored data, not stored
 * separately.
 */
export function findHappenings(concerned: Concerned): Happening[] {
  // An empty sender stands for the service and skips the search for an author. Times are compared
  // as text, which needs the same ISO format everywhere.
  const { account, reader } = concerned;
  const muted = findMuted(concerned);
  return [
    ...findReactions(concerned),
    ...findComments(concerned),
    ...findPosts(concerned),
    ...findFollows(concerned),
    ...findVisits(concerned),
    ...findBookings(concerned),
    ...findDecisions(concerned),
    welcome(account),
  ].filter(
    ({ created, kind, sender }) =>
      created >= account.created &&
      sender !== account.id &&
      (!sender || reader.authorOf({ owner: sender })) &&
      // Decisions about the member's own content are always reported.
      (kind === 'WARNING_FROM_MODERATOR' || !muted.has(sender)),
  );
}

/** Members whose actions aren't reported: blocked ones, and followed ones without notices. */
function findMuted({ account, store: { state } }: Concerned): Set<string> {
  // Only blocks set by the member count here, not those set against them.
  return new Set([
    ...state.blocks.filter(({ blocker }) => blocker === account.id).map(({ blocked }) => blocked),
    ...state.follows
      .filter(({ follower, send_notification }) => follower === account.id && !send_notification)
      .map(({ followee }) => followee),
  ]);
}

function findReactions({ account, store: { state } }: Concerned): Happening[] {
  const isOwn = ({ owner }: { owner: string }) => owner === account.id;
  // Posts and comments are kept in separate maps, and the reaction's content type selects one, so
  // that a post and a comment with the same id aren't confused.
  const posts = new Map(state.posts.filter(isOwn).map((post) => [post.id, post]));
  const comments = new Map(
    state.comments
      .filter((comment) => isOwn(comment) && !comment.deleted)
      .map((comment) => [comment.id, comment]),
  );
  return state.reactions.flatMap((reaction): Happening[] => {
    const { content_type, created, object_id, owner: sender } = reaction;
    const told = { about: object_id, created, reaction, sender };
    const post = content_type === POST && posts.get(object_id);
    const comment = content_type !== POST && comments.get(object_id);
    return post
      ? [{ ...told, kind: 'REACTED_ON_ACTIVITY', post }]
      : comment
        ? [{ ...told, kind: 'REACTED_ON_COMMENT', comment }]
        : [];
  });
}

/**
 * Goes through the comments once, in stored order, and collects the member's own on the way. A
 * comment stored before the member's first one on a post thus doesn't count as a later
 * contribution. Each comment gives at most one happening, and the order of the checks decides
 * which.
 */
function findComments({ account, reader, store: { state } }: Concerned): Happening[] {
  const posts = new Map(state.posts.map((post) => [post.code, post]));
  // Allows null only because parent and root, which are looked up here, can be null.
  const own = new Set<number | null>();
  /** The codes of posts on which the member has commented before. */
  const joined = new Set<string>();
  return state.comments.flatMap((comment): Happening[] => {
    const post = posts.get(comment.post);
    // Comes before the check for deletion, so a deleted comment of the member still marks the post
    // as joined.
    if (comment.owner === account.id) {
      own.add(comment.id);
      joined.add(comment.post);
      return [];
    }
    if (!post || comment.deleted || !reader.maySee(post)) {
      return [];
    }
    const { created, id, owner: sender, parent, root } = comment;
    const item = { ...nameSender(comment, reader), activity_comment: id, root_comment: root };
    const told = { about: post.code, created, item, post, sender };
    // The parent is preferred to the root: if both 12 (parent) and 7 (root) are the member's, the
    // notice is about 12.
    const answered = [parent, root].find((one) => own.has(one));
    if (answered) {
      return [{ ...told, about: answered, kind: 'NEW_THREAD_IN_COMMENT' }];
    }
    // Checked after answers, so a reply to the member's comment on their own post is reported
    // once, as a reply.
    if (post.owner === account.id) {
      return [{ ...told, kind: 'NEW_COMMENT_IN_ACTIVITY' }];
    }
    if (comment.message.includes(`<profile:${account.profile?.username}>`)) {
      return [{ ...told, kind: 'MENTIONED_IN_COMMENT' }];
    }
    // Authors who answer on their own post aren't counted as other commenters.
    if (!joined.has(post.code) || sender === post.owner) {
      return [];
    }
    // Followed members get a notice each, because `about` includes the sender. All others share
    // the post's code and are combined.
    return reader.follows(comment)
      ? [
          {
            ...told,
            about: `${post.code} ${sender}`,
            kind: 'COMMENTED_ACTIVITY_COMMENTED_BY_FOLLOWING',
          },
        ]
      : [{ ...told, kind: 'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS' }];
  });
}

/**
 * Reports a post for one reason at most: first as a share of the member's post, then as a mention,
 * and last for a symbol. By default `about` is the day, so that mentions of one day are combined,
 * and likewise posts about symbols.
 */
function findPosts(concerned: Concerned): Happening[] {
  const { account, reader, store } = concerned;
  const { posts } = store.state;
  const own = new Set(posts.filter(({ owner }) => owner === account.id).map(({ code }) => code));
  // With the setting off, the list stays empty, no symbol matches, and the books needn't be
  // computed.
  const symbols = account.notifications.in_app_instruments ? findSymbols(concerned) : [];
  return posts.flatMap((post): Happening[] => {
    const { activity_type, attached, created, delta, language, owner: sender, source } = post;
    if (
      sender === account.id ||
      source !== 'CUSTOM' ||
      activity_type === ADVERTISEMENT ||
      !reader.maySee(post)
    ) {
      return [];
    }
    const told = { about: dayOf(created), created, item: nameSender(post, reader), post, sender };
    if (attached && own.has(attached)) {
      return [{ ...told, about: attached, kind: 'SHARED_ACTIVITY' }];
    }
    if (listMentions(delta, 'profile').includes(account.profile?.username ?? '')) {
      return [{ ...told, kind: 'MENTIONED_IN_ACTIVITY' }];
    }
    // Posts without a language count as readable for everyone. The language matters only for
    // symbols; shares and mentions are reported in any language.
    const isRead = language === null || account.feed_languages.includes(language);
    // Takes the first symbol of the post that matches, so a post about several held instruments
    // gives one happening.
    const symbol = isRead && listSymbols(post).find((one) => symbols.includes(one));
    return symbol
      ? [
          {
            ...told,
            item: { activity: post.code, symbol },
            kind: 'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED',
          },
        ]
      : [];
  });
}

/** The symbols of held instruments, and of those with notices. */
function findSymbols({ account, ...services }: Concerned): string[] {
  // Positions that are closed no longer count as held. A symbol may occur twice in the result,
  // which doesn't matter for a search.
  const held = services.store.state.portfolios
    .filter(({ owner }) => owner === account.id)
    .flatMap((portfolio) => bookOf(portfolio, account.currency, services).positions)
    .filter(({ closed }) => closed === null)
    .map(({ symbol }) => symbol);
  return [...held, ...account.notified_of];
}

/**
 * Reports accepted follows to both sides. If there was an answer, its time counts instead of that
 * of the request: asked on 1 March and accepted on 3 March, it belongs to 3 March.
 */
function findFollows({ account, store: { state } }: Concerned): Happening[] {
  return state.follows.flatMap((follow): Happening[] => {
    const { answered, created, followee, follower, status } = follow;
    if (status !== 'accepted') {
      return [];
    }
    const day = dayOf(answered ?? created);
    // The member asked and was accepted, so the sender is the one who answered. Without an answer,
    // the follower gets no notice.
    if (follower === account.id && answered) {
      const kind = 'FOLLOWER_ANSWER_FOR_SENDER';
      return [{ about: day, created: answered, kind, sender: followee }];
    }
    if (followee !== account.id) {
      return [];
    }
    // An answer here was given by the member, hence `isKnown`. Without one, the follow needed no
    // consent and is news.
    return answered
      ? [
          {
            about: day,
            created: answered,
            isKnown: true,
            kind: 'FOLLOWER_REQUEST',
            sender: follower,
          },
        ]
      : [{ about: day, created, kind: 'FOLLOWER_ANSWER', sender: follower }];
  });
}

function findVisits({ account, store: { state } }: Concerned): Happening[] {
  return state.visits
    .filter(({ visited }) => visited === account.id)
    .map(({ created, owner: sender }) => ({
      about: dayOf(created),
      created,
      kind: 'PROFILE_VISITOR',
      sender,
    }));
}

/** Transactions that were booked at the same time are combined. */
function findBookings({ account, store: { state } }: Concerned): Happening[] {
  return state.portfolios
    .filter(({ owner }) => owner === account.id)
    .flatMap(({ transactions }) => transactions)
    .flatMap(({ booked, id }): Happening[] =>
      booked
        ? [
            {
              about: booked,
              created: booked,
              item: { id },
              kind: 'AUTOMATIC_TRANSACTION_CREATED',
              sender: '',
            },
          ]
        : [],
    );
}

function findDecisions({ account, store: { state } }: Concerned): Happening[] {
  // The rest of the decision becomes the notice's data; `owner` is taken out because it is the
  // member.
  return state.decisions
    .filter(({ owner }) => owner === account.id)
    .map(({ created, moderator: sender, owner: _, ...data }) => ({
      about: created,
      created,
      data,
      kind: 'WARNING_FROM_MODERATOR',
      sender,
    }));
}

/**
 * Has the account's own creation time, the earliest that the filter in findHappenings lets
 * through.
 */
function welcome({ created }: Account): Happening {
  const data = {
    headline: 'Welcome to Korvane',
    link: '/search',
    subhead: 'Begin with what moves today.',
    textlink: 'See the top movers',
  };
  return { about: '', created, data, kind: 'CUSTOM', sender: '' };
}

/**
 * Only comments have a `post` property, which holds the code of their post, so `activity` is a
 * post's code in both cases.
 */
function nameSender(thing: Comment | Post, reader: Reader) {
  return {
    activity: 'post' in thing ? thing.post : thing.code,
    author: reader.authorOf(thing)?.profile?.username,
  };
}

/**
 * Cuts the date from the ISO text without converting time zones: 2026-10-23T22:30:00Z gives
 * 2026-10-23, though it is already the 24th in Berlin.
 */
const dayOf = (time: string) => time.slice(0, 10);
