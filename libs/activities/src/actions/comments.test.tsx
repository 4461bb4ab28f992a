import { gql, type QueryClient } from '@korvane/query';
import { Logger, sleep } from '@korvane/utils';
import { act, renderHook, waitFor } from '@testing-library/react';
import {
  GET_ACTIVITY,
  GET_COMMENTS,
  GET_THREAD_COMMENTS,
  getAddCommentCacheUpdater,
  useCommentCreate,
} from '..';
import { connectDiscussion, control, enterDiscussion } from '../testing/discussion';
import { useCommentEdit } from './use-comment-edit';
import { useDeleteComment } from './use-delete-comment';

connectDiscussion();
beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation();
});

const texts = { languages: ['en'] };
const FRESH = { fetchPolicy: 'network-only' } as const;

const COUNTS = gql`
  query ($code: String!, $root: Int!) {
    getActivity(code: $code) {
      code
      count_comments
      count_top_comments
    }
    getComment(id: $root) {
      id
      count_children
    }
  }
`;

/** Opens a thread, with functions that add and delete comments. */
const openThread = async () => {
  const { queryClient, wrapper } = await enterDiscussion();
  const { parent, post: code } = JSON.parse(await (await control('thread', { count: 3 })).text());
  const variables = { activity: code, parent__isnull: true, offset: 0, limit: 10, ...texts };
  const readAgain = async () => {
    await queryClient.query(GET_ACTIVITY, { ...FRESH, variables: { code, ...texts } });
    await queryClient.query(GET_COMMENTS, { ...FRESH, variables });
    return queryClient.query(GET_THREAD_COMMENTS, {
      ...FRESH,
      variables: { parent, offset: 0, limit: 10, ...texts },
    });
  };
  const { data } = await readAgain();
  const answer = data?.thread?.results?.at(-1)?.id ?? 0;

  const write = async (parentId?: number) => {
    let id = 0;
    const options = {
      activityCode: code,
      parentId,
      rootParentId: parentId && parent,
      onAfterCreate(comment: { id: number }) {
        id = comment.id;
      },
      // The same update as on the screen of a post.
      update: getAddCommentCacheUpdater(({ activityCode: activity, cache, comment }) => {
        if (comment.parent) return;
        const list = {
          query: GET_COMMENTS,
          variables: { activity, parent__isnull: true, ...texts },
        };
        cache.updateQuery(list, (data) => {
          const { comments } = data ?? {};
          if (!comments?.results) return undefined;
          const results = [...comments.results, comment];
          return { comments: { ...comments, count: comments.count + 1, results } };
        });
      }),
    };
    const { result } = renderHook(() => useCommentCreate(options), { wrapper });
    await act(() => result.current.handleCreateComment('Agreed. <hashtag:patience>'));
    return id;
  };
  const remove = async (id: number, rootParent?: number) => {
    const comment = { id, activity: code };
    const { result } = renderHook(() => useDeleteComment({ comment, rootParent }), { wrapper });
    await act(() => result.current());
  };
  return { answer, code, parent, queryClient, readAgain, remove, wrapper, write };
};

const readCounts = (client: QueryClient, code: string, root: number) =>
  client.readQuery({ query: COUNTS, variables: { code, root } });

test('cached counts match the server after comments, replies and their deletion', async () => {
  const { code, parent, queryClient, remove, write } = await openThread();
  const check = async () => {
    const shown = readCounts(queryClient, code, parent);
    const variables = { code, root: parent };
    const { data } = await queryClient.query(COUNTS, { fetchPolicy: 'no-cache', variables });
    expect(shown).toEqual(data);
    return data;
  };
  const before = await check();
  const comment = await write();
  const reply = await write(parent);
  const replyToReply = await write(reply);
  expect(await check()).not.toEqual(before);
  // A deleted comment with replies stays without its text.
  await remove(reply, parent);
  await check();
  await remove(replyToReply, parent);
  await control('answers', { operation: 'deleteComment', kind: 'network', done: true });
  await remove(comment);
  expect(await check()).toEqual(before);
});

test('after all latest comments of a post were deleted, it has the ones before them', async () => {
  const { code, queryClient, readAgain, remove, write } = await openThread();
  const variables = { code, ...texts };
  const readLatest = async (fetchPolicy: 'cache-only' | 'no-cache') => {
    const { data } = await queryClient.query(GET_ACTIVITY, { fetchPolicy, variables });
    return data?.activity?.last_comments?.map(({ id }) => id);
  };
  const before = await readLatest('cache-only');
  const own = [await write(), await write()];
  await readAgain();
  expect(await readLatest('cache-only')).toEqual(own.toReversed());
  for (const id of own) await remove(id);
  expect(await readLatest('cache-only')).toEqual(before);
});

test('after two edits, a comment shows the later text, even if the first answer is late', async () => {
  const { queryClient, write, wrapper } = await openThread();
  const commentId = await write();
  const forms = ['First', 'Second'].map((text) => {
    const { result } = renderHook(() => useCommentEdit({ commentId }), { wrapper });
    return () => result.current.handleEditComment(text);
  });
  const delay = { kind: 'delay', ms: 300, done: true };
  await control('answers', { operation: 'updateComment', ...delay });
  await act(() => Promise.all(forms.map((save) => save())));
  const fragment = gql`fragment Text on ActivityComment { message }`;
  const shown = queryClient
    .getCache()
    .readFragment({ id: `ActivityComment:${commentId}`, fragment });
  expect(shown).toMatchObject({ message: 'Second' });
});

type Thread = Awaited<ReturnType<typeof openThread>>;

test.each([
  ['after the change', { kind: 'delay', ms: 300, done: true }, {}],
  ['before the change', { kind: 'delay', ms: 300 }, {}],
  ['before the change, but answered later', {}, { kind: 'delay', ms: 300, done: true }],
])('cached counts match the server if they were read %s', async (_, change, reading) => {
  const { code, parent, queryClient, readAgain, remove, write } = await openThread();
  const checkDuring = async (operation: string, run: () => Promise<unknown>) => {
    const isReadFirst = 'kind' in reading;
    const steps = [run, readAgain];
    if (isReadFirst) steps.reverse();
    await control(
      'answers',
      isReadFirst ? { operation: 'getActivity', ...reading } : { operation, ...change },
    );
    const first = steps[0]?.();
    await sleep(100);
    await Promise.all([first, steps[1]?.()]);
    const variables = { code, root: parent };
    const { data } = await queryClient.query(COUNTS, { fetchPolicy: 'no-cache', variables });
    expect(readCounts(queryClient, code, parent)).toEqual(data);
  };
  let comment = 0;
  let reply = 0;
  await checkDuring('createComment', async () => {
    comment = await write();
  });
  await checkDuring('createComment', async () => {
    reply = await write(parent);
  });
  await checkDuring('deleteComment', () => remove(reply, parent));
  await checkDuring('deleteComment', () => remove(comment));
});

test.each<[operation: string, name: string, run: (thread: Thread) => unknown]>([
  ['createComment', 'a reply', ({ parent, write }) => write(parent)],
  ['deleteComment', 'a comment with replies', ({ parent, remove }) => remove(parent)],
  ['deleteComment', 'a reply', ({ answer, parent, remove }) => remove(answer, parent)],
])('a refused %s of %s changes nothing in the cache', async (operation, _, run) => {
  const thread = await openThread();
  const cache = thread.queryClient.getCache();
  const before = cache.extract();
  await control('answers', { operation, kind: 'error', status: 403 });
  await run(thread);
  await waitFor(() => expect(cache.extract()).toEqual(before));
});
