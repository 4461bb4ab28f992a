import { randomInt } from 'node:crypto';
import type { Account } from '../accounts/account.ts';
import { findSignedIn } from '../accounts/sessions.ts';
import type { ApiContext } from '../api/subject.ts';
import type { State } from '../state/state.ts';

/** A private member is followed from the moment that they accept it. */
export interface Follow {
  id: number;
  /** When the member let somebody in who had asked. */
  answered?: string;
  created: string;
  /** Accounts. */
  followee: string;
  follower: string;
  /** Whether the follower wants to be told of what the other writes. */
  send_notification: boolean;
  status: 'accepted' | 'pending' | 'rejected';
}

export interface Block {
  id: number;
  /** Accounts. */
  blocked: string;
  blocker: string;
  created: string;
  /** Posts of somebody who is only muted can still be found. */
  is_hard: boolean;
}

declare module '../state/state.ts' {
  interface State {
    blocks: Block[];
    follows: Follow[];
  }
}

type Viewer = Account | undefined;

/** Never one that was removed, which applications may still remember. */
export const createRelationId = () => randomInt(10 ** 6, 10 ** 9);

/** Who looks; nobody, for a guest. */
export const viewerOf = (context: ApiContext): Viewer => findSignedIn(context)?.account;

/** Whether others find this member at all. */
export const isShown = ({ profile, suspended }: Account): boolean => profile !== null && !suspended;

export const findFollow = (follower: Viewer, followee: Viewer, { follows }: State) =>
  follower &&
  follows.find((follow) => follow.follower === follower.id && follow.followee === followee?.id);

export const findBlock = (blocker: Viewer, blocked: Viewer, { blocks }: State) =>
  blocker && blocks.find((block) => block.blocker === blocker.id && block.blocked === blocked?.id);

/** Whether somebody, who may be a guest, belongs to those for whom a member's private posts are. */
export const isFollowedBy = (member: Account, viewer: Viewer, state: State): boolean =>
  member === viewer || findFollow(viewer, member, state)?.status === 'accepted';

/** Whether somebody may see what a member holds and watches, and who is close to them. */
export const isOpenTo = (member: Account, viewer: Viewer, state: State): boolean =>
  member.profile?.is_public === true || isFollowedBy(member, viewer, state);

/** By account, how many shown members follow it, and how many it follows. */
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
