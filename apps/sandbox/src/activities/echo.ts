import type { State } from '../state/state.ts';
import type { Post, Reaction } from './post.ts';
import { POST, type ReactionTarget } from './targets.ts';

const HOUR_MS = 3_600_000;
/** Hours by which a post is treated as newer for each doubling of its reactions. */
const LEAD = 20;
/** Hours that are subtracted from posts that moderators have marked as time-sensitive. */
const PENALTY = 72;

export function reactionsTo(
  { reactions }: State,
  content_type: ReactionTarget,
  { id }: { id: number },
): Reaction[] {
  return reactions.filter((one) => one.object_id === id && one.content_type === content_type);
}

/** The weight of the reactions to each post. A comment counts more than an emoji. */
export function weighEcho({ comments, posts, reactions, votes }: State): (post: Post) => number {
  const weights = new Map(posts.map(({ code }) => [code, 0]));
  const codes = new Map(posts.map(({ code, id }) => [id, code]));
  const add = (code: string | undefined, weight: number) => {
    if (code !== undefined) {
      weights.set(code, (weights.get(code) ?? 0) + weight);
    }
  };
  for (const { content_type, object_id } of reactions) {
    add(content_type === POST ? codes.get(object_id) : undefined, 1);
  }
  for (const { post } of comments) {
    add(post, 3);
  }
  for (const { post } of votes) {
    add(post, 0.5);
  }
  return ({ code }) => weights.get(code) ?? 0;
}

/**
 * The rank of a trending post. It doesn't depend on the current time, so that the order of a list
 * stays the same while it is read.
 */
export function heatOf({ created, is_time_sensitive }: Post, echo: number): number {
  const lead = LEAD * Math.log2(1 + echo) - (is_time_sensitive ? PENALTY : 0);
  return Date.parse(created) / HOUR_MS + lead;
}
