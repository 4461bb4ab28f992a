/*
 * Builds the seeded discussion out of accounts and portfolios. Posts and comments are collected,
 * sorted by time and numbered first, because reactions and the links between comments need their
 * final ids. Many steps change the posts in place, so written.posts and posts hold the same
 * objects. The choices made here rest on chance with fixed words, so equal input gives equal
 * choices.
 */
import type { Account } from '../../accounts/account.ts';
import type { Market } from '../../market/market.ts';
import type { Portfolio, Share } from '../../portfolios/portfolio.ts';
import type { State } from '../../state/state.ts';
import { createPost, type Post } from '../post.ts';
import { chance, sortBy } from './chance.ts';
import { codeOf } from './codes.ts';
import { bookmark, react, vote } from './echo.ts';
import { reportDeeds } from './system-posts.ts';
import { findWriters } from './writers.ts';
import { type CommentDraft, publish } from './written-posts.ts';

type Discussion = Pick<
  State,
  'bookmarks' | 'comments' | 'posts' | 'reactions' | 'seenPosts' | 'shares' | 'votes'
>;

/** The number of posts that other members share again. */
const REPOSTS = 8;

/** The seeded posts and comments with their reactions. */
export function createDiscussion(
  accounts: readonly Account[],
  portfolios: readonly Portfolio[],
  now: Date,
  market: Market,
): Discussion {
  const writers = findWriters(accounts);
  const written = publish(writers, now, market);
  const shares = showPortfolios(written.posts, portfolios);
  // inTurn returns a new list but numbers the objects themselves, so the entries of written.posts
  // have their final ids too when bookmark gets them.
  const posts = inTurn([
    ...written.posts,
    ...repeat(written.posts, writers.all, now),
    ...reportDeeds(writers.all, portfolios, now),
  ]);
  // Numbers the media across all posts, so no two of them share an id.
  posts
    .flatMap(({ media }) => media)
    .forEach((media, index) => {
      media.id = index + 1;
    });
  pinOne(written.posts);
  const drafts = inTurn(written.comments);
  // Drafts point to each other as objects. The map turns these into ids and works because inTurn
  // hands back the same objects.
  const ids = new Map<CommentDraft | undefined, number>(drafts.map((draft) => [draft, draft.id]));
  // A comment that begins a thread finds no id in the map, so its parent and root become null.
  const comments = drafts.map(({ answers, begins, ...comment }) => ({
    ...comment,
    parent: ids.get(answers) ?? null,
    root: ids.get(begins) ?? null,
  }));
  return {
    bookmarks: bookmark(writers.all, written.posts, now),
    comments,
    posts,
    reactions: inTurn([
      ...react(writers.all, posts, 'activity.activity', now),
      ...react(writers.all, comments, 'activity.activitycomment', now),
    ]),
    seenPosts: [],
    shares,
    votes: vote(
      writers.all,
      posts.filter(({ activity_type }) => activity_type === 'INVESTMENT_DECISION'),
      now,
    ),
  };
}

/** Sorts by time and numbers the items. */
function inTurn<Item extends { created: string }>(items: readonly Item[]) {
  // Compares the times as text, which is right for ISO times of one format.
  const sorted = items.toSorted((one, other) => (one.created < other.created ? -1 : 1));
  return sorted.map((item, index) => Object.assign(item, { id: index + 1 }));
}

/** Attaches a portfolio with hidden amounts to posts that ask for feedback. */
function showPortfolios(posts: readonly Post[], portfolios: readonly Portfolio[]): Share[] {
  const shown = posts.flatMap((post) => {
    const own = portfolios.find(({ owner }) => owner === post.owner);
    if (!own || post.activity_type !== 'PORTFOLIO_FEEDBACK') {
      return [];
    }
    // Depends on the portfolio alone, so several posts with one portfolio get the same code, and
    // the map at the end keeps a single share for it.
    const code = codeOf(own.uuid);
    post.data = { dashboard: { link: `/dashboard/${code}`, name: own.name, uuid: own.uuid } };
    return {
      code,
      cover: 0.2 + 3 * chance(own.uuid),
      hides_author: false,
      owner: own.owner,
      portfolio: own.uuid,
      views: 0,
    };
  });
  return [...new Map(shown.map((share) => [share.code, share])).values()];
}

function repeat(posts: readonly Post[], members: readonly Account[], now: Date): Post[] {
  const open = posts.filter(({ access_type }) => access_type === 'PUBLIC');
  // Sorting by chance and cutting the list gives a mixed choice that stays the same for the same
  // codes.
  return sortBy(open, ({ code }) => chance(code, 'again'))
    .slice(0, REPOSTS)
    .flatMap(({ code, created, language, owner }) => {
      // Picks a member with a public profile who reads the language and isn't the author. If there
      // is none, the post isn't shared, so there may be fewer than REPOSTS.
      const [fan] = sortBy(
        members.filter(
          ({ feed_languages, id, profile }) =>
            id !== owner && profile?.is_public && feed_languages.includes(language ?? ''),
        ),
        ({ id }) => chance(id, code),
      );
      // The post is shared again after a fifth of its age: one from ten days ago is shared two
      // days after it was written.
      const since = Date.parse(created);
      return fan
        ? createPost({
            id: 0,
            activity_type: 'SHARED',
            attached: code,
            code: codeOf(code, 'again'),
            created: new Date(since + (now.getTime() - since) * 0.2).toISOString(),
            language,
            owner: fan.id,
          })
        : [];
    });
}

/** Pins the third post of each member who has so many. */
function pinOne(posts: readonly Post[]) {
  for (const own of Map.groupBy(posts, ({ owner }) => owner).values()) {
    // Third in the order that publish gave, since inTurn sorts a copy. With fewer than three
    // posts, best is undefined and nothing is pinned.
    const [, , best] = own;
    if (best) {
      best.pinned = true;
    }
  }
}
