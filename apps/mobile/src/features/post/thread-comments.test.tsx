import { useCommentCreate } from '@korvane/activities';
import { gql } from '@korvane/query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { useFeedLanguages } from '../../store/selectors/settings';
import { connectSandbox, control, Providers, queryClient, signIn } from '../../testing/application';
import { addCommentCacheUpdaterMobile } from './comment-form/add-comment-cache-updater';
import { usePostDetails } from './use-post-details';
import { useThreadComments } from './use-thread-comments';

connectSandbox();

type Answers = { thread: { results: { id: number }[] } };

const ANSWERS = gql`
  query ($parent: Int) {
    thread: getComments(parent: $parent) {
      results {
        id
      }
    }
  }
`;

/** Opens a thread with 25 answers at one of them. */
const openThread = async (place?: number) => {
  await signIn('demo@example.com');
  const { parent, post: code } = JSON.parse(await (await control('thread', { count: 25 })).text());
  const options = { fetchPolicy: 'no-cache', variables: { parent } } as const;
  const { data } = await queryClient.query<Answers, { parent: number }>(ANSWERS, options);
  const ids = data?.thread.results.map(({ id }) => id) ?? [];
  const highlighted = place === undefined ? undefined : (ids[place] ?? place);
  const { result, unmount } = renderHook(
    () => {
      const thread = useThreadComments({ code, params: { parent, highlighted } });
      const { handleCreateComment } = useCommentCreate({
        activityCode: code,
        parentId: parent,
        rootParentId: parent,
        languages: useFeedLanguages(),
        update: addCommentCacheUpdaterMobile,
      });
      return { ...thread, handleCreateComment };
    },
    { wrapper: Providers },
  );
  await waitFor(() => expect(result.current.outcome).toBe('found'));
  const getShown = () => result.current.comments.slice(1).map(({ id }) => id);
  const goOn = async () => {
    await act(async () => result.current.onEndReached({ distanceFromEnd: 0 }));
    await waitFor(() => expect(result.current.isFetchMore).toBe(false));
  };
  return { code, getShown, goOn, ids, parent, thread: result, unmount };
};

test.each([
  ['found', 'delay', 0],
  ['gone', 'error', 404],
  ['failed', 'error', 500],
  ['failed', 'network', 0],
])('a post counts as %s after this answer: %s %i', async (outcome, kind, status) => {
  const { codes } = JSON.parse(await (await control('posts', { count: 1 })).text());
  const answer = { operation: 'getActivity', kind, times: 9 };
  await control('answers', { ...answer, ...(status ? { status } : { ms: 0 }) });
  const { result } = renderHook(() => usePostDetails(codes[0]), { wrapper: Providers });
  await waitFor(() => expect(result.current.outcome).toBe(outcome));
});

test.each([
  ['at its start', undefined, 0, undefined],
  ['at the third answer', 2, 0, 3],
  ['at the eleventh answer', 10, 7, 4],
  ['at its start when the answer was deleted', 999_999_999, 0, undefined],
])('a thread opens %s, and a new comment doesn’t hide other answers', async (...settings) => {
  const [, place, skipped, row] = settings;
  const { getShown, goOn, ids, thread } = await openThread(place);
  expect(getShown()).toEqual(ids.slice(skipped, skipped + 10));
  expect(thread.current).toMatchObject({ offset: skipped, highlightedIndex: row });

  await act(() => thread.current.handleCreateComment('Mine'));
  expect(thread.current.comments.at(-1)).toMatchObject({ message: 'Mine' });
  const mine = thread.current.comments.at(-1)?.id;

  await control('answers', { operation: 'getComments', kind: 'error', status: 500 });
  await goOn();
  expect(thread.current.onRetry).toBeDefined();
  for (let page = 0; page < 3; page += 1) await goOn();
  if (skipped > 0) await act(() => thread.current.onLoadPreviousComments());
  await waitFor(() => expect(thread.current).toMatchObject({ offset: 0, onRetry: undefined }));
  expect(getShown().filter((id) => id !== mine)).toEqual(ids);
  expect(getShown()).toHaveLength(26);

  await act(() => thread.current.refetch());
  expect(getShown()).toEqual([...ids, mine]);
});

test('a thread opens at the same answer after a visit that found null entries', async () => {
  await control('answers', { operation: 'getThreadComments', kind: 'holes' });
  const { code, getShown, ids, parent, unmount } = await openThread();
  expect(getShown()).toHaveLength(7);
  unmount();
  const params = { parent, highlighted: ids[10] };
  const { result } = renderHook(() => useThreadComments({ code, params }), { wrapper: Providers });
  await waitFor(() => expect(result.current.comments.length).toBeGreaterThan(1));
  expect(result.current.comments.slice(1).map(({ id }) => id)).toEqual(ids.slice(7, 17));
});

test('a thread that has failed opens at the same answer with the next try', async () => {
  const { code, ids, parent, unmount } = await openThread();
  unmount();
  await control('answers', { operation: 'getThreadComments', kind: 'error' });
  const params = { parent, highlighted: ids[10] };
  const { result } = renderHook(() => useThreadComments({ code, params }), { wrapper: Providers });
  await waitFor(() => expect(result.current.outcome).toBe('failed'));
  await act(() => result.current.refetch());
  expect(result.current.comments.slice(1).map(({ id }) => id)).toEqual(ids.slice(7, 17));
});

test('a list with null entries requests nothing after its end', async () => {
  await control('answers', { operation: 'getThreadComments', kind: 'holes', times: 3 });
  const { getShown, goOn, thread } = await openThread();
  for (let length = 0; length !== getShown().length; ) {
    length = getShown().length;
    await goOn();
  }
  // Another request would fail.
  await control('answers', { operation: 'getThreadComments', kind: 'error' });
  await goOn();
  expect(thread.current.onRetry).toBeUndefined();
});

test('new comments stay at the end of the open post, and are the latest in lists of posts', async () => {
  await signIn('demo@example.com');
  const { post: code } = JSON.parse(await (await control('thread', { count: 3 })).text());
  await control('thread', { count: 1, post: code });
  const { result } = renderHook(
    () => {
      const languages = useFeedLanguages();
      const update = addCommentCacheUpdaterMobile;
      const { handleCreateComment } = useCommentCreate({ activityCode: code, languages, update });
      return { ...usePostDetails(code), handleCreateComment };
    },
    { wrapper: Providers },
  );
  const getShown = () => result.current.comments.map(({ id, message }) => ({ id, message }));
  const loaded = { isFetchMore: false, outcome: 'found' };
  await waitFor(() => expect(result.current).toMatchObject(loaded));
  const before = getShown();
  for (const text of ['Mine', 'Also mine']) {
    await act(() => result.current.handleCreateComment(text));
    expect(result.current.activity?.last_comments?.[0]).toMatchObject({ message: text });
  }
  const shown = getShown();
  expect(shown).toMatchObject([...before, { message: 'Mine' }, { message: 'Also mine' }]);
  await act(() => result.current.refetch());
  expect(getShown()).toEqual(shown);
});
