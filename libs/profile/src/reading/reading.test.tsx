/*
 * Tests how the profile hooks behave when lists are paged, searched, renewed or changed while
 * other answers are still under way. Each test begins with `enter`, whose result supplies the
 * query client and is passed to `renderHook` as its options. `control` then adds followers or
 * delays answers, so its place between the requests decides which situation a test creates. The
 * tests wait for a first result, act on the hook and compare what is shown.
 */
import { type DocumentNode, useQuery, withoutClientFields } from '@korvane/query';
import { AVATAR_THUMBNAILS_CONFIGS } from '@korvane/thumbnails';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  GET_BLOCKED_PROFILES,
  GET_FOLLOW_SUGGESTION,
  GET_MUTUAL_PROFILES,
  GET_PROFILES,
  prefetchProfile,
  useFollowSuggestions,
  useOwnConnectionsFilter,
  useProfile,
  useProfileChecklist,
  useProfilesQuery,
  useRelations,
} from '..';
import { GET_PROFILE_AVATAR_PREVIEW, GET_PROFILE_DETAILS } from '../documents/profiles';
import { BLOCK_PROFILE } from '../documents/relations';
import { connectCommunity, control, enter } from '../testing/community';

connectCommunity();

type Followers = { id: number; limit?: number; search: string };

/**
 * `useProfilesQuery` applies the filter after loading, so people it hides still count towards the
 * offset of the next page.
 */
const useFollowers = ({ id, limit = 100, search }: Followers) => {
  const filter = useOwnConnectionsFilter({ profileId: id, listType: 'followed_by' });
  return useProfilesQuery(GET_PROFILES, {
    variables: { followed_by: id, limit, search },
    filter,
  });
};

test('loads 500 followers page by page without duplicates, though ten more arrive meanwhile', async () => {
  const api = await enter();
  const { followers_count, id } = await api.meet('clara.brandt');
  await control('followers', { email: 'demo@example.com' });
  const initialProps = { id, search: '' };
  const { rerender, result } = renderHook(useFollowers, { ...api, initialProps });
  const count = () => result.current[0].profiles.length;
  await waitFor(() => expect(count()).toBe(100));
  await control('followers', { email: 'demo@example.com', count: 10 });

  // Starting at 0 lets the first round run with 100 profiles shown. The loop ends after a round
  // that adds nobody, so `loaded` then equals the final count.
  let loaded = 0;
  while (loaded < count()) {
    loaded = count();
    // Both calls below come from the same render, so neither sees that the other is loading and
    // both ask for the same offset, 100 in the first round. The page must still be added only
    // once.
    const { fetchMore } = result.current[1];
    await act(async () => void (await Promise.all([fetchMore(), fetchMore()])));
    await waitFor(() => expect(result.current[1].isFetchingMore).toBe(false));
  }
  // The ten new followers come before the first page, so they aren't loaded.
  expect(count()).toBe(500 + followers_count);
  expect(new Set(result.current[0].profiles.map(({ username }) => username)).size).toBe(count());

  // The search is debounced, so right after this the whole former list is still shown. It shrinks
  // to the one match when the answer arrives.
  rerender({ id, search: 'amelie.r' });
  expect(count()).toBe(loaded);
  await waitFor(() => expect(count()).toBe(1));
});

test.each([
  ['the end of the former list was reached meanwhile', 0],
  ['the next page of the former list is still loading', 5000],
])('a search finds all followers, though %s', async (_, delay) => {
  const api = await enter();
  const { id } = await api.meet('clara.brandt');
  await control('followers', { email: 'demo@example.com', count: 300 });
  const initialProps = { id, limit: 10, search: '' };
  const { rerender, result } = renderHook(useFollowers, { ...api, initialProps });
  const getNames = () => result.current[0].profiles.map(({ username }) => username);
  // Drops the promise of `fetchMore`, so `act` doesn't wait for the page and the test can change
  // the search during the request.
  const reachEnd = () => act(async () => void result.current[1].fetchMore());
  await waitFor(() => expect(getNames()).toHaveLength(10));
  await reachEnd();
  await waitFor(() => expect(getNames()).toHaveLength(20));

  const answer = { operation: 'getProfiles', kind: 'delay' };
  // With 20 names shown, this asks for offset 20 and holds the answer for five seconds, so the
  // search begins while that page is still open.
  if (delay) {
    await control('answers', { ...answer, ms: delay });
    await reachEnd();
  }
  await control('answers', { ...answer, ms: 200, times: 2 });
  rerender({ ...initialProps, search: 'an' });
  await waitFor(() => expect(result.current[1].isInitialLoading).toBe(true));
  // The former list may still be shown here, but `fetchMore` returns early as long as the search
  // has no data. Otherwise it would use an offset counted in the former list.
  await reachEnd();
  await waitFor(() => expect(result.current[1].isInitialLoading).toBe(false));
  await reachEnd();
  // A single request for 20 names is the measure for the two pages of the search, offsets 0 and 10
  // with a limit of 10. A skipped or repeated page would change the names or their order.
  const { data } = await api.queryClient.query(withoutClientFields(GET_PROFILES), {
    variables: { followed_by: id, limit: 20, search: 'an' },
  });
  const found = data?.profiles?.results.map(({ username }) => username);
  await waitFor(() => expect(getNames()).toEqual(found));
});

test('the next page leaves no gap, though the first one was renewed meanwhile', async () => {
  const api = await enter();
  const { id } = await api.meet('clara.brandt');
  await control('followers', { email: 'demo@example.com', count: 30 });
  // Opens the list, loads one more page and closes it again. `length` is the number of names
  // expected before that page: 10 on the first opening, 20 once the cache holds two pages.
  const open = async (length: number) => {
    const initialProps = { id, limit: 10, search: '' };
    const { result, unmount } = renderHook(useFollowers, { ...api, initialProps });
    const getNames = () => result.current[0].profiles.map(({ username }) => username);
    await waitFor(() => expect(getNames()).toHaveLength(length));
    await act(() => result.current[1].fetchMore());
    await waitFor(() => expect(getNames()).toHaveLength(20));
    unmount();
    return getNames();
  };
  const names = await open(10);
  const answer = { operation: 'getProfiles', kind: 'delay' };
  // The second opening renews the first page and, with 20 cached names, asks for another one at
  // offset 20. The shorter delay comes first so that the renewal is answered before that page. The
  // names must not jump from the tenth to the twenty-first.
  for (const ms of [200, 500]) await control('answers', { ...answer, ms });
  expect(await open(20)).toEqual(names);
});

test('a removed follower disappears from the own list at once', async () => {
  const api = await enter();
  const friend = await api.meet('amelie.roux');
  const { id } = await api.meet('clara.brandt');
  const { result } = renderHook(
    () => ({ list: useFollowers({ id, search: '' })[0].profiles, friend: useRelations(friend) }),
    api,
  );
  const isListed = () => result.current.list.some(({ username }) => username === 'amelie.roux');
  // An empty list would also pass the last check, so the name has to be seen before it can
  // disappear.
  await waitFor(() => expect(isListed()).toBe(true));
  await act(() => result.current.friend.removeSubscriber());
  await waitFor(() => expect(isListed()).toBe(false));
});

type Person = { id: number; username: string };
/**
 * Some lists contain the people themselves, others contain records with the person in `profile`.
 */
type List = { count: number; results: (Person & { profile?: Person })[] };
type Change = 'block' | 'follow' | 'removeSubscriber' | 'unblock' | 'unfollow';

test.each<[list: string, change: Change, answered: string, document: DocumentNode]>([
  ['followed members', 'unfollow', 'at once', GET_PROFILES],
  ['followed members', 'unfollow', 'late', GET_PROFILES],
  ['followers', 'removeSubscriber', 'at once', GET_PROFILES],
  ['common followers', 'removeSubscriber', 'at once', GET_MUTUAL_PROFILES],
  ['blocked members', 'unblock', 'at once', GET_BLOCKED_PROFILES],
  ['suggestions', 'follow', 'at once', GET_FOLLOW_SUGGESTION],
  ['suggestions', 'block', 'at once', GET_FOLLOW_SUGGESTION],
])('the next pages of %s leave nobody out after two changes: %s, answered %s', async (...row) => {
  const [name, change, answered, document] = row;
  const isLate = answered === 'late';
  const api = await enter();
  const { meet, queryClient } = api;
  const { id } = await meet('clara.brandt');
  const variables = {
    limit: 3,
    search: '',
    ...(name === 'followers' && { followed_by: id }),
    ...(name === 'followed members' && { follows: id }),
    ...(name === 'common followers' && { username: 'giuliaserra' }),
  };
  // These blocks aren't permanent, so the cache rules leave comments alone. Each one is awaited
  // before the next begins.
  for (const username of name === 'blocked members' ? ['nele.p', 'reto.a', 'uwe1961'] : []) {
    const payload = { profile: (await meet(username)).id, is_hard: false };
    await queryClient.mutate(BLOCK_PROFILE, { variables: { payload } });
  }
  // Takes the first root field of the answer, whatever its name, so one reader serves all four
  // documents. Without data it gives a count of 0 and no people.
  const readPeople = (data?: object) => {
    const { count = 0, results = [] }: Partial<List> = Object.values(data ?? {})[0] ?? {};
    return { count, people: results.map((one) => one.profile ?? one) };
  };
  // Loaded before the changes, this is the full list that the pages must add up to, including the
  // two people who are changed.
  const all = await queryClient.query<object, object>(withoutClientFields(document), {
    variables: { ...variables, limit: 100 },
  });

  const { result } = renderHook(() => {
    const list = useQuery<object>(document, { fetchPolicy: 'cache-and-network', variables });
    return { ...readPeople(list.data), fetchMore: list.fetchMore };
  }, api);
  await waitFor(() => expect(result.current.people).toHaveLength(3));
  // This array stays the same for all renders, so `useRelations` is called equally often in each,
  // as React requires of hooks.
  const first = result.current.people.slice(0, 2);
  const { result: relations } = renderHook(() => first.map(useRelations), api);
  if (isLate)
    await control('answers', { operation: 'deleteFollower', kind: 'delay', ms: 200, times: 2 });
  let changes: Promise<unknown> | undefined;
  // Late answers aren't awaited here, so the next page is requested while both changes are still
  // open. The promise is kept and awaited after that page.
  await act(async () => {
    changes = Promise.all(relations.current.map((person) => person[change]?.()));
    if (!isLate) await changes;
  });

  while (result.current.people.length < result.current.count) {
    // If A, B and C are shown and the server has dropped A and B, its list begins with C, D, E, F.
    // A plain offset of 3 would then start at F and leave out D and E.
    const offset = result.current.people.length;
    await act(async () => void (await result.current.fetchMore({ variables: { offset } })));
    await act(async () => void (await changes));
    // A page that adds nobody fails here instead of keeping the loop running forever.
    await waitFor(() => expect(result.current.people.length).toBeGreaterThan(offset));
  }
  const getNames = (people: Person[]) => people.map(({ username }) => username);
  expect(getNames(result.current.people)).toEqual(getNames(readPeople(all.data).people));
});

test('loads more suggestions after the first page', async () => {
  const api = await enter();
  const variables = { limit: 10, offset: 0 };
  const { result } = renderHook(() => useFollowSuggestions({ variables }), api);
  const count = () => result.current.data?.suggestions?.results.length;
  await waitFor(() => expect(count()).toBe(10));
  // The second page has to join the first in the same result, 10 + 10 = 20.
  await act(async () => void (await result.current.fetchMore({ variables: { offset: 10 } })));
  await waitFor(() => expect(count()).toBe(20));
});

test('loads a profile with its metrics, and reports a missing one as not found', async () => {
  const api = await enter();
  const onCompleted = jest.fn();
  const { result } = renderHook(
    () => useProfile({ variables: { username: 'jonas.keller' }, onCompleted }),
    api,
  );
  // `onCompleted` waits for both queries, so the details below are read from real answers and not
  // from a half-loaded profile.
  await waitFor(() => expect(onCompleted).toHaveBeenCalled());
  expect(result.current).toMatchObject({
    profile: { username: 'jonas.keller', followers_count: 0 },
    meta: { hasPortfolio: false, hasWatchlist: false },
  });
  const client = api.queryClient;
  // A missing profile is reported through `found`, so the promise must resolve and not reject.
  expect(await prefetchProfile({ client, username: 'rick_gains' })).toMatchObject({ found: false });
  expect(await prefetchProfile({ client, username: 'reto.a' })).toMatchObject({ found: true });
});

test('the checklist shows open steps first', async () => {
  const api = await enter();
  const { result } = renderHook(() => useProfileChecklist({ cbs: {}, hasPortfolio: true }), api);
  await waitFor(() => expect(result.current.completedCount).toBe(3));
  const { options } = result.current;
  expect(options.map(({ type }) => type)).toEqual(['avatar', 'import', 'watchlist', 'description']);
});

test('a query for fewer sizes of a picture keeps the sizes that lists show', async () => {
  const { meet, queryClient } = await enter();
  const variables = { username: 'amelie.roux' };
  const profile = await meet(variables.username);
  expect(profile.avatarThumbnails).toHaveLength(1);
  // `network-only` makes the query fetch and store its answer even if the picture is already
  // cached.
  await queryClient.query(GET_PROFILE_AVATAR_PREVIEW, {
    fetchPolicy: 'network-only',
    variables: { ...variables, configs: AVATAR_THUMBNAILS_CONFIGS },
  });
  // Reads only from the cache, so a size lost through the query above would show up as a
  // difference.
  expect(queryClient.readQuery({ query: GET_PROFILE_DETAILS, variables })).toEqual({ profile });
});
