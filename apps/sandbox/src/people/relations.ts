import { randomInt } from 'node:crypto';
import type { Account } from '../accounts/account.ts';
import { findSignedIn } from '../accounts/sessions.ts';
import type { ApiContext } from '../api/subject.ts';
import type { State } from '../state/state.ts';

/** A follow. For private profiles, it begins when the member accepts it. */
export interface Follow {
  id: number;
  /** When the request was accepted or rejected. */
  answered?: string;
  created: string;
  /** Accounts. */
  followee: string;
  follower: string;
  /** Whether the follower gets notices about new posts. */
  send_notification: boolean;
  status: 'accepted' | 'pending' | 'rejected';
}

export interface Block {
  id: number;
  /** Accounts. */
  blocked: string;
  blocker: string;
  created: string;
  /** False if the member is only muted, so that the posts can still be found. */
  is_hard: boolean;
}

declare module '../state/state.ts' {
  interface State {
    blocks: Block[];
    follows: Follow[];
  }
}

type Viewer = Account | undefined;

/** Ids of deleted items aren't used again, because applications may have cached them. */
export const createRelationId = () => randomInt(10 ** 6, 10 ** 9);

/** The account that reads; undefined for guests. */
export const viewerOf = (context: ApiContext): Viewer => findSignedIn(context)?.account;

/** Whether the member is visible to others. */
export const isShown = ({ profile, suspended }: Account): boolean => profile !== null && !suspended;

export const findFollow = (follower: Viewer, followee: Viewer, { follows }: State) =>
  follower &&
  follows.find((follow) => follow.follower === follower.id && follow.followee === followee?.id);

export const findBlock = (blocker: Viewer, blocked: Viewer, { blocks }: State) =>
  blocker && blocks.find((block) => block.blocker === blocker.id && block.blocked === blocked?.id);

/** Whether the reader can see a member's private posts. */
export const isFollowedBy = (member: Account, viewer: Viewer, state: State): boolean =>
  member === viewer || findFollow(viewer, member, state)?.status === 'accepted';

/** Whether the reader can see a member's holdings, watchlist, followers and followed members. */
export const isOpenTo = (member: Account, viewer: Viewer, state: State): boolean =>
  member.profile?.is_public === true || isFollowedBy(member, viewer, state);

/** For each account, the numbers of visible followers and followed members. */
export function countFollows({ accounts, follows }: State) {
  const shown = new Set(accounts.filter(isShown).map(({ id }) => id));
  const followers = new Map<string, number>();
  const followees = new Map<string, number>();
  for (const { followee, follower, status } of follows) {
    if (status === 'accepted' && shown.has(followee) && shown.has(follower)) {
      followers.set(followee, (followers.get(followee) ?? 0) + 1);
      followees.set(follower, (followees.get(follower) ?? 0) + 1);
    }
  }
  return { followees, followers };
}
