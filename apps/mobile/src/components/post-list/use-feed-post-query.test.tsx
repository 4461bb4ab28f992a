import type { ActivityFragment } from '@korvane/activities';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { setFeedLanguages } from '../../store/settings-slice';
import { connectSandbox, control, Providers, signIn, store } from '../../testing/application';
import { ActivityTab } from './activity-tab';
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

test.each([0, 3])(
  'posts that the API leaves out once seen take none of the others with them: %i are unseen',
  async (unseen) => {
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
      await act(async () => result.current.onViewableItemsChanged({ viewableItems }));
      await act(() => result.current.fetchMore());
      await waitFor(() => expect(result.current.isFetchMore).toBe(false));
    }
    const shown = getCodes(result.current.data);
    expect(new Set(shown).size).toBe(shown.length);
    expect(codes.filter((code) => !shown.includes(code))).toEqual([]);
  },
);

test('each of 120 posts comes once, also those that others push on', async () => {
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
});

test('other languages reach the shown tab at once, and another one when it is shown', async () => {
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
