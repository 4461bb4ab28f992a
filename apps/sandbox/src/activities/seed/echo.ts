/*
 * Turns finished posts and comments into the traces that readers leave on them: reactions, poll
 * votes and bookmarks. Each of the three exported functions goes through all pairs of item and
 * reader, keeps a pair if its draw from chance is below a threshold, and lets between place the
 * result after the item's own time. The draws are keyed by the item and the reader, plus a word
 * for the purpose in most cases. The items must therefore have their final ids, codes and times
 * before they are passed in.
 */
import type { Account } from '../../accounts/account.ts';
import type { Mark, Post, Reaction, Vote } from '../post.ts';
import type { ReactionTarget } from '../targets.ts';
import { chance, pick } from './chance.ts';

/** Reactions that are listed several times are chosen more often. */
const REACTIONS = [
  ':thumbs_up:',
  ':thumbs_up:',
  ':thumbs_up:',
  ':red-heart:',
  ':red-heart:',
  ':rocket:',
  ':face_with_tears_of_joy:',
  ':gorilla:',
  ':loudly-crying-face:',
  ':sos:',
];
/** The highest share of readers who react. */
const APPEAL = { comment: 0.2, post: 0.8, report: 0.1 };

/**
 * What posts and comments have in common for a reaction. Only a post has a source, which lowers
 * the appeal of system reports.
 */
interface Thing {
  id: number;
  created: string;
  owner: string;
  source?: Post['source'];
}

/** Creates reactions: many for a few items, and few for most. */
export function react(
  readers: readonly Account[],
  things: readonly Thing[],
  content_type: ReactionTarget,
  now: Date,
): Omit<Reaction, 'id'>[] {
  const kind = content_type === 'activity.activity' ? 'post' : 'comment';
  return things.flatMap(({ created, id: object_id, owner, source }) => {
    // The kind is part of the key, so that post 12 and comment 12 get separate draws although
    // their ids are equal.
    const name = `${kind}${object_id}`;
    // The fourth power keeps most items quiet. With a draw of 0.5, a post gets 0.8 * 0.0625 =
    // 0.05, so about one reader in twenty reacts, and a system report gets 0.1 * 0.0625 = 0.00625.
    // Only a draw close to 1 comes near the share in APPEAL.
    const appeal = APPEAL[source === 'SYSTEM' ? 'report' : kind] * chance(name) ** 4;
    return readers
      .filter(({ id }) => id !== owner && chance(name, id) < appeal)
      .map(({ id }) => ({
        content_type,
        created: between(created, now, chance(name, id, 'when')),
        object_id,
        owner: id,
        reaction_type: pick(REACTIONS, name, id, 'type') ?? '',
      }));
  });
}

/**
 * About half of the readers vote in each poll, each of them once and for one of its symbols. The
 * poll's owner is left out. The time has its own key, 'when': a voter's first draw is below 0.5,
 * so reusing it would press all votes into the first eighth of the period, as 0.5 ** 3 = 0.125.
 */
export function vote(readers: readonly Account[], polls: readonly Post[], now: Date): Vote[] {
  return polls.flatMap(({ code, created, owner, symbols }) =>
    readers
      .filter(({ id }) => id !== owner && chance(code, id, 'votes') < 0.5)
      .map(({ id }) => ({
        created: between(created, now, chance(code, id, 'when')),
        owner: id,
        post: code,
        symbol: pick(symbols, code, id, 'vote') ?? '',
      })),
  );
}

/**
 * About 4% of the readers keep a post. Unlike in react and vote, owners can do this with their own
 * posts. The keys 'keeps' and 'kept' must differ: a draw that passed the filter is below 0.04, and
 * its cube would put every bookmark almost at the moment of the post.
 */
export function bookmark(readers: readonly Account[], posts: readonly Post[], now: Date): Mark[] {
  return posts.flatMap(({ code, created }) =>
    readers
      .filter(({ id }) => chance(code, id, 'keeps') < 0.04)
      .map(({ id }) => ({
        created: between(created, now, chance(code, id, 'kept')),
        owner: id,
        post: code,
      })),
  );
}

/** A time after the start, for most items within the first day. */
function between(start: string, now: Date, share: number): string {
  const since = Date.parse(start);
  // Echoes end three days after the start, or now if the item is younger, so that nothing is dated
  // in the future.
  const age = Math.min(now.getTime() - since, 3 * 86_400_000);
  // The cube moves times towards the start. For an item older than three days, a share of 0.5
  // gives 72 h * 0.125 = 9 hours, and the first day lasts up to a share of about 0.69.
  return new Date(since + age * share ** 3).toISOString();
}
