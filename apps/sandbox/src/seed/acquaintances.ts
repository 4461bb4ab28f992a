/*
 * Creates the follows and blocks between the seeded accounts. Every ordered pair of shown members
 * is tested once, and a number derived from both ids decides whether there is a follow, how old it
 * is and whether it still waits. Nothing is random, so the same accounts always give the same
 * relations, and only the dates move with the given time.
 */
import type { Account } from '../accounts/account.ts';
import { DAY_MS } from '../calendar.ts';
import { seedOf } from '../market/walk.ts';
import { type Block, type Follow, isShown } from '../people/relations.ts';

/** The probability, in percent, that one member follows another. */
const LIKELIHOOD = { sameLanguage: 24, otherwise: 4, ofVerified: 16 };
const LONGEST_DAYS = 700;

const DEMO = 'demo@example.com';
const FRIEND = 'friend@example.com';
const BLOCKED = 'blocked@example.com';
/** The new member has no followers and follows no other member. */
const NEWCOMER = 'new@example.com';

/** Fixed relations, which don't depend on chance. */
const SETTLED: [follower: string, followee: string, isFollowing: boolean][] = [
  [DEMO, FRIEND, true],
  [FRIEND, DEMO, true],
  [DEMO, BLOCKED, false],
  [BLOCKED, DEMO, false],
];

/** The follows and blocks of a new sandbox. */
export function createAcquaintances(accounts: readonly Account[], now: Date) {
  const members = accounts.filter((account) => isShown(account) && account.email !== NEWCOMER);
  // Sorted from the oldest to the newest before numbering, so a higher id means a later follow.
  const follows = members
    .flatMap((follower) =>
      members
        .filter((followee) => followee !== follower && isAcquainted(follower, followee))
        .map((followee) => createFollow(follower, followee, now)),
    )
    .sort((one, other) => (one.created < other.created ? -1 : 1))
    .map((follow, index): Follow => ({ ...follow, id: index + 1 }));
  return { blocks: createBlocks(accounts, now), follows };
}

function isAcquainted(follower: Account, followee: Account): boolean {
  const settled = SETTLED.find(
    ([one, other]) => one === follower.email && other === followee.email,
  );
  const { ofVerified, otherwise, sameLanguage } = LIKELIHOOD;
  // A verified followee who writes in a language the follower reads has 24 + 16 = 40 percent, an
  // unverified one in another language 4.
  const likelihood =
    (follower.feed_languages.includes(followee.language) ? sameLanguage : otherwise) +
    (followee.profile?.verified ? ofVerified : 0);
  // A settled false counts as well, because ?? only passes on null and undefined.
  return settled?.[2] ?? chanceOf(follower, followee) % 100 < likelihood;
}

function createFollow(follower: Account, followee: Account, now: Date): Omit<Follow, 'id'> {
  // The last two digits have already decided on the follow, so the others are used here. From
  // 12321, 21 decides and 123 remains: a follow of a private profile waits, as 123 is divisible by
  // 3, and is 3 days and 123 seconds old.
  const chance = Math.floor(chanceOf(follower, followee) / 100);
  const waits = !followee.profile?.is_public && chance % 3 === 0;
  const age = (chance % (waits ? 10 : LONGEST_DAYS)) * DAY_MS + (chance % 86_399) * 1000;
  return {
    created: new Date(now.getTime() - age).toISOString(),
    followee: followee.id,
    follower: follower.id,
    send_notification: chance % 7 !== 0,
    status: waits ? 'pending' : 'accepted',
  };
}

function createBlocks(accounts: readonly Account[], now: Date): Block[] {
  const idOf = (wanted: string) => accounts.find(({ email }) => email === wanted)?.id ?? '';
  const created = new Date(now.getTime() - 30 * DAY_MS).toISOString();
  return [{ id: 1, blocked: idOf(BLOCKED), blocker: idOf(DEMO), created, is_hard: false }];
}

/**
 * The direction is part of the text, so following and being followed back are separate chances.
 */
const chanceOf = (one: Account, other: Account) => seedOf(`${one.id}>${other.id}`);
