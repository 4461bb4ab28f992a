/*
 * Checks the notices of signed-in members from outside, through the GraphQL API of one running
 * sandbox. A typical test signs in, lets simulated members act through the `community` control,
 * and reads the list again; `happen`, `change` and `list` cover these steps. The tests share the
 * server and its state, so a reset runs before each of them, and the tokens are fetched after it.
 */
import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import type { MemberAction } from '../controls/acting.ts';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());
beforeEach(() => control(url, 'reset'));

const email = 'demo@example.com';

/**
 * Mirrors the fields in `FIELDS`, not the type on the server. `senders` names two accounts at
 * most, so use `count_senders` when the number matters.
 */
interface Notice {
  context: Record<string, unknown> | null;
  count_senders: number;
  data: Record<string, unknown> & { items?: Record<string, unknown>[] };
  id: number;
  notification_type: string;
  read: boolean;
  senders: { username: string }[];
  viewed: boolean;
}

const FIELDS = `count results { id notification_type count_senders read viewed data
  senders { username }
  context { __typename ... on CommentReactionsNotification { comment { id } } } }`;

/**
 * A filter given by the caller replaces the default limit too. If the query gives no data, the
 * test stops where it takes `results`.
 */
async function list(token: string, filter = 'limit: 1000') {
  const { data } = await ask(url, `{ list: getNotifications(${filter}) { ${FIELDS} } }`, token);
  return data?.list as { count: number; results: Notice[] };
}

const change = (operation: string, token: string) =>
  ask(url, `mutation { result: ${operation} }`, token);

/**
 * `more` is spread last, so it can replace the default `email` and let the deed happen to another
 * member.
 */
const happen = (deed: MemberAction, count = 1, more: object = {}) =>
  control(url, 'community', { count, deed, email, ...more });

/**
 * A row without a third entry expects a notice whose context is null, because `describeContext`
 * has no case for its kind. The name to compare is undefined then.
 */
const told: [MemberAction, kind: string, context?: string][] = [
  ['React to my newest post', 'REACTED_ON_ACTIVITY', 'ActivityReactionsNotification'],
  ['React to my newest comment', 'REACTED_ON_COMMENT', 'CommentReactionsNotification'],
  ['Comment on my newest post', 'NEW_COMMENT_IN_ACTIVITY'],
  ['Answer my newest comment', 'NEW_THREAD_IN_COMMENT'],
  [
    'Comment where I have commented',
    'COMMENTED_ACTIVITY_COMMENTED_BY_X_OTHERS',
    'CommentedActivityNotificationContext',
  ],
  ['Mention me in comments', 'MENTIONED_IN_COMMENT'],
  ['Mention me in a post', 'MENTIONED_IN_ACTIVITY'],
  [
    'Write about what I hold',
    'ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED',
    'NotificationInstrumentContext',
  ],
  ['Share my newest post', 'SHARED_ACTIVITY'],
  ['Follow me', 'FOLLOWER_ANSWER'],
  ['Look at my profile', 'PROFILE_VISITOR'],
  ['Book a dividend for me', 'AUTOMATIC_TRANSACTION_CREATED'],
  ['Correct my newest comment, as a moderator', 'WARNING_FROM_MODERATOR'],
];
for (const [deed, kind, context] of told) {
  test(`"${deed}" gives one notice: ${kind}`, async () => {
    const token = await signIn(url);
    // Marks the notices that already exist as viewed, so the filter `viewed: false` below leaves
    // only those with new events.
    await change('viewAndReadAllNotifications(payload: { viewed: true })', token);
    // Twelve events show that they are gathered in one notice. The kind for posts on which others
    // have commented also needs at least two different senders before it appears.
    await happen(deed, 12);
    const { results } = await list(token, 'viewed: false');
    // For followed members, there is another notice with their name.
    const notices = results.filter(({ notification_type }) => notification_type === kind);
    // Comparing the whole array checks the number of notices and the type of context in one step:
    // two notices of this kind would give two entries and fail.
    assert.deepEqual(
      notices.map((notice) => notice.context?.__typename),
      [context],
    );
  });
}

test('each triggered reaction comes from another member and is counted', async () => {
  const token = await signIn(url);
  const heard = async () => {
    const notices = (await list(token)).results;
    const reactions = notices.filter(
      ({ notification_type }) => notification_type === 'REACTED_ON_COMMENT',
    );
    return reactions.reduce((sum, { count_senders }) => sum + count_senders, 0);
  };
  const before = await heard();
  // `count_senders` counts each account once per notice. If two of the 25 calls picked the same
  // member for the same comment, the sum would grow by 24 at most and the test would fail.
  for (let count = 0; count < 25; count++) {
    await happen('React to my newest comment');
  }
  assert.equal(await heard(), before + 25);
});

test('an opened notice stays read until another event is added to it', async () => {
  const token = await signIn(url);
  await happen('React to my newest post');
  const [fresh] = (await list(token)).results;
  assert.ok(fresh && !fresh.read && !fresh.viewed);
  await change(`updateNotification(id: ${fresh.id}, payload: { read: true }) { id }`, token);
  await change('viewAndReadAllNotifications(payload: { viewed: true })', token);
  const [opened] = (await list(token)).results;
  // Spreading `fresh` also proves that opening a notice changes nothing except its two flags.
  assert.deepEqual({ ...fresh, read: true, viewed: true }, opened);

  // The read mark holds the time of the newest event, and an event at exactly that time still
  // counts as read. The pause gives the next reaction a later time.
  await new Promise((resolve) => setTimeout(resolve, 5));
  await happen('React to my newest post');
  const [again] = (await list(token, 'read: false, viewed: false')).results;
  // The id is derived from the account, the kind and the subject, so another reaction to the same
  // post joins the old notice instead of opening a new one.
  assert.equal(again?.id, fresh.id);
  assert.equal(again.count_senders, fresh.count_senders + 1);
});

test('a deleted comment isn’t reported', async () => {
  const token = await signIn(url);
  await happen('React to my newest comment');
  const [told] = (await list(token)).results;
  const comment = told?.context?.comment as { id: number } | undefined;
  await change(`deleteComment(id: ${comment?.id})`, token);
  assert.ok((await list(token)).results.every(({ id }) => id !== told?.id));
});

for (const deed of ['Mention me in a post', 'Mention me in comments'] as const) {
  test(`"${deed}" isn’t reported any more when the post has become private`, async () => {
    // This member follows nobody. Followers of the author could still read the post.
    const reader = 'new@example.com';
    const token = await signIn(url, reader);
    // Remembers the ids that exist already, so that `findNew` shows just the notice of this
    // mention.
    const before = (await list(token)).results.map(({ id }) => id);
    await happen(deed, 1, { email: reader });
    const findNew = async () =>
      (await list(token)).results.filter(({ id }) => !before.includes(id));
    const [told] = await findNew();
    const code = told?.data.items?.[0]?.activity;
    const hide = `updateActivity(code: "${code}", payload: { access_type: "PRIVATE" }) { code }`;
    const { errors } = await change(hide, await signIn(url, 'moderator@example.com'));
    assert.equal(errors, undefined);
    assert.deepEqual(await findNew(), []);
  });
}

test('posts about held instruments are only reported if the member wants that; other notices always', async () => {
  const token = await signIn(url);
  // These settings are switched off as well, to show that they don't hold back the notice about a
  // comment.
  const settings = `reactions: false, comments: false, mentions: false, accepted_following: false`;
  await change(
    `updateNotificationSettings(payload: { in_app_instruments: false, ${settings} }) { comments }`,
    token,
  );
  await happen('Write about what I hold');
  await happen('Comment on my newest post');
  const kinds = (await list(token)).results.map(({ notification_type }) => notification_type);
  assert.ok(!kinds.includes('ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED'));
  assert.equal(kinds[0], 'NEW_COMMENT_IN_ACTIVITY');
});

const NONE = { data: { found: { count: 0 } } };

test('renaming the mentioned member keeps the notice, and members who are followed without notices cause none', async () => {
  const token = await signIn(url);
  const mentions = async () =>
    (await list(token)).results.filter((notice) =>
      notice.notification_type.startsWith('MENTIONED'),
    );
  await happen('Mention me in a post');
  await happen('Mention me in comments');
  const told = await mentions();
  const count = (text: string) =>
    ask(url, `{ found: getActivities(search: "${text}") { count } }`, token);
  const found = await count('@clara.brandt');
  await change(
    'updateProfile(username: "clara.brandt", payload: { username: "cb.42" }) { id }',
    token,
  );
  assert.deepEqual(await mentions(), told);
  assert.deepEqual([await count('@cb.42'), await count('@clara.brandt')], [found, NONE]);

  const [name] = told[0]?.senders ?? [];
  const find = `{ getProfile(username: "${name?.username}") { id following { subscription_id } } }`;
  // Needed twice: first for the id to follow, then for the `subscription_id`, which is only there
  // once the member is followed.
  const meet = async () =>
    (await ask(url, find, token)).data?.getProfile as {
      id: number;
      following: { subscription_id: number } | null;
    };
  const { id } = await meet();
  await change(`createdFollower(payload: { followee: ${id} }) { id }`, token);
  const { following } = await meet();
  await change(
    `updateFollower(id: ${following?.subscription_id}, payload: { send_notification: false }) { id }`,
    token,
  );
  const { results } = await list(token);
  // `every` is true for an empty list, so the list must be shown to have entries first.
  assert.ok(results.length > 0);
  assert.ok(
    results.every(({ senders }) => senders.every((one) => one.username !== name?.username)),
  );
});

test('both members get a notice about an accepted request, and only that of the follower is unread', async () => {
  const [owner, fan] = [await signIn(url, 'private@example.com'), await signIn(url)];
  const find = '{ getProfile(username: "henrik.lund") { id following { subscription_id } } }';
  const profile = (await ask(url, find, fan)).data?.getProfile as {
    id: number;
    following: { subscription_id: number } | null;
  };
  // An existing connection is removed first, so that following again creates a request that the
  // owner can accept.
  if (profile.following) {
    await change(`deleteFollower(id: ${profile.following.subscription_id})`, fan);
  }
  await change(`createdFollower(payload: { followee: ${profile.id} }) { id }`, fan);
  await change(
    'bulkUpdatePendingFollower(payload: { all_pending: true, status: "accepted" }) { id }',
    owner,
  );
  const [[known], [answered]] = [(await list(owner)).results, (await list(fan)).results];
  assert.deepEqual([known?.notification_type, known?.viewed], ['FOLLOWER_REQUEST', true]);
  assert.deepEqual(
    [answered?.notification_type, answered?.viewed, answered?.senders],
    ['FOLLOWER_ANSWER_FOR_SENDER', false, [{ username: 'henrik.lund' }]],
  );
});

test('members can only read their own notices', async () => {
  const [notice] = (await list(await signIn(url))).results;
  const token = await signIn(url, 'friend@example.com');
  const stolen = await ask(url, `{ getNotification(id: ${notice?.id}) { id } }`, token);
  // `findNotice` searches only the notices of the member who asks, so the id of a foreign notice
  // gives the same 404 as an unknown one.
  assert.equal(statusOf(stolen), 404);
});
