import type { State } from '../state/state.ts';
import type { Post, Reaction } from './post.ts';
import { POST, type ReactionTarget } from './targets.ts';

const HOUR_MS = 3_600_000;
/** How many hours a post stays ahead for each doubling of what came back. */
const LEAD = 20;
/** What moderators take from posts that were only right for a moment. */
const PENALTY = 72;

export function reactionsTo(
  { reactions }: State,
  content_type: ReactionTarget,
  { id }: { id: number },
): Reaction[] {
  return reactions.filter((one) => one.object_id === id && one.content_type === content_type);
}

/** What each post has brought: a comment takes more than a tap. */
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

/** Stays as it is while time goes by, so that a list doesn't move while somebody reads it. */
export function heatOf({ created, is_time_sensitive }: Post, echo: number): number {
  const lead = LEAD * Math.log2(1 + echo) - (is_time_sensitive ? PENALTY : 0);
  return Date.parse(created) / HOUR_MS + lead;
}
