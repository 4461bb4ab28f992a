import {
  type ActivityFragment,
  GET_ACTIVITY_FEED,
  GET_HASHTAG_ACTIVITIES,
  isActivityAnAdCampaign,
} from '@korvane/activities';
import { useBlockingRelations } from '@korvane/profile';
import { withoutClientFields } from '@korvane/query';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import { type ReactNode, useState } from 'react';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { setFeedLanguages } from '../../store/settings-slice';
import {
  connectSandbox,
  control,
  Providers,
  queryClient,
  signIn,
  store,
} from '../../testing/application';
import { useFeedPostQuery } from './use-feed-post-query';

connectSandbox();

const wrapper = ({ children }: { children: ReactNode }) => (
  <Providers>
    <NavigationContainer>{children}</NavigationContainer>
  </Providers>
);
const getCodes = (posts: readonly ActivityFragment[] = []) => posts.map(({ code }) => code);
const write = async (count: number): Promise<string[]> =>
  JSON.parse(await (await control('posts', { count })).text()).codes;

test.each([
  [0, ''],
  [3, ''],
  [0, ', and the others are seen while the next page loads'],
])(
  'posts that are reported as seen don’t make the next pages skip others: %i are unseen%s',
  async (unseen, isSlow) => {
    await signIn('new@example.com');
    const codes = await write(45);
    const { result } = renderHook(
      () => useFeedPostQuery({ type: ActivityTab.TRENDING, active: true }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.loading).toBe(false));
    for (let length = 0; length !== result.current.data?.length; ) {
      length = result.current.data?.length ?? 0;
      const seen = result.current.data?.slice(0, length - unseen) ?? [];
      const viewableItems = seen.map((item) => ({
        item,
        key: item.code,
        index: 0,
        isViewable: true,
      }));
      const see = () => act(async () => result.current.onViewableItemsChanged({ viewableItems }));
      if (isSlow) {
        await control('answers', { operation: 'getActivityFeed', kind: 'delay', ms: 100 });
      } else {
        await see();
      }
      const page = act(() => result.current.fetchMore());
      if (isSlow) await see();
      await page;
      await waitFor(() => expect(result.current.isFetchMore).toBe(false));
    }
    const shown = getCodes(result.current.data);
    expect(new Set(shown).size).toBe(shown.length);
    expect(codes.filter((code) => !shown.includes(code))).toEqual([]);
  },
);

test('pages show each of 120 posts once, also after new posts, and a refresh clears them from the cache', async () => {
  await signIn('new@example.com');
  const codes = await write(120);
  const { result } = renderHook(
    () => useFeedPostQuery({ type: ActivityTab.RECENT, active: true }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  let isLate = false;
  for (let length = 0; length !== result.current.data?.length; ) {
    length = result.current.data?.length ?? 0;
    if (length >= 80 && !isLate) {
      isLate = true;
      await write(60);
    }
    await act(() => result.current.fetchMore());
    await waitFor(() => expect(result.current.isFetchMore).toBe(false));
  }
  const shown = getCodes(result.current.data);
  expect(isLate).toBe(true);
  expect(new Set(shown).size).toBe(shown.length);
  expect(codes.filter((code) => !shown.includes(code))).toEqual([]);

  await act(() => result.current.refetch());
  const isCached = (code: string) =>
    `Activity:{"code":"${code}"}` in queryClient.getCache().extract();
  expect(codes.some(isCached)).toBe(false);
});

test('a feed whose pages have holes goes on to the last post', async () => {
  await signIn('new@example.com');
  const codes = await write(45);
  await control('answers', { operation: 'getActivityFeed', kind: 'holes', times: 100 });
  const { result } = renderHook(
    () => useFeedPostQuery({ type: ActivityTab.RECENT, active: true }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  for (let length = 0; length !== result.current.data?.length; ) {
    length = result.current.data?.length ?? 0;
    await act(() => result.current.fetchMore());
    await waitFor(() => expect(result.current.isFetchMore).toBe(false));
  }
  const shown = getCodes(result.current.data);
  // The first, the sixth and the last entry of each page are null.
  const left = codes.reverse().filter((_, place) => ![0, 5, 9].includes(place % 10));
  expect(shown.filter((code) => codes.includes(code))).toEqual(left);
});

test('ads aren’t shown alone after the last followed member was blocked', async () => {
  await signIn('demo@example.com');
  const { result } = renderHook(
    () => {
      const feed = useFeedPostQuery({ type: ActivityTab.FOLLOWERS, active: true });
      const author = feed.data?.find((post) => !isActivityAnAdCampaign(post))?.profile;
      const { block } = useBlockingRelations({ id: author?.id ?? 0, username: '' });
      return { ...feed, author, block };
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data?.some(isActivityAnAdCampaign)).toBe(true));
  while (result.current.author) await act(() => result.current.block());
  expect(result.current.data).toEqual([]);
});

test.each([
  ['the feed', 'blocked', GET_ACTIVITY_FEED],
  ['other lists', 'permanently blocked', GET_HASHTAG_ACTIVITIES],
])('%s: the posts of %s members are left out, and no others', async (_, kind, query) => {
  await signIn('new@example.com');
  await write(45);
  const { result } = renderHook(
    () => {
      const options = { query, variables: {} };
      const feed = useFeedPostQuery({ type: ActivityTab.RECENT, query: options, active: true });
      const [id, setId] = useState(0);
      return { ...feed, setId, ...useBlockingRelations({ id, username: '' }) };
    },
    { wrapper },
  );
  const getPosts = () => result.current.data?.filter((post) => !isActivityAnAdCampaign(post)) ?? [];
  /** Compares the shown posts with the first ones that the server lists now. */
  const expectPosts = async (limit: number) => {
    const variables = { languages: ['en'], feedLanguages: ['en'], limit, ordering: 'recent' };
    const document = withoutClientFields(query as typeof GET_ACTIVITY_FEED);
    const { data } = await queryClient.query(document, { variables });
    const listed = data?.feed?.results?.map(({ code }) => code);
    await waitFor(() => expect(getCodes(getPosts())).toEqual(listed));
  };
  await waitFor(() => expect(result.current.loading).toBe(false));
  const blocked = getPosts().filter(({ isAuthor }) => !isAuthor);
  const forBlocked = async (change: 'block' | 'unblock') => {
    for (const { profile } of blocked.slice(1, 4)) {
      act(() => result.current.setId(profile?.id ?? 0));
      const options = { is_hard: kind === 'permanently blocked' };
      await act(async () => void (await result.current[change](options)));
    }
  };
  // The first member is blocked, but the answer is lost.
  await control('answers', { operation: 'createBlockedProfile', kind: 'network', done: true });
  await forBlocked('block');
  await expectPosts(7);
  await act(() => result.current.fetchMore());
  await expectPosts(17);
  await forBlocked('unblock');
  await expectPosts(20);
});

/** Records for each request for posts whether it leaves out the ads. */
const watchRequests = () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  return () => {
    const asked = ask.mock.calls.map(([, request]) => JSON.parse(String(request?.body)));
    ask.mockRestore();
    return asked
      .filter(({ operationName }) => operationName === 'getActivityFeed')
      .map(({ variables }) => variables.skipAds);
  };
};

test.each([
  ['the user asks for it', (refetch: () => unknown) => refetch()],
  ['the user is back', () => dispatchEvent(new Event('online'))],
])('a feed that failed is requested again without ads if %s', async (_, ask) => {
  await signIn('new@example.com');
  await control('answers', { operation: 'getActivityFeed', kind: 'error', status: 500 });
  const { result } = renderHook(
    () => useFeedPostQuery({ type: ActivityTab.RECENT, active: true }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.isFailed).toBe(true));
  const readRequests = watchRequests();
  act(() => void ask(result.current.refetch));
  await waitFor(() => expect(result.current.data?.length).toBe(10));
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.data?.length).toBe(20));
  expect(readRequests()).toEqual([true, true]);
});

test('posts don’t wait for ads without an answer, and the next pages are requested without ads', async () => {
  await signIn('new@example.com');
  await control('answers', { operation: 'getADCampaigns', kind: 'silence' });
  const readRequests = watchRequests();
  jest.useFakeTimers();
  const { result } = renderHook(
    () => useFeedPostQuery({ type: ActivityTab.RECENT, active: true }),
    { wrapper },
  );
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  await waitFor(() => expect(result.current.data?.length).toBe(10));
  await act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.data?.length).toBe(20));
  expect(readRequests()).toEqual([false, true, true]);
});

test('a change of languages updates the selected tab at once, and other tabs when they are selected', async () => {
  const { result, rerender } = renderHook(
    ({ active }) => useFeedPostQuery({ type: ActivityTab.RECENT, active }),
    { wrapper, initialProps: { active: true } },
  );
  const expectLanguage = (language: string) =>
    waitFor(() => {
      const languages = new Set(result.current.data?.map((post) => post.language));
      expect([...languages]).toEqual([language]);
    });
  await expectLanguage('en');
  act(() => void store.dispatch(setFeedLanguages(['de'])));
  await expectLanguage('de');

  rerender({ active: false });
  const fetch = jest.spyOn(globalThis, 'fetch');
  act(() => void store.dispatch(setFeedLanguages(['it'])));
  expect(fetch).not.toHaveBeenCalled();
  rerender({ active: true });
  await expectLanguage('it');
  fetch.mockRestore();
  act(() => void store.dispatch(setFeedLanguages(['en'])));
});
