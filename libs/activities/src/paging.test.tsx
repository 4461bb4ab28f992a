/*
 * Checks the paging hooks against a server that the tests steer through `control`, which writes
 * posts and makes requests fail. The cases cover posts that arrive during paging, a failed page, a
 * change of order that fails, and the place of a pinned post. Each test renders the real hooks
 * inside the wrapper of an entered discussion.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { GET_PROFILE_ACTIVITIES, useActivities, useProfileActivitiesQuery } from '.';
import { BOOKMARK_ACTIVITY, PIN_ACTIVITY } from './documents/activities';
import { connectDiscussion, control, enterDiscussion } from './testing/discussion';

connectDiscussion();

/**
 * Returns the codes of the written posts, so that a test can look for exactly these in a list.
 */
const write = async (count: number): Promise<string[]> =>
  JSON.parse(await (await control('posts', { count })).text()).codes;

const useList = () => {
  // The limit replaces the default of 5, so 500 posts take at least ten pages.
  const variables = { activity_filter: 'RECENT', limit: 50 };
  const { activities: data, ...list } = useActivities({ variables });
  return { ...list, data };
};

test('loads each of 500 posts once, though new posts arrive meanwhile', async () => {
  const codes = await write(500);
  const { wrapper } = await enterDiscussion('new@example.com');
  const { result } = renderHook(useList, { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  let isLate = false;
  while (result.current.hasMore) {
    const { length } = result.current;
    // At length 100, 60 new posts move the known ones down. Offset 100 then returns the old posts
    // 40 to 89, counted from 0, which are all known. Only the next request, at offset 150, brings
    // unknown ones. Fewer than 50 new posts wouldn't fill a whole page with known entries.
    if (length >= 80 && !isLate) {
      isLate = true;
      await write(60);
    }
    await act(async () => result.current.fetchMore());
    await waitFor(() => expect(result.current.loading).toBe(false));
    // A list whose length doesn't change would request no more pages.
    expect(result.current.length > length || !result.current.hasMore).toBe(true);
  }
  const shown = result.current.data.map(({ code }) => code);
  expect(new Set(shown).size).toBe(shown.length);
  // The 60 late posts aren't required here, as only the first 500 codes were kept.
  expect(codes.filter((code) => !shown.includes(code))).toEqual([]);
});

test('after a failed page, the list can load it again', async () => {
  await write(100);
  const { wrapper } = await enterDiscussion('new@example.com');
  const { result } = renderHook(useList, { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  await control('answers', { operation: 'getActivities', kind: 'error', status: 500 });
  // The first attempt meets the error and keeps 50 posts. The second succeeds, which also resets
  // `isPageFailed`.
  for (const [length, isPageFailed] of [
    [50, true],
    [100, false],
  ]) {
    await act(() => result.current.fetchMore());
    const expected = { loading: false, isPageFailed, length };
    await waitFor(() => expect(result.current).toMatchObject(expected));
  }
});

test('posts aren’t shown in another order than the chosen one, also if it can’t be loaded', async () => {
  const { wrapper } = await enterDiscussion();
  const { result, rerender } = renderHook(
    ({ activity_filter }) => useActivities({ variables: { activity_filter } }),
    { initialProps: { activity_filter: 'RECENT' }, wrapper },
  );
  // Without posts in the first order, the empty list expected below would prove nothing.
  await waitFor(() => expect(result.current.length).toBeGreaterThan(0));
  await control('answers', { operation: 'getActivities', kind: 'error', status: 500 });
  rerender({ activity_filter: 'TRENDING_GLOBAL' });
  // Checked without waiting, because the old posts must be gone in the very render that changes
  // the order.
  expect(result.current).toMatchObject({ activities: [], loading: true });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current).toMatchObject({ activities: [], error: expect.anything() });
});

test('a pinned post is missing from its author’s posts, but not from the bookmarks', async () => {
  const { queryClient, wrapper } = await enterDiscussion();
  const [posts, bookmarks] = [{ profile: 'clara.brandt' }, { bookmark_profile: 'clara.brandt' }];
  const variables = { ...posts, languages: [] };
  const { data } = await queryClient.query(GET_PROFILE_ACTIVITIES, {
    fetchPolicy: 'network-only',
    variables,
  });
  const code = data?.feed?.results?.[0]?.code ?? '';
  // The same post is bookmarked and pinned, so only the pinned filter can make the two lists
  // differ.
  for (const mutation of [BOOKMARK_ACTIVITY, PIN_ACTIVITY]) {
    await queryClient.mutate(mutation, { variables: { code } });
  }
  const { result } = renderHook(
    () =>
      [posts, bookmarks].map((list) =>
        useProfileActivitiesQuery({ defaultVariables: { ...list, languages: [] } }),
      ),
    { wrapper },
  );
  await waitFor(() => expect(result.current.some(({ loading }) => loading)).toBe(false));
  const isListed = result.current.map(({ data }) => data.some((post) => post.code === code));
  // Follows the order of `[posts, bookmarks]`.
  expect(isListed).toEqual([false, true]);
});
