import { AVATAR_THUMBNAILS_CONFIGS } from '@korvane/thumbnails';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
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
import { connectCommunity, control, enter } from '../testing/community';

connectCommunity();

const useFollowers = ({ id, search }: { id: number; search: string }) => {
  const filter = useOwnConnectionsFilter({ profileId: id, listType: 'followed_by' });
  return useProfilesQuery(GET_PROFILES, {
    variables: { followed_by: id, limit: 100, search },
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

  let loaded = 0;
  while (loaded < count()) {
    loaded = count();
    const { fetchMore } = result.current[1];
    await act(async () => void (await Promise.all([fetchMore(), fetchMore()])));
    await waitFor(() => expect(result.current[1].isFetchingMore).toBe(false));
  }
  // The ten new followers come before the first page, so they aren't loaded.
  expect(count()).toBe(500 + followers_count);
  expect(new Set(result.current[0].profiles.map(({ username }) => username)).size).toBe(count());

  rerender({ id, search: 'amelie.r' });
  expect(count()).toBe(loaded);
  await waitFor(() => expect(count()).toBe(1));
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
  await waitFor(() => expect(isListed()).toBe(true));
  await act(() => result.current.friend.removeSubscriber());
  await waitFor(() => expect(isListed()).toBe(false));
});

test('loads more suggestions after the first page', async () => {
  const api = await enter();
  const variables = { limit: 10, offset: 0 };
  const { result } = renderHook(() => useFollowSuggestions({ variables }), api);
  const count = () => result.current.data?.suggestions?.results.length;
  await waitFor(() => expect(count()).toBe(10));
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
  await waitFor(() => expect(onCompleted).toHaveBeenCalled());
  expect(result.current).toMatchObject({
    profile: { username: 'jonas.keller', followers_count: 0 },
    meta: { hasPortfolio: false, hasWatchlist: false },
  });
  const client = api.queryClient;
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
  await queryClient.query(GET_PROFILE_AVATAR_PREVIEW, {
    fetchPolicy: 'network-only',
    variables: { ...variables, configs: AVATAR_THUMBNAILS_CONFIGS },
  });
  expect(queryClient.readQuery({ query: GET_PROFILE_DETAILS, variables })).toEqual({ profile });
});
