import type { Account } from '../accounts/account.ts';
import type { State } from '../state/state.ts';

/** A private member is followed from the moment that they accept it. */
export interface Follow {
  id: number;
  created: string;
  /** Accounts. */
  followee: string;
  follower: string;
  /** Whether the follower wants to be told of what the other writes. */
  send_notification: boolean;
  status: 'accepted' | 'pending';
}

export interface Block {
  id: number;
  /** Accounts. */
  blocked: string;
  blocker: string;
  created: string;
  /** Of one who is only muted, posts can still be found. */
  is_hard: boolean;
}

type Viewer = Account | undefined;

/** Whether somebody, who may be a guest, belongs to those for whom a member's private posts are. */
export const isFollowedBy = (member: Account, viewer: Viewer, { follows }: State): boolean =>
  member === viewer ||
  follows.some(
    ({ followee, follower, status }) =>
      status === 'accepted' && followee === member.id && follower === viewer?.id,
  );

/** Whether somebody may see what a member holds and watches. */
export const isOpenTo = (member: Account, viewer: Viewer, state: State): boolean =>
  member.profile?.is_public === true || isFollowedBy(member, viewer, state);
