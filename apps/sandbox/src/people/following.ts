import type { Account } from '../accounts/account.ts';
import { fail } from '../api/errors.ts';
import { type Page, pageOf } from '../api/page.ts';
import type { SignedIn, Subject } from '../api/subject.ts';
import type { State } from '../state/state.ts';
import { findMember, profileIdOf } from './finding.ts';
import {
  createRelationId,
  type Follow,
  findBlock,
  findFollow,
  isShown,
  viewerOf,
} from './relations.ts';

interface Wish {
  followee: number;
  send_notification?: boolean | null;
}

type Answer = { status: string };
type Answers = Answer & { all_pending?: boolean | null; followers?: number[] | null };

export const following: Subject = {
  signedIn: {
    bulkCreateFollower({ payload }: { payload?: { followees: number[] } | null }, context) {
      const wishes = (payload?.followees ?? []).map((followee) => ({ followee }));
      // Follows all members or, if one can't be followed, none.
      const members = wishes.map((wish) => findFollowable(wish, context));
      return members.map((member) => follow(member, true, context));
    },
    bulkUpdatePendingFollower({ payload }: { payload?: Answers | null }, context) {
      const status = readAnswer(payload?.status ?? '');
      const answered = listPending(context).filter(
        ({ id }) => payload?.all_pending || payload?.followers?.includes(id),
      );
      return answer(answered, status, context);
    },
    createdFollower: ({ payload }: { payload: Wish }, context) =>
      follow(findFollowable(payload, context), payload.send_notification ?? true, context),
    deleteFollower: ({ id }: { id: number }, context) =>
      remove(findOwn(id, 'follower', context), context),
    deleteSubscriber: ({ id }: { id: number }, context) =>
      remove(findOwn(id, 'followee', context), context),
    getPendingFollowers(page: Page, context) {
      const pending = listPending(context);
      const results = pageOf(pending, page).map(({ follower, id }) => ({
        id,
        follower: context.store.state.accounts.find((account) => account.id === follower),
      }));
      return { count: pending.length, results };
    },
    updateFollower(args: { id: number; payload: { send_notification: boolean } }, context) {
      const own = findOwn(args.id, 'follower', context);
      context.store.change(() => {
        own.send_notification = args.payload.send_notification;
      });
      return own;
    },
    updatePendingFollower({ id, payload }: { id: number; payload: Answer }, context) {
      const status = readAnswer(payload.status);
      const pending = listPending(context).find((other) => other.id === id);
      return pending
        ? answer([pending], status, context)[0]
        : fail(404, 'There is no such request.');
    },
  },
  types: {
    Follower: {
      followee: ({ followee }: Follow) => profileIdOf({ id: followee }),
      send_notification: ({ follower, send_notification }: Follow, _: unknown, context) =>
        viewerOf(context)?.id === follower ? send_notification : null,
    },
  },
};

function findFollowable({ followee }: Wish, { account, store }: SignedIn): Account {
  const member = findMember(store.state, followee);
  if (member === account) {
    return fail(400, 'You can’t follow yourself.');
  }
  if (!account.profile) {
    return fail(400, 'Members see who follows them, so please create a profile first.');
  }
  return findBlock(member, account, store.state) || findBlock(account, member, store.state)
    ? fail(403, 'One of you has blocked the other.')
    : member;
}

/** Creates a follow. An existing one stays as it is. */
function follow(member: Account, send_notification: boolean, { account, clock, store }: SignedIn) {
  const known = findFollow(account, member, store.state);
  if (known) {
    return known;
  }
  const created: Follow = {
    id: createRelationId(),
    created: clock.now().toISOString(),
    followee: member.id,
    follower: account.id,
    send_notification,
    status: member.profile?.is_public ? 'accepted' : 'pending',
  };
  store.change(({ follows }) => follows.push(created));
  return created;
}

/** The caller's own follow, as follower or as followed member. */
function findOwn(id: number, part: 'followee' | 'follower', { account, store }: SignedIn): Follow {
  return (
    store.state.follows.find((follow) => follow.id === id && follow[part] === account.id) ??
    fail(404, 'There is no such follow.')
  );
}

function remove(removed: Follow, { store }: SignedIn): boolean {
  store.change((state) => {
    state.follows = state.follows.filter((follow) => follow !== removed);
  });
  return true;
}

/** Requests to follow the caller, the newest first. */
function listPending({ account, store: { state } }: SignedIn): Follow[] {
  const shown = new Set(state.accounts.filter(isShown).map(({ id }) => id));
  return state.follows
    .filter(
      ({ followee, follower, status }) =>
        followee === account.id && status === 'pending' && shown.has(follower),
    )
    .reverse();
}

function readAnswer(status: string) {
  return status === 'accepted' || status === 'rejected'
    ? status
    : fail(400, 'A request is either accepted or rejected.');
}

function answer(pending: Follow[], status: Follow['status'], { clock, store }: SignedIn): Follow[] {
  const answered = clock.now().toISOString();
  store.change(() => {
    for (const one of pending) {
      Object.assign(one, { answered, status });
    }
  });
  return pending;
}

/** Removes the follows between two members. */
export function part(state: State, one: Account, other: Account) {
  state.follows = state.follows.filter(
    ({ followee, follower }) =>
      !(followee === one.id && follower === other.id) &&
      !(followee === other.id && follower === one.id),
  );
}
