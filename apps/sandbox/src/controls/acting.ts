import type { Account } from '../accounts/account.ts';
import { type Comment, createContentId, createPost, type Post } from '../activities/post.ts';
import { toRichText } from '../activities/rich-text.ts';
import { COMMENT, POST, type ReactionTarget } from '../activities/targets.ts';
import { BadInput } from '../http/body.ts';
import { createRelationId, type Follow, findBlock, findFollow } from '../people/relations.ts';
import { createTransaction } from '../portfolios/portfolio.ts';
import { createCode } from '../portfolios/share-codes.ts';
import type { Services } from '../services.ts';
import { addFollowers } from './crowd.ts';

/** The context of an action: the member whom it concerns, and the others who do it. */
interface Scene extends Services {
  account: Account;
  /** The number of members who do it. */
  count: number;
  /** Whether each action concerns a different post, if possible. */
  isApart: boolean;
  /** The members who can do it. */
  members: Account[];
  now: string;
}

const REACTIONS = [':thumbs_up:', ':rocket:', ':red-heart:', ':thinking:'];
const REMARKS = [
  'Thanks for sharing, that helps.',
  'I see it the same way.',
  'What made you decide that?',
  'Interesting. How long do you plan to hold?',
];

/** The actions of other members, by their name on the page. */
export const deeds = {
  'React to my newest post': (scene) =>
    react(POST, newest(scene.store.state.posts, scene, 'post'), scene),
  'React to my newest comment': (scene) =>
    react(COMMENT, newest(scene.store.state.comments, scene, 'comment'), scene),
  'Comment on my newest post': (scene) =>
    comment(scene, [newest(scene.store.state.posts, scene, 'post')]),
  'Answer my newest comment': (scene) => {
    const answered = newest(scene.store.state.comments, scene, 'comment');
    comment(scene, [postOf(answered, scene)], answered);
  },
  'Comment where I have commented': (scene) => {
    const { comments } = scene.store.state;
    const own = comments.filter((one) => postOf(one, scene).owner !== scene.account.id);
    comment(scene, [postOf(newest(own, scene, 'comment on a post of others'), scene)]);
  },
  'Mention me in comments': (scene) =>
    comment(scene, foreignPosts(scene), undefined, `<profile:${nameOf(scene)}> have a look. `),
  'Mention me in a post': (scene) => write(scene, `@${nameOf(scene)} what do you think of this?`),
  'Write about what I hold': (scene) => {
    const held = scene.store.state.portfolios
      .filter(({ owner }) => owner === scene.account.id)
      .flatMap(({ transactions }) => transactions)
      .findLast(({ isin }) => scene.market.find(isin));
    write(
      scene,
      `{${need(held, 'nothing in a portfolio').isin}} looks strong after these figures.`,
    );
  },
  'Share my newest post': (scene) =>
    write(scene, 'Worth reading.', newest(scene.store.state.posts, scene, 'post').code),
  'Follow me': (scene) => follow(scene, 'accepted'),
  'Ask to follow me': (scene) => follow(scene, 'pending'),
  'Let me in': ({ account, now, store }) =>
    store.change(({ follows }) => {
      for (const asked of follows) {
        if (asked.follower === account.id && asked.status === 'pending') {
          Object.assign(asked, { answered: now, status: 'accepted' });
        }
      }
    }),
  'Look at my profile': (scene) =>
    scene.store.change(({ visits }) => {
      for (const { id: owner } of choose(scene)) {
        visits.push({ created: scene.now, owner, visited: scene.account.id });
      }
    }),
  'Book a dividend for me': book,
  'Correct my newest comment, as a moderator': (scene) => {
    const { account, now, store } = scene;
    const moderator = store.state.accounts.find(({ profile }) => profile?.is_moderator);
    const corrected = newest(store.state.comments, scene, 'comment');
    store.change(({ decisions }) => {
      corrected.message += ' (Corrected.)';
      decisions.push({
        action: 'update',
        code: corrected.post,
        content_type: 'activitycomment',
        created: now,
        field: 'message',
        moderator: moderator?.id ?? '',
        owner: account.id,
      });
    });
  },
} satisfies Record<string, (scene: Scene) => void>;

export type MemberAction = keyof typeof deeds;

interface Acting {
  account: Account;
  count: number;
  deed: MemberAction;
  isApart: boolean;
}

/** Lets a number of members do something about which the given member gets a notice. */
export function act({ deed, ...wish }: Acting, services: Services) {
  const { accounts, comments, follows, posts, reactions } = services.store.state;
  const others = accounts.filter(
    (other) =>
      other !== wish.account &&
      other.profile?.is_public &&
      !other.suspended &&
      !findBlock(wish.account, other, services.store.state) &&
      findFollow(wish.account, other, services.store.state)?.send_notification !== false,
  );
  // Each call begins with another member.
  const start =
    (comments.length + follows.length + posts.length + reactions.length) % others.length;
  const members = [...others.slice(start), ...others.slice(0, start)];
  deeds[deed]({ ...services, ...wish, members, now: services.clock.now().toISOString() });
}

/** Chooses members, and the same one twice only if there aren't enough. */
function choose({ count, members }: Scene): Account[] {
  return Array.from({ length: count }, (_, index) => members[index % members.length]).filter(
    (member) => member !== undefined,
  );
}

function react(content_type: ReactionTarget, { id }: { id: number }, scene: Scene) {
  const { count, members, now, store } = scene;
  const isFresh = ({ id: owner }: Account) =>
    !store.state.reactions.some(
      (one) => one.owner === owner && one.object_id === id && one.content_type === content_type,
    );
  const reactions = members
    .filter(isFresh)
    .slice(0, count)
    .map((member, index) => ({
      id: createContentId(),
      content_type,
      created: now,
      object_id: id,
      owner: member.id,
      reaction_type: REACTIONS[index % REACTIONS.length] ?? '',
    }));
  store.change((state) => {
    state.reactions = [...state.reactions, ...reactions];
  });
}

function comment(scene: Scene, posts: readonly Post[], answered?: Comment, start = '') {
  const { isApart, now, store } = scene;
  const comments = choose(scene).map(
    (member, index): Comment => ({
      id: createContentId(),
      created: now,
      deleted: false,
      language: 'en',
      message: start + REMARKS[index % REMARKS.length],
      owner: member.id,
      parent: answered?.id ?? null,
      post: need(posts[isApart ? index % posts.length : 0], 'nothing to comment on').code,
      root: answered ? (answered.root ?? answered.id) : null,
      translations: {},
    }),
  );
  store.change((state) => {
    state.comments = [...state.comments, ...comments];
  });
}

function write(scene: Scene, text: string, attached: string | null = null) {
  const { market, now, store } = scene;
  const posts = choose(scene).map(({ id: owner }) =>
    createPost({
      id: createContentId(),
      activity_type: 'GENERAL_QUESTION',
      attached,
      code: createCode(12),
      created: now,
      delta: toRichText(text, market.find),
      language: 'en',
      owner,
    }),
  );
  store.change((state) => {
    state.posts = [...state.posts, ...posts];
  });
}

/** Creates new members if there aren't enough. */
function follow({ account, clock, count, members, now, store }: Scene, status: Follow['status']) {
  const follows = members
    .filter((member) => !findFollow(member, account, store.state))
    .slice(0, count)
    .map((member) => ({
      id: createRelationId(),
      created: now,
      followee: account.id,
      follower: member.id,
      send_notification: false,
      status,
    }));
  store.change((state) => {
    state.follows = [...state.follows, ...follows];
    addFollowers(state, account, count - follows.length, clock.now(), status);
  });
}

function book({ account, count, market, now, store }: Scene) {
  const portfolio = need(
    store.state.portfolios.find(
      ({ owner, transactions }) => owner === account.id && transactions.length > 0,
    ),
    'no portfolio with something in it',
  );
  const symbols = [...new Set(portfolio.transactions.map(({ isin }) => isin))].filter(market.find);
  const booked = Array.from({ length: count }).flatMap((_, index) => {
    const instrument = market.find(symbols[index % symbols.length] ?? '');
    return instrument
      ? createTransaction(instrument.currency, {
          booked: now,
          isin: instrument.symbol,
          price: '0.42',
          security_name: instrument.name,
          source: 'SYSTEM',
          timestamp: now,
          transaction_type: 'DIVIDEND',
          units: '10',
        })
      : [];
  });
  store.change(() => {
    portfolio.transactions = [...portfolio.transactions, ...booked];
  });
}

function newest<Thing extends { deleted?: boolean; owner: string }>(
  things: readonly Thing[],
  { account }: Scene,
  name: string,
): Thing {
  return need(
    things.findLast(({ deleted, owner }) => owner === account.id && !deleted),
    `no ${name}`,
  );
}

function postOf({ post }: Comment, { store }: Scene): Post {
  return need(
    store.state.posts.find(({ code }) => code === post),
    'no post',
  );
}

/** Posts of other members, the newest first. */
function foreignPosts({ account, store }: Scene): Post[] {
  return store.state.posts
    .filter(({ access_type, owner, source }) => {
      const author = store.state.accounts.find(({ id }) => id === owner);
      return (
        author !== undefined &&
        author !== account &&
        author.profile?.is_public === true &&
        access_type === 'PUBLIC' &&
        source === 'CUSTOM'
      );
    })
    .reverse();
}

function nameOf({ account }: Scene): string {
  return need(account.profile ?? undefined, 'no profile').username;
}

function need<Thing>(thing: Thing | undefined, missing: string): Thing {
  if (thing === undefined) {
    throw new BadInput(`This isn't possible: the member has ${missing}.`);
  }
  return thing;
}
