/*
 * Renders the relation hooks for chosen profiles, presses their functions and compares what is
 * shown and cached with what the test community then answers. `setUp` signs in, loads Clara and
 * the other profiles into the cache and renders one hook result for each of them. A test sets up a
 * delayed, refused or lost answer with `control` before the press it is meant for. `press` returns
 * once the change is rendered, and the function it hands back waits for the answer. Most checks
 * therefore come in two rounds, one before and one after that function is called.
 */
import { GET_ACTIVITY_FEED } from '@korvane/activities';
import { tellLeaving } from '@korvane/platform';
import { gql, takeTurn } from '@korvane/query';
import { Analytics, Toast } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useFollowClick, useRelations } from '..';
import { BLOCK_PROFILE } from '../documents/relations';
import { connectCommunity, control, enter } from '../testing/community';

connectCommunity();
/**
 * Shared by all tests. The exact numbers of calls expected below hold only while the recorded
 * calls are cleared between tests.
 */
const toast = jest.spyOn(Toast, 'error');
const log = jest.spyOn(Analytics, 'log');

type Member = Awaited<ReturnType<Awaited<ReturnType<typeof enter>>['meet']>>;

/**
 * Limits `read` to the two numbers, so comparing two results of `read` ignores every other field
 * of the profile.
 */
const COUNTS = gql`
  fragment Counts on Profile {
    followers_count
    followees_count
  }
`;

const pause = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 30)));

/**
 * The profiles are loaded one after another, and before the hooks are rendered, because the hooks
 * read relations only from the cache.
 */
const setUp = async (...names: string[]) => {
  const api = await enter();
  const own = await api.meet('clara.brandt');
  const members: Member[] = [];
  for (const name of names) members.push(await api.meet(name));
  // Hooks run inside `map` here. That works because `members` is complete by now and keeps its
  // length, so each render calls the same hooks in the same order.
  const { result } = renderHook(
    () => members.map((member) => ({ ...useRelations(member), click: useFollowClick(member) })),
    api,
  );
  const cache = api.queryClient.getCache();
  // Finds the id by username among the loaded profiles, so only Clara and the names given to
  // `setUp` can be read. The `true` includes expected changes whose answer hasn't arrived yet.
  const read = (name: string) => {
    const id = [own, ...members].find(({ username }) => username === name)?.id;
    return cache.readFragment<Partial<Member>>({ id: `Profile:${id}`, fragment: COUNTS }, true);
  };
  return { ...api, members, own, read, result };
};

/**
 * The default of 300 ms is ten times the 30 ms that `press` waits, which leaves time to check the
 * expected state before the answer.
 */
const delay = (operation: string, ms = 300) => control('answers', { operation, kind: 'delay', ms });
const refuse = (operation: string) => control('answers', { operation, kind: 'error', status: 400 });

/** Presses a button and waits until the change is rendered, but not for the answer. */
const press = async (click: () => Promise<unknown> | undefined) => {
  let done: Promise<unknown> | undefined;
  await act(async () => {
    // The promise is kept but not awaited here. Awaiting it would hold `press` until the answer,
    // and the state in between couldn't be checked.
    done = click();
    await new Promise((resolve) => setTimeout(resolve, 30));
  });
  // Hands back a function and not the promise itself, since an async function that returns a
  // promise waits for it. If the pressed function rejects, the rejection surfaces here, which is
  // why some callers add a `catch`.
  return async () => {
    await act(async () => void (await done));
    await pause();
  };
};

/**
 * `counted` is what the expected answer adds to the followers at once: 1 for a follow that is
 * accepted straight away, 0 for a request that is only pending.
 */
const refusals: [name: string, email: string, shown: string, counted: number][] = [
  ['jonas.keller', 'new@example.com', 'Following', 1],
  ['henrik.lund', 'private@example.com', 'Pending', 0],
];

test.each(refusals)(
  'a refused follow of %s is shown at once and leaves nothing in the cache',
  async (name, email, shown, counted) => {
    // The other member blocks Clara first, so that the server itself refuses her follow. No
    // refusal is set up with `control`.
    const other = await enter(email);
    const payload = { profile: (await other.meet('clara.brandt')).id, is_hard: false };
    await other.queryClient.mutate(BLOCK_PROFILE, { variables: { payload } });

    const { queryClient, read, result } = await setUp(name);
    const before = read(name)?.followers_count ?? 0;
    // Taken before the press and including expected changes, so the comparison at the end also
    // fails if a single expected value is left behind.
    const cached = queryClient.getCache().extract(true);
    await delay('createdFollower');
    const settle = await press(() => result.current[0]?.click());
    expect(result.current[0]?.followText).toBe(shown);
    expect(read(name)?.followers_count).toBe(before + counted);
    await settle();
    await waitFor(() => expect(result.current[0]?.followText).toBe('Follow'));
    expect(queryClient.getCache().extract(true)).toEqual(cached);
    expect(toast).toHaveBeenCalledWith({ text: "You can't follow this user." });
    // The click handler logs only after `follow` has resolved. A refused follow rejects before
    // that.
    expect(log).not.toHaveBeenCalled();
  },
);

// Each press chooses its step from the relation shown at that moment. The second one must
// therefore see the expected result of the first, although no answer has arrived.
test('the second of two presses reverses the first, also with another profile in between', async () => {
  const { meet, own, read, result } = await setUp('jonas.keller', 'sofia.marino');
  const isFollowed = result.current.map(({ isFollowing }) => isFollowing);
  const counts = read('clara.brandt');
  await delay('createdFollower');
  const settled: (() => Promise<void>)[] = [];
  // Presses both buttons twice before any answer arrives.
  for (const index of [0, 1, 0, 1]) settled.push(await press(() => result.current[index]?.click()));
  for (const settle of settled) await settle();
  expect(result.current.map(({ isFollowing }) => isFollowing)).toEqual(isFollowed);
  expect(read('clara.brandt')).toEqual(counts);
  for (const [index, name] of ['jonas.keller', 'sofia.marino'].entries()) {
    // Asks the server again, since a cache that looks right could still hide a request that was
    // sent in the wrong order or not at all.
    expect((await meet(name)).following !== null).toBe(isFollowed[index]);
  }
  expect(await meet('clara.brandt')).toMatchObject({ followees_count: own.followees_count });
});

test('an unfollow that waits for the answer to the follow is still sent at the sign-out', async () => {
  const { queryClient, result } = await setUp('jonas.keller');
  await delay('createdFollower');
  // The two words only name what each press amounts to; both call the same click handler. The
  // answers are deliberately not awaited, so the unfollow is still waiting when the session ends.
  for (const _ of ['follow', 'unfollow']) await press(() => result.current[0]?.click());
  // Spied on only after the presses, so just the requests sent from the sign-out on are recorded.
  const ask = jest.spyOn(globalThis, 'fetch');
  tellLeaving();
  queryClient.endSession();
  const unfollow = expect.objectContaining({ body: expect.stringContaining('deleteFollower') });
  await waitFor(() => expect(ask).toHaveBeenCalledWith(expect.anything(), unfollow));
  ask.mockRestore();
  const { meet } = await enter();
  // Repeated until it holds, because the request was seen leaving, not being answered.
  await waitFor(async () => expect((await meet('jonas.keller')).following).toBeFalsy());
});

/**
 * These are names of functions that `useRelations` returns, so a table row can call them by name.
 */
type Act =
  'block' | 'follow' | 'hardBlock' | 'removeSubscriber' | 'toggleMute' | 'unblock' | 'unfollow';

/**
 * The rows rely on the starting relations: Jonas isn't followed yet, Amélie is followed, and
 * brunofalk is blocked. `refused` is the operation that fails, which needn't be the first one in
 * `acts`.
 */
const rows: [name: string, refused: string, acts: Act[]][] = [
  ['jonas.keller', 'createdFollower', ['follow', 'unfollow']],
  ['jonas.keller', 'createdFollower', ['follow', 'unfollow', 'follow']],
  ['jonas.keller', 'createBlockedProfile', ['follow', 'block', 'unblock']],
  ['amelie.roux', 'deleteFollower', ['unfollow', 'follow']],
  ['amelie.roux', 'updateFollower', ['toggleMute', 'toggleMute']],
  ['amelie.roux', 'createBlockedProfile', ['block', 'hardBlock']],
  ['brunofalk', 'deleteBlockedProfile', ['unblock', 'follow']],
];

test.each(rows)('shows what the server holds for %s after %s was refused: %j', async (...row) => {
  const [name, refused, acts] = row;
  const { meet, members, queryClient, result } = await setUp(name);
  await refuse(refused);
  // Delays the first request until all buttons are pressed.
  const before = Promise.withResolvers<void>();
  takeTurn(queryClient, { records: [`Profile:${members[0]?.id}`] }, () => before.promise);
  const settled: (() => Promise<void>)[] = [];
  // Inside this loop, `act` is a name from the row and hides the imported `act`, which `press`
  // still uses. Rejections are swallowed because a refused change is expected here and only the
  // final cache matters.
  for (const act of acts)
    settled.push(await press(() => result.current[0]?.[act]?.().catch(() => {})));
  before.resolve();
  for (const settle of settled) await settle();
  // Copied before the profiles are loaded again. Loading them writes the server's values into the
  // cache, and a comparison after that would prove nothing.
  const cached = queryClient.getCache().extract(true);
  await meet(name);
  await meet('clara.brandt');
  expect(cached).toEqual(queryClient.getCache().extract(true));
});

const REJECT = gql`
  mutation ($id: Int!) {
    updatePendingFollower(id: $id, payload: { status: "rejected" }) {
      id
    }
  }
`;

test('a rejected request can be sent again, and isn’t counted before or after a block', async () => {
  // Clara's request to Henrik must already exist at the start, because its id is what the other
  // account rejects.
  const before = await (await enter()).meet('henrik.lund');
  const other = await enter('private@example.com');
  const variables = { id: before.following?.subscription_id };
  await other.queryClient.mutate(REJECT, { variables });

  const { own, read, result } = await setUp('henrik.lund');
  expect(result.current[0]?.followText).toBe('Follow');
  // For a rejected request, one press does two things in order: it removes the old request and
  // then sends a new one.
  const settle = await press(() => result.current[0]?.click());
  await settle();
  expect(result.current[0]?.followText).toBe('Pending');
  expect(read('henrik.lund')?.followers_count).toBe(before.followers_count);
  expect(read('clara.brandt')?.followees_count).toBe(own.followees_count);

  await delay('createBlockedProfile');
  const settleBlock = await press(() => result.current[0]?.block());
  // The request was never counted as a follower, so the block mustn't subtract one. It is checked
  // before the answer, when the number comes from the expected change.
  expect(read('henrik.lund')?.followers_count).toBe(before.followers_count);
  await settleBlock();
});

const POST = gql`
  query {
    getActivity(code: "abc") {
      code
      count_comments
      count_top_comments
      last_comments {
        id
        activity
        count_children
        parent
        profile {
          id
        }
      }
    }
  }
`;

test('a permanent block removes the profile’s comments, unless the server refuses it', async () => {
  const { members, meet, own, queryClient, result } = await setUp('amelie.roux');
  const cache = queryClient.getCache();
  // Clara comments, Amélie replies and replies to herself. Two others have replied to Amélie's own
  // comment.
  const last_comments = [own, members[0], members[0], members[0]].map((author, index) => ({
    __typename: 'ActivityComment',
    id: index + 1,
    activity: 'abc',
    count_children: [2, 1, 0, 2][index],
    parent: [null, 1, 2, null][index],
    profile: { __typename: 'Profile', id: author?.id },
  }));
  // The 6 are the four comments listed plus the two replies of others below comment 4, which
  // aren't in the list. The 2 are comments 1 and 4, which have no parent.
  const counts = { count_comments: 6, count_top_comments: 2 };
  const post = { __typename: 'Activity', code: 'abc', ...counts, last_comments };
  cache.writeQuery({ query: POST, data: { getActivity: post } });
  // Returns the post's number of comments, the number of replies to comment 1, and the ids of the
  // comments that are still cached.
  const read = () => {
    const { 'Activity:{"code":"abc"}': stored, ...all } = cache.extract(true);
    const comments = [1, 2, 3, 4].filter((id) => all[`ActivityComment:${id}`]);
    return [stored?.count_comments, all['ActivityComment:1']?.count_children, comments];
  };
  expect(read()).toEqual([6, 2, [1, 2, 3, 4]]);

  await refuse('createBlockedProfile');
  await act(async () => void (await result.current[0]?.hardBlock()));
  await pause();
  expect(read()).toEqual([6, 2, [1, 2, 3, 4]]);
  expect(result.current[0]).toMatchObject({
    isBlocked: false,
    isFollowing: true,
    isSubscribing: true,
  });
  // Compares the whole list of calls, so a second error message for the same refusal would fail
  // too.
  expect(toast.mock.calls).toEqual([[{ text: expect.stringMatching(/^Failed to block/) }]]);

  await delay('createBlockedProfile');
  const settle = await press(() => result.current[0]?.block());
  expect(result.current[0]).toMatchObject({
    isBlocked: true,
    isHardBlocked: false,
    isFollowing: false,
  });
  // A block that isn't permanent leaves the comments and their numbers alone.
  expect(read()).toEqual([6, 2, [1, 2, 3, 4]]);
  // Pressed before the server has answered with the id of the first block.
  const settleBoth = await press(() => result.current[0]?.hardBlock());
  await settle();
  await settleBoth();
  // Comments 2, 3 and 4 go, and the two replies below 4 go with it: 6 - 3 - 2 = 1. Comment 1 loses
  // both of its replies: 2 - 2 = 0.
  expect(read()).toEqual([1, 0, [1]]);
  expect(await meet('amelie.roux')).toMatchObject({ blocked: { is_hard: true }, following: null });

  await act(async () => result.current[0]?.click());
  await waitFor(() => expect(result.current[0]?.followText).toBe('Follow'));
  await waitFor(async () => expect((await meet('amelie.roux')).blocked).toBeNull());
});

test('no success message for a permanent block when the block itself was refused', async () => {
  const success = jest.spyOn(Toast, 'success');
  const { result } = await setUp('amelie.roux');
  await delay('updateFollower');
  await refuse('createBlockedProfile');
  // The block waits for the mute, and the permanent block waits for the block.
  const settled = [await press(() => result.current[0]?.toggleMute())];
  settled.push(await press(() => result.current[0]?.block()));
  // The block is shown before it is refused. This makes the next `hardBlock` try to change an
  // existing block instead of creating one.
  expect(result.current[0]?.isBlocked).toBe(true);
  settled.push(await press(() => result.current[0]?.hardBlock()));
  for (const settle of settled) await settle();
  expect(result.current[0]?.isBlocked).toBe(false);
  expect(success).not.toHaveBeenCalled();
});

test('an unfollowed profile’s posts leave the feed at once', async () => {
  const { members, queryClient, result } = await setUp('amelie.roux');
  const variables = { ordering: 'follow', languages: [], limit: 50 };
  // Uses the same variables as the request below, since the cache keeps a result for each set of
  // variables.
  const options = { query: GET_ACTIVITY_FEED, variables };
  await queryClient.query(GET_ACTIVITY_FEED, { fetchPolicy: 'network-only', variables });
  const countPosts = () => {
    const posts = queryClient.readQuery(options, true)?.feed?.results ?? [];
    const own = posts.filter((post) => post?.profile?.id === members[0]?.id);
    return { own: own.length, others: posts.length - own.length };
  };
  const before = countPosts();
  // Without a post by this profile in the feed, the checks for 0 would pass even if nothing were
  // removed.
  expect(before.own).toBeGreaterThan(0);
  const settle = await press(() => result.current[0]?.unfollow());
  // Checked again after the answer, which mustn't bring the posts back. The unchanged `others`
  // shows that no foreign post was removed.
  expect(countPosts()).toEqual({ own: 0, others: before.others });
  await settle();
  expect(countPosts()).toEqual({ own: 0, others: before.others });
});

test('a followed profile can be muted, and a follower removed', async () => {
  const { meet, own, read, result } = await setUp('amelie.roux');
  // Muted is the opposite of `send_notification`, so after one toggle the server's
  // `send_notification` equals the old `isMuted`. If it was false, notifications were on and are
  // now off.
  const isMuted = result.current[0]?.isMuted;
  await act(async () => void (await result.current[0]?.toggleMute()));
  await waitFor(() => expect(result.current[0]?.isMuted).toBe(!isMuted));
  await act(async () => void (await result.current[0]?.removeSubscriber()));
  await waitFor(() => expect(result.current[0]?.isSubscribing).toBe(false));
  expect(read('clara.brandt')?.followers_count).toBe(own.followers_count - 1);
  expect(await meet('amelie.roux')).toMatchObject({
    following: { send_notification: Boolean(isMuted) },
    subscribing: null,
  });
});

// `after` holds `blocked.is_hard` and `following.send_notification` as the server reports them
// once the change is made. `undefined` means that there is no such relation.
test.each<[name: string, act: Act, operation: string, after: unknown[]]>([
  ['jonas.keller', 'follow', 'createdFollower', [undefined, true]],
  ['amelie.roux', 'unfollow', 'deleteFollower', [undefined, undefined]],
  ['amelie.roux', 'toggleMute', 'updateFollower', [undefined, false]],
  ['amelie.roux', 'block', 'createBlockedProfile', [false, undefined]],
  ['amelie.roux', 'hardBlock', 'createBlockedProfile', [true, undefined]],
  ['brunofalk', 'unblock', 'deleteBlockedProfile', [undefined, undefined]],
])('for %s, a %s without an answer shows an error only if it has failed', async (...row) => {
  const [name, act, operation, after] = row;
  const { meet, read, result } = await setUp(name);
  const getRelations = async () => {
    const { blocked, following } = await meet(name);
    return [blocked?.is_hard, following?.send_notification];
  };
  const before = await getRelations();
  // First the change is not made, then it is made and only its answer is lost. The order matters:
  // the first round leaves the relation as it was, so the second can start from the same state.
  for (const done of [false, true]) {
    await control('answers', { operation, kind: 'network', done });
    const settle = await press(() => result.current[0]?.[act]?.().catch(() => {}));
    await settle();
    // Counts over both rounds. The first shows one error, and the second must not add another,
    // because its change did succeed.
    expect(toast).toHaveBeenCalledTimes(1);
    expect(await getRelations()).toEqual(done ? after : before);
    const shown = read('clara.brandt');
    await meet('clara.brandt');
    expect(shown).toEqual(read('clara.brandt'));
  }
});

test.each([
  ['the own profile', ['clara.brandt']],
  ['the other profile', ['jonas.keller']],
  ['each of the two profiles', ['clara.brandt', 'jonas.keller']],
])(
  'the numbers of followers match the server after %s was loaded before the answer',
  async (_, names) => {
    const { meet, read, result } = await setUp('jonas.keller');
    // The same button follows in the first round and unfollows in the second.
    for (const operation of ['createdFollower', 'deleteFollower']) {
      // The change is made before the wait, so a profile loaded in the meantime already includes
      // it. Counting it once more when the answer arrives would put the number off by one.
      await control('answers', { operation, kind: 'delay', ms: 300, done: true });
      const settle = await press(() => result.current[0]?.click());
      await act(() => Promise.all(names.map(meet)));
      await settle();
      const shown = [read('clara.brandt'), read('jonas.keller')];
      await act(() => Promise.all(['clara.brandt', 'jonas.keller'].map(meet)));
      expect(shown).toEqual([read('clara.brandt'), read('jonas.keller')]);
    }
  },
);

// Amélie and Clara follow each other at the start. `before` removes one or both directions,
// because a block ends each follow that exists and must lower only the numbers belonging to it.
test.each<[who: string, before: Act[], loadedEarly: string[]]>([
  ['follows and is followed', [], []],
  ['follows and is followed, and whose answer is late', [], ['clara.brandt']],
  ['is followed', ['removeSubscriber'], []],
  ['follows', ['unfollow'], []],
  ['does neither', ['unfollow', 'removeSubscriber'], []],
])(
  'the numbers of followers match the server after blocking a member who %s',
  async (_, before, loadedEarly) => {
    const { meet, read, result } = await setUp('amelie.roux');
    // The function returned by `press` is called straight away, so each step is answered before
    // the next begins.
    for (const step of before) await (await press(() => result.current[0]?.[step]?.()))();
    const operation = 'createBlockedProfile';
    await control('answers', { operation, kind: 'delay', ms: 300, done: true });
    const settle = await press(() => result.current[0]?.block());
    await act(() => Promise.all(loadedEarly.map(meet)));
    await settle();
    const shown = [read('clara.brandt'), read('amelie.roux')];
    await act(() => Promise.all(['clara.brandt', 'amelie.roux'].map(meet)));
    expect(shown).toEqual([read('clara.brandt'), read('amelie.roux')]);
  },
);
