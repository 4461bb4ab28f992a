/*
 * Runs the notification hooks against a sandbox server and checks paging, the badge for unviewed
 * notifications, and the effect of answered follow requests on lists and profile counters.
 * `control` makes events happen on the server or disturbs the answers to a named operation.
 * `enter` signs in and provides the wrapper in which hooks are rendered. Hooks in the same wrapper
 * work on shared data, so a test can act through one hook and watch another. A second `enter`
 * plays another device.
 */
import {
  cacheResolvers as activitiesCacheResolvers,
  findRootParentCommentId,
  modifyCommentsCounter,
} from '@korvane/activities';
import {
  createProfileCacheResolvers,
  FOLLOW_STATUS,
  GET_PROFILE_DETAILS,
  useBlockingRelations,
} from '@korvane/profile';
import { mergeCacheResolvers } from '@korvane/query';
import { connectSandbox, signIn } from '@korvane/testing/member';
import { control } from '@korvane/testing/sandbox';
import { Logger, sleep } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  cacheResolvers,
  type NotificationRecord,
  NotificationType,
  useAnswerOnFollowRequest,
  useBulkAnswerOnFollowRequests,
  useHasUnviewedNotifications,
  useNotifications,
  usePendingFollowers,
  usePendingFollowersNotifications,
  useReactionsFromNotification,
  useTransactionForNotification,
} from '.';
import { VIEW_AND_READ_ALL_NOTIFICATIONS } from './documents/catalogue';
import { RESPOND_TO_FOLLOWER_REQUEST } from './documents/follow-requests';

connectSandbox();

/**
 * `happen` and `enter` use the same address, so the events concern the member who is signed in.
 */
const email = 'demo@example.com';
const happen = (deed: string, count: number, more: object = {}) =>
  control('community', { count, deed, email, ...more });

/**
 * The resolvers of three packages are merged, so that one cache handles posts, profiles and
 * notifications together. The profile resolvers receive the comment helpers as arguments.
 */
const enter = () =>
  signIn(
    mergeCacheResolvers(
      activitiesCacheResolvers,
      createProfileCacheResolvers({ findRootParentCommentId, modifyCommentsCounter }),
      cacheResolvers,
    ),
    email,
  );

/**
 * The returned object is live: `current` is replaced when the hook renders again, so tests read it
 * anew after each step. Tests that also need the wrapper or the query client call `enter`
 * themselves.
 */
const render = async <Result,>(useScreen: () => Result) => {
  const { result } = renderHook(useScreen, await enter());
  return result;
};

test('loads all pages without gaps while more notifications arrive than a page contains', async () => {
  await happen('Mention me in comments', 45, { apart: true });
  // Later mentions are then in other posts.
  await control('posts', { count: 80 });
  const list = await render(useNotifications);
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  // The number is taken before the next notifications arrive. It is the length that the complete
  // list must have at the end.
  const { count } = list.current;
  expect(count).toBeGreaterThan(45);

  // New entries come first, so these 60 move the older ones back by 60 places. A plain offset of
  // 10 would then point to new entries instead of the eleventh old one.
  await happen('Mention me in comments', 60, { apart: true });
  // More rounds than pages are harmless only if a request after the end adds nothing, which the
  // length below also checks.
  for (let page = 0; page < 20; page += 1) await act(() => list.current.fetchMore());
  const ids = list.current.data.map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids).toHaveLength(count);
});

test('a page that couldn’t be loaded can be requested again', async () => {
  await happen('Mention me in comments', 15, { apart: true });
  const list = await render(useNotifications);
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  await control('answers', { operation: 'getNotifications', kind: 'network' });
  await act(() => list.current.fetchMore());
  // The `?.` doesn't hide a missing function: without a retry, the list would stay at 10 entries
  // and the next wait would fail.
  await act(async () => list.current.retryPage?.());
  await waitFor(() => expect(list.current.data.length).toBeGreaterThan(10));
  expect(list.current.retryPage).toBeUndefined();
});

test('a transaction counts as deleted if the server has none, but not after a lost connection', async () => {
  const { wrapper } = await enter();
  const ask = () => renderHook(() => useTransactionForNotification(1), { wrapper }).result;
  const sending = jest.spyOn(globalThis, 'fetch');
  await control('answers', { operation: 'getTransactionForNotification', kind: 'network' });
  const lost = ask();
  await waitFor(() => expect(sending).toHaveBeenCalled());
  // The expected value is the same while the query is loading, so checking it too early would
  // prove nothing. The spy has kept the promises of the real requests. Once they have settled, the
  // short sleep gives the hook time to render the result.
  await act(() => Promise.allSettled(sending.mock.results.map(({ value }) => value)));
  await act(() => sleep(100));
  expect(lost.current).toEqual([null, { deleted: false }]);
  // The same transaction is requested again, this time without a disturbed connection. The
  // server’s answer that there is none is what makes it count as deleted.
  const missing = ask();
  await waitFor(() => expect(missing.current).toEqual([null, { deleted: true }]));
});

test('loads all pages without gaps after a sender was blocked', async () => {
  await happen('Mention me in comments', 45, { apart: true });
  const list = await render(() => {
    const pages = useNotifications();
    // Hooks must be called in each render, also before the first page is there, so the id is 0
    // until the fourth entry has a sender.
    const [sender] = pages.data[3]?.senders ?? [];
    return { ...pages, ...useBlockingRelations({ id: sender?.id ?? 0, username: '' }) };
  });
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  await act(() => list.current.block());
  for (let page = 0; page < 20; page += 1) await act(() => list.current.fetchMore());
  const ids = list.current.data.map(({ id }) => id);
  // Loading everything again after the block gives the reference. An entry that was skipped or
  // repeated while paging on from the old first page would make the two lists of ids differ.
  await act(() => list.current.refetch());
  for (let page = 0; page < 20; page += 1) await act(() => list.current.fetchMore());
  expect(list.current.data.map(({ id }) => id)).toEqual(ids);
});

/**
 * Combines the hooks in one component, so that their values can be compared after the same render.
 * Two lists with different limits show whether an answer reaches both. `answer` belongs to the
 * first request of the short list, and to the next one as soon as that has moved up; the id is 0
 * when there is none.
 */
const useEverything = () => {
  const [hasUnviewed] = useHasUnviewedNotifications();
  const screen = usePendingFollowers();
  const all = usePendingFollowers({ limit: 10 });
  const grouped = usePendingFollowersNotifications({ group: true });
  const answer = useAnswerOnFollowRequest(screen.data[0]?.id ?? 0, '');
  return { all, answer, grouped, hasUnviewed, screen };
};

test('opening the list marks notifications as viewed; the badge stays until all follow requests are answered', async () => {
  await happen('Ask to follow me', 3);
  const { wrapper } = await enter();
  const { result } = renderHook(useEverything, { wrapper });
  await waitFor(() => expect(result.current.grouped.data).toHaveLength(1));
  expect(result.current.grouped.data[0]).toMatchObject({ count_senders: 3, grouped: true });
  await waitFor(() => expect(result.current.hasUnviewed).toBe(true));

  const list = renderHook(useNotifications, { wrapper }).result;
  await waitFor(() => expect(list.current.data.length).toBeGreaterThan(0));
  for (const left of [2, 1, 0]) {
    expect(result.current.hasUnviewed).toBe(true);
    // In the second round, the server carries out the change but its answer is lost. The numbers
    // must go down to 1 all the same.
    if (left === 1) {
      await control('answers', { operation: 'updatePendingFollower', kind: 'network', done: true });
    }
    // `answer` is read from `current` in each round, because a function kept from the first round
    // would answer the same request again.
    await act(() => result.current.answer(FOLLOW_STATUS.REJECTED));
    await waitFor(() => {
      const { all, screen } = result.current;
      expect([all.data.length, all.count, screen.count]).toEqual([left, left, left]);
    });
    // The shorter list loads the requests after its end.
    await waitFor(() => expect(result.current.screen.data).toHaveLength(left));
  }
  await waitFor(() => expect(result.current.hasUnviewed).toBe(false));
});

test('the badge stays while a follow request is open, also if another device has answered one', async () => {
  await happen('Ask to follow me', 2);
  const { queryClient, wrapper } = await enter();
  // With all notifications viewed, only the open follow requests can keep the badge visible.
  await queryClient.mutate(VIEW_AND_READ_ALL_NOTIFICATIONS, {
    variables: { payload: { viewed: true } },
  });
  const badges: boolean[] = [];
  const { result } = renderHook(
    () => {
      const [hasUnviewed, { refetch }] = useHasUnviewedNotifications();
      // Each render is recorded, because a badge that disappears for a moment would be missed by
      // looking at the final value.
      badges.push(hasUnviewed);
      const { data } = usePendingFollowers();
      return { data, refetch, answer: useAnswerOnFollowRequest(data[0]?.id ?? 0, '') };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  await waitFor(() => expect(badges.at(-1)).toBe(true));
  const variables = { id: result.current.data[0]?.id ?? 0, payload: { status: 'rejected' } };
  const device = await enter();
  await device.queryClient.mutate(RESPOND_TO_FOLLOWER_REQUEST, { variables });
  // Only the badge is loaded again, so the list still offers the request that the other device has
  // answered. One request is really open now. Subtracting another one for the second answer to the
  // same request would give 0 and hide the badge.
  await act(async () => void (await result.current.refetch()));
  const before = badges.length;
  await act(() => result.current.answer(FOLLOW_STATUS.REJECTED));
  await waitFor(() => expect(result.current.data).toHaveLength(1));
  expect(badges.slice(before)).not.toContain(false);
});

test('all requests can be answered at once, also when the lists can’t be loaded again', async () => {
  await happen('Ask to follow me', 15);
  const list = await render(() => ({
    ...usePendingFollowers({ limit: 10 }),
    answerAll: useBulkAnswerOnFollowRequests(),
  }));
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  await act(() => list.current.fetchMore());
  await waitFor(() => expect(list.current.data).toHaveLength(15));
  // The lists can't be corrected by loading them again, so the empty result below must come from
  // the update after the answer itself.
  await control('answers', { operation: 'getPendingFollowers', kind: 'error', times: 9 });
  await act(() => list.current.answerAll(FOLLOW_STATUS.ACCEPTED));
  expect(list.current).toMatchObject({ count: 0, data: [] });
});

// The two flags choose answering all requests and a late answer. The title matters too: the body
// looks for `rejected` at its end, which only the last row has, so changing that title would
// change the test.
test.each([
  ['accepting a request', FOLLOW_STATUS.ACCEPTED, false, false],
  ['accepting a request, if the answer is late', FOLLOW_STATUS.ACCEPTED, false, true],
  ['rejecting a request', FOLLOW_STATUS.REJECTED, false, false],
  ['accepting all requests', FOLLOW_STATUS.ACCEPTED, true, false],
  ['accepting a request that another device has rejected', FOLLOW_STATUS.ACCEPTED, false, false],
])('the numbers of followers match the server after %s', async (name, status, isForAll, isLate) => {
  await happen('Ask to follow me', 3);
  const { queryClient, wrapper } = await enter();
  const query = GET_PROFILE_DETAILS;
  // Loads the profile from the server in any case and thereby renews the cached numbers, whereas
  // `read` below only looks into the cache.
  const look = (username: string) =>
    queryClient.query(query, { fetchPolicy: 'network-only', variables: { username } });
  const { result } = renderHook(
    () => {
      const { data } = usePendingFollowers();
      const [{ id, follower } = { id: 0, follower: { username: '' } }] = data;
      const answer = useAnswerOnFollowRequest(id, follower.username);
      return { data, answer, answerAll: useBulkAnswerOnFollowRequests() };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  // The names are fixed before the answer, because afterwards another request is the first in the
  // list.
  const names = ['clara.brandt', result.current.data[0]?.follower.username ?? ''];
  const read = () =>
    names.map((username) => {
      const { profile } = queryClient.readQuery({ query, variables: { username } }) ?? {};
      const { followees_count, followers_count, subscribing } = profile ?? {};
      return { followees_count, followers_count, subscribing };
    });
  // `readQuery` finds only what was loaded before. Without this step, the numbers in `shown` could
  // be undefined.
  await act(() => Promise.all(names.map(look)));
  const operation = 'updatePendingFollower';
  // The server makes the change at once but answers only after 500 ms.
  if (isLate) await control('answers', { operation, kind: 'delay', ms: 500, done: true });
  if (name.endsWith('rejected')) {
    // With `no-cache`, the result of this mutation isn't written to the cache, so the hooks don't
    // notice the rejection, as if it came from another device.
    await queryClient.mutate(RESPOND_TO_FOLLOWER_REQUEST, {
      fetchPolicy: 'no-cache',
      variables: {
        id: result.current.data[0]?.id ?? 0,
        payload: { status: FOLLOW_STATUS.REJECTED },
      },
    });
  }
  await act(async () => {
    const answered = result.current[isForAll ? 'answerAll' : 'answer'](status);
    // After 100 ms, the loaded profile already includes the change, although the answer is still
    // on its way. Adding 1 again when it arrives would make the number too high by 1.
    if (isLate) await sleep(100).then(() => look('clara.brandt'));
    await answered;
  });
  // The order matters: `shown` keeps the numbers that the application worked out, then the reload
  // replaces them in the cache, and `read` returns those of the server.
  const shown = read();
  await act(() => Promise.all(names.map(look)));
  expect(shown).toEqual(read());
});

test('rejecting a request that was accepted already removes the follower', async () => {
  await happen('Ask to follow me', 1);
  const { queryClient, wrapper } = await enter();
  const { result } = renderHook(
    () => {
      const { data } = usePendingFollowers();
      const [{ id, follower } = { id: 0, follower: { username: '' } }] = data;
      const { username } = follower;
      return { data, username, answer: useAnswerOnFollowRequest(id, username) };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toHaveLength(1));
  const variables = { username: result.current.username };
  const logging = jest.spyOn(Logger, 'error').mockImplementation();
  // First the server accepts, but the answers are lost, so the request stays in the list.
  // Rejecting it then means deleting a subscriber. While that fails without being carried out, the
  // request stays; once it is carried out, the request disappears even though the answer is lost.
  for (const [status, operation, lost, left] of [
    [FOLLOW_STATUS.ACCEPTED, 'updatePendingFollower', { done: true, times: 2 }, 1],
    [FOLLOW_STATUS.REJECTED, 'deleteSubscriber', { times: 2 }, 1],
    [FOLLOW_STATUS.REJECTED, 'deleteSubscriber', { done: true }, 0],
  ] as const) {
    await control('answers', { operation, kind: 'network', ...lost });
    // The answer may be rejected with an error here, which is expected. What counts is how many
    // requests are left.
    await act(() => result.current.answer(status).catch(() => {}));
    expect(result.current.data).toHaveLength(left);
  }
  logging.mockRestore();
  // `network-only` asks the server, because the cache could show the follower as removed while the
  // server still has the subscription.
  const options = { fetchPolicy: 'network-only', variables } as const;
  const { data } = await queryClient.query(GET_PROFILE_DETAILS, options);
  expect(data?.profile?.subscribing).toBeNull();
});

test('notifications count as viewed when the answer was lost', async () => {
  await happen('Mention me in comments', 1);
  const { wrapper } = await enter();
  const dot = renderHook(() => useHasUnviewedNotifications()[0], { wrapper }).result;
  await waitFor(() => expect(dot.current).toBe(true));
  const operation = 'viewAndReadAllNotifications';
  await control('answers', { operation, kind: 'network', done: true });
  // Rendering the list is enough to mark notifications as viewed, so its result isn't needed.
  renderHook(useNotifications, { wrapper });
  await waitFor(() => expect(dot.current).toBe(false));
});

test('a list that is opened again keeps its length, and marks new notifications as viewed', async () => {
  await happen('Mention me in comments', 25, { apart: true });
  const list = await render(() => ({
    ...useNotifications(),
    isNew: useHasUnviewedNotifications(),
  }));
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  await act(() => list.current.fetchMore());
  await waitFor(() => expect(list.current.data).toHaveLength(20));
  const former = list.current.data.map(({ id }) => id);
  await happen('React to my newest post', 1);
  // Loading the badge again makes the new reaction known while the open list still shows its
  // former 20 entries.
  await act(async () => void (await list.current.isNew[1].refetch()));
  expect(list.current.isNew[0]).toBe(true);

  await act(() => list.current.renew());
  // The list still has 20 entries: the new one, followed by the first 19 of the former ones. The
  // oldest one drops out.
  expect(list.current.data.slice(1).map(({ id }) => id)).toEqual(former.slice(0, -1));
  await waitFor(() => expect(list.current.isNew[0]).toBe(false));
});

test('a list of several pages keeps its place when one request is answered', async () => {
  await happen('Ask to follow me', 25);
  const list = await render(() => {
    const pages = usePendingFollowers({ limit: 10 });
    // The fifteenth request is on the second page, so the id is 0 until that page is loaded.
    return { ...pages, answer: useAnswerOnFollowRequest(pages.data[14]?.id ?? 0, '') };
  });
  await waitFor(() => expect(list.current.data).toHaveLength(10));
  await act(() => list.current.fetchMore());
  await waitFor(() => expect(list.current.data).toHaveLength(20));
  const asking = list.current.data.map(({ id }) => id);
  await act(() => list.current.answer(FOLLOW_STATUS.ACCEPTED));
  await act(() => list.current.fetchMore());
  // One of 20 loaded requests is gone, and the last five follow: 19 + 5 = 24. Since the server now
  // has only 24 open requests, an unchanged offset of 20 would return four of them and leave a
  // gap.
  await waitFor(() => expect(list.current.data).toHaveLength(24));
  expect(list.current.data.slice(0, 19).map(({ id }) => id)).toEqual(asking.toSpliced(14, 1));
});

test('reactions to one post are grouped and can be loaded page by page', async () => {
  await happen('React to my newest post', 15);
  const { wrapper } = await enter();
  const list = renderHook(useNotifications, { wrapper }).result;
  await waitFor(() => expect(list.current.data.length).toBeGreaterThan(0));
  const [newest] = list.current.data as NotificationRecord[];
  expect(newest).toMatchObject({ grouped: true, type: NotificationType.REACTED_ON_ACTIVITY });
  const { result } = renderHook(
    () => useReactionsFromNotification({ notificationId: newest?.id ?? 0 }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  await act(() => result.current.fetchMore());
  // The expected length comes from the notification instead of the 15 above, so that the number
  // shown and the list must agree.
  await waitFor(() => expect(result.current.data).toHaveLength(newest?.count_senders ?? 0));
  // The pages belong to the same notification as the entry in the list. Loading them must not
  // replace the two reactions that the entry shows.
  expect(list.current.data[0]?.context?.reactions?.results).toHaveLength(2);
});

test.each([true, false])('reports a notification as gone if it was deleted: %p', async (isGone) => {
  const operation = 'getNotification';
  // Nine failures also cover repeated attempts. Both cases set `hasFailed`, so only `isGone` tells
  // a deleted notification from a lost connection.
  if (!isGone) await control('answers', { operation, kind: 'network', times: 9 });
  const list = await render(() => useReactionsFromNotification({ notificationId: 1 }));
  await waitFor(() => expect(list.current).toMatchObject({ hasFailed: true, isGone }));
});
