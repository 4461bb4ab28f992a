/*
 * Answers the queries for lists of posts. Both lists take the same path: choose the posts, drop
 * those the reader shouldn't see, apply the filter, sort, then cut out a page. The general list
 * can start from bookmarks and leaves out blocked authors, while the feed leaves out muted ones
 * and can be limited to followed authors. Paging comes last, since counts and order need the whole
 * list.
 */
import { type Page, pageOf } from '../api/page.ts';
import type { ApiContext, Subject } from '../api/subject.ts';
import { VISITED } from '../events/names.ts';
import { fold } from '../fold.ts';
import type { State } from '../state/state.ts';
import { ADVERTISEMENT } from './campaigns.ts';
import { heatOf, weighEcho } from './echo.ts';
import type { Post } from './post.ts';
import { findPost, type Reader, readerOf } from './reader.ts';
import { listMentions, readPlainText } from './rich-text.ts';
import { tradeOf } from './trades.ts';

type Optional<Value> = Value | null | undefined;
/**
 * A missing list means no restriction.
 */
type Texts = Optional<(string | null)[]>;

interface Filter extends Page {
  activity_type?: Optional<string>;
  activity_type__in?: Texts;
  activity_type__not_in?: Texts;
  bookmark_profile?: Optional<string>;
  /**
   * Has an effect only together with `languages`: it lets posts without a language pass as well.
   */
  empty_language?: Optional<boolean>;
  exclude_empty?: Optional<boolean>;
  exclude_transaction_empty?: Optional<boolean>;
  isin?: Optional<string>;
  language__isnull?: Optional<boolean>;
  languages?: Texts;
  ordering?: Optional<string>;
  pinned?: Optional<boolean>;
  profile?: Optional<string>;
  search?: Optional<string>;
  tags?: Texts;
  untrended?: Optional<boolean>;
}

export const postLists: Subject = {
  open: {
    getActivities(filter: Filter, context) {
      const reader = readerOf(context);
      const { state } = context.store;
      const posts = findBookmarked(filter, reader, state)
        .filter((post) => !reader.hasBlocked(post) && isShown(post, reader, context))
        .filter((post) => matches(post, filter, reader, context));
      const ordering = filter.bookmark_profile ? '' : (filter.ordering ?? '');
      return { count: posts.length, results: pageOf(sort(posts, ordering, state), filter) };
    },
    getActivity: ({ code }: { code: string }, context) => findPost(code, context),
    // Only visits are counted. For other events the answer is 0 and the post isn't even looked up.
    getActivityEventsCount: (
      { code, event_name }: { code: string; event_name: string },
      context,
    ) => (event_name === VISITED ? findPost(code, context).views : 0),
    getActivityFeed(filter: Filter, context) {
      const reader = readerOf(context);
      const { state } = context.store;
      // "recent" has no branch of its own in sort and falls through to the newest first, as does
      // "follow" after its filter.
      const ordering = filter.ordering ?? 'recent';
      const posts = state.posts
        .filter((post) => !reader.hasMuted(post) && isShown(post, reader, context))
        .filter((post) => ordering !== 'follow' || reader.follows(post))
        .filter((post) => matches(post, filter, reader, context));
      const sorted = sort(posts, ordering, state);
      // Seen posts move down only in "trending", not in "trending_global". This must follow the
      // sort, whose order it keeps among unseen posts.
      const shown = ordering === 'trending' ? putSeenLast(sorted, reader, state) : sorted;
      return { results: pageOf(shown, filter) };
    },
  },
};

/** A post about a trade is hidden once the trade was deleted. */
function isShown(post: Post, reader: Reader, context: ApiContext): boolean {
  // Other posts are shown without looking for a trade.
  const isOfTrade = post.source === 'SYSTEM' && post.transaction !== null;
  return reader.maySee(post) && (!isOfTrade || tradeOf(post, context) !== undefined);
}

function matches(post: Post, filter: Filter, reader: Reader, { market }: ApiContext): boolean {
  const { activity_type, language, source } = post;
  const { isin, languages, profile, search, tags } = filter;
  // Concerns the text alone. A post without text still passes `exclude_empty` if it has an
  // attached post or media.
  const isEmpty = post.delta === null;
  // An empty list differs from a missing one: it matches no type. The same goes for `tags`,
  // whereas empty `languages` match everything.
  const isFromOneOf = (texts: Texts, text: string) => !texts || texts.includes(text);
  return (
    // Advertisements have their own query.
    activity_type !== ADVERTISEMENT &&
    (!filter.activity_type || filter.activity_type === activity_type) &&
    isFromOneOf(filter.activity_type__in, activity_type) &&
    !filter.activity_type__not_in?.includes(activity_type) &&
    !(filter.exclude_empty && isEmpty && !post.attached && !post.media.length) &&
    !(filter.exclude_transaction_empty && isEmpty && source === 'SYSTEM' && post.transaction) &&
    (typeof filter.language__isnull !== 'boolean' ||
      (language === null) === filter.language__isnull) &&
    // If no languages are requested, posts in all languages match.
    (!languages?.length ||
      (language === null ? filter.empty_language === true : languages.includes(language))) &&
    (typeof filter.pinned !== 'boolean' || post.pinned === filter.pinned) &&
    (typeof filter.untrended !== 'boolean' || post.untrended === filter.untrended) &&
    (!profile ||
      reader.authorOf(post)?.profile?.username.toLowerCase() === profile.toLowerCase()) &&
    (!tags || post.tags.some((tag) => tags.some((wanted) => isSame(tag, wanted ?? '')))) &&
    (!isin || listSymbols(post).includes(isin)) &&
    (!search?.trim() || isAbout(post, search, (symbol) => market.find(symbol)?.short_name))
  );
}

/** The symbols of attached and mentioned instruments. */
export function listSymbols({ delta, symbols }: Post): string[] {
  // An instrument that is both attached and mentioned is listed once, attached ones first.
  return [...new Set([...symbols, ...listMentions(delta, 'security')])];
}

/** Whether the post contains all words, in upper or lower case. */
function isAbout(
  post: Post,
  search: string,
  nameOf: (symbol: string) => string | undefined,
): boolean {
  const names = listSymbols(post).map(nameOf);
  // Names of instruments are searched only in posts with text. An unknown symbol has no name and
  // adds nothing to the joined string.
  const text = fold([readPlainText(post.delta), ...(post.delta ? names : [])].join(' '));
  // Words may stand in any order and match inside longer ones, so "app" finds "Apple".
  return fold(search.trim())
    .split(/\s+/)
    .every((word) => text.includes(word));
}

function isSame(one: string, other: string): boolean {
  return fold(one.trim()) === fold(other.trim());
}

function sort(posts: readonly Post[], ordering: string, state: State): Post[] {
  if (ordering === 'trending' || ordering === 'trending_global') {
    const echoOf = weighEcho(state);
    // "trending" weighs reactions against age, "trending_global" ignores age. An echo of 3 lifts a
    // post as if it were 40 hours newer, since 20 × log2(1 + 3) = 40.
    const weigh = (post: Post) =>
      ordering === 'trending' ? heatOf(post, echoOf(post)) : echoOf(post);
    // Weights are computed once for each post before sorting, not at each comparison.
    const weights = new Map(posts.map((post) => [post, weigh(post)]));
    return posts
      .filter(({ untrended }) => !untrended)
      .sort((one, other) => (weights.get(other) ?? 0) - (weights.get(one) ?? 0));
  }
  // Bookmarks are sorted already.
  return ordering === 'bookmark' || ordering === '-bookmarks__created'
    ? [...posts]
    : newestFirst(posts);
}

/** The newest first; of the same time, the one that was stored last. */
function newestFirst<Item extends { created: string }>(items: readonly Item[]): Item[] {
  // The sort is stable, so reversing first puts the later stored of two equal times in front. It
  // also makes a copy, so the sort doesn't reorder the list in the state. Times are compared as
  // text, which works because ISO strings of one format sort by time.
  return items
    .toReversed()
    .sort((one, other) => (one.created < other.created ? 1 : -Number(one.created > other.created)));
}

/**
 * The bookmarked posts if the filter asks for them, the newest bookmark first; otherwise all posts.
 * Members can only read their own bookmarks.
 */
function findBookmarked(
  { bookmark_profile, ordering }: Filter,
  { account }: Reader,
  { bookmarks, posts }: State,
): readonly Post[] {
  if (!bookmark_profile && ordering !== 'bookmark') {
    return posts;
  }
  // Asking for the bookmarks of another username gives an empty list, not an error. Without a
  // username, the ordering "bookmark" means the reader's own.
  const isOwn = !bookmark_profile || bookmark_profile === account?.profile?.username;
  const codes = new Map(posts.map((post) => [post.code, post]));
  const own = bookmarks.filter(({ owner }) => isOwn && owner === account?.id);
  // Bookmarks of posts that no longer exist are dropped.
  return newestFirst(own).flatMap(({ post }) => codes.get(post) ?? []);
}

/** Puts the posts that the member has seen at the end, the one seen last below all others. */
function putSeenLast(
  posts: readonly Post[],
  { account }: Reader,
  { seenPosts }: State,
): readonly Post[] {
  const own = seenPosts.filter(({ owner }) => owner === account?.id);
  // A later place in the list means seen later. If A and then B were seen, the order B, C, A
  // becomes C, A, B: unseen C gets -1, A gets 0 and B gets 1.
  const places = new Map(own.map(({ post }, index) => [post, index]));
  const placeOf = ({ code }: Post) => places.get(code) ?? -1;
  return posts.toSorted((one, other) => placeOf(one) - placeOf(other));
}
