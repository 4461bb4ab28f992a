import type { Account } from '../accounts/account.ts';
import { findSignedIn } from '../accounts/sessions.ts';
import { fail } from '../api/errors.ts';
import type { ApiContext } from '../api/subject.ts';
import { isFollowedBy } from '../people/relations.ts';
import type { State } from '../state/state.ts';
import { advertisers } from './campaigns.ts';
import type { Comment, Post } from './post.ts';

/** The member or guest who sent the request, and what they may see. */
export interface Reader {
  account: Account | undefined;
  authorOf(thing: { owner: string }): Account | undefined;
  follows(thing: { owner: string }): boolean;
  /**
   * Whether the reader has blocked the author completely, so that all posts and comments are
   * hidden.
   */
  hasBlocked(thing: { owner: string }): boolean;
  /** Whether the reader has blocked the author in any way, so that the posts aren't in the feed. */
  hasMuted(thing: { owner: string }): boolean;
  /**
   * Whether the comment, or the thread that it belongs to, was written by a completely blocked
   * member.
   */
  isOutOfSight(comment: Comment): boolean;
  maySee(post: Post): boolean;
}

/** Cached until the state changes, because lists need the same authors many times. */
export function readerOf(context: ApiContext): Reader {
  const account = findSignedIn(context)?.account;
  const { derive, state } = context.store;
  const readers = derive(noReaders);
  const reader = readers.get(account) ?? createReader(account, state);
  readers.set(account, reader);
  return reader;
}

const noReaders = () => new Map<Account | undefined, Reader>();

function createReader(account: Account | undefined, state: State): Reader {
  const { accounts, blocks, follows } = state;
  const authors = new Map(
    [...advertisers, ...accounts]
      .filter(({ suspended }) => !suspended)
      .map((author) => [author.id, author]),
  );
  const own = blocks.filter(({ blocker }) => blocker === account?.id);
  const muted = new Set(own.map(({ blocked }) => blocked));
  const blocked = new Set(own.filter(({ is_hard }) => is_hard).map((block) => block.blocked));
  const closed = new Set(
    state.comments.filter(({ owner }) => blocked.has(owner)).map(({ id }) => id),
  );
  const followed = new Set(
    follows.filter(({ follower }) => follower === account?.id).map(({ followee }) => followee),
  );

  const belongsTo = (author: Account) =>
    author === account || (followed.has(author.id) && isFollowedBy(author, account, state));

  return {
    account,
    authorOf: ({ owner }) => authors.get(owner),
    follows({ owner }) {
      const author = authors.get(owner);
      return author !== undefined && author !== account && belongsTo(author);
    },
    hasBlocked: ({ owner }) => blocked.has(owner),
    hasMuted: ({ owner }) => muted.has(owner),
    isOutOfSight: ({ owner, root }) => blocked.has(owner) || (root !== null && closed.has(root)),
    maySee(post) {
      const author = authors.get(post.owner);
      return author !== undefined && (isPublic(post, author) || belongsTo(author));
    },
  };
}

/**
 * Posts that the system has written are only public if the author's profile is. A post about a
 * trade is also public if the author has added a text.
 */
function isPublic(post: Post, { profile }: Account): boolean {
  const { access_type, activity_type, delta, source } = post;
  const isOpen = profile?.is_public === true;
  return source === 'SYSTEM' && activity_type.endsWith('_WATCHLIST')
    ? isOpen
    : access_type === 'PUBLIC' && (isOpen || source !== 'SYSTEM' || delta !== null);
}

/** The post, if the reader may see it. */
export function findPost(code: string, context: ApiContext, reader = readerOf(context)): Post {
  const post = context.store.state.posts.find((other) => other.code === code);
  return post && reader.maySee(post) ? post : fail(404, 'There is no such post.');
}
