/*
 * Tests the hooks in rendered components, against a `QueryClient` whose requests get prepared
 * answers. `setUp` queues the answers, so their order in the array decides which request gets
 * which one, and the `requests` it returns show how often the network was used. Many expectations
 * are exact counts of requests or callbacks, because the rules at stake are about doing something
 * once, again or not at all. Helpers such as `price`, `failure` and `reconnect` build the answers
 * and events that several tests share.
 */
import { answerRequests } from '@korvane/testing';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  type CacheResolvers,
  FOR_SCREENS,
  GraphqlClient,
  gql,
  QueryClient,
  QueryError,
  QueryProvider,
  useCacheSelector,
  useFailedPage,
  useLazyQuery,
  useMutation,
  useQuery,
} from '.';

const PRICE = gql`
  query ($symbol: String) {
    price(symbol: $symbol)
  }
`;
type Price = { price: number };

/**
 * An API that gives these answers in turn and repeats the last one, and a provider with its client.
 */
const setUp = (answers: object[], cacheResolvers?: CacheResolvers, onUnauthorized?: () => void) => {
  let answer = {};
  const requests = answerRequests(() => {
    // `shift` empties the array of the caller. With `[price(1), price(2)]`, the third request gets
    // 2 again, so a test lists only the answers that differ.
    answer = answers.shift() ?? answer;
    return answer;
  });
  const queryClient = new QueryClient(new GraphqlClient('/', { cacheResolvers, onUnauthorized }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
  );
  return { requests, queryClient, wrapper };
};

const price = (value: number) => ({ data: { price: value } });

test('calls back once for each answer, also an equal one, but not for changes of the cache', async () => {
  const { queryClient, wrapper } = setUp([price(1)]);
  const onCompleted = jest.fn();
  const { result, rerender } = renderHook(
    ({ symbol }) =>
      useQuery<Price>(PRICE, { fetchPolicy: 'cache-first', variables: { symbol }, onCompleted }),
    { wrapper, initialProps: { symbol: 'A' } },
  );
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));
  // The API repeats its only answer, so the data don't change here. The callback must therefore
  // depend on the request having ended, not on a difference in the data.
  await act(() => result.current.refetch());
  expect(onCompleted).toHaveBeenCalledTimes(2);

  // Writing notifies the mounted queries, which render again, hence the `act`.
  const write = (symbol: string, data: Price) =>
    act(async () =>
      queryClient.getCache().writeQuery({ query: PRICE, variables: { symbol }, data }),
    );
  await write('A', { price: 2 });
  await waitFor(() => expect(result.current.data?.price).toBe(2));
  expect(onCompleted).toHaveBeenCalledTimes(2);

  await write('B', { price: 3 });
  rerender({ symbol: 'B' });
  // For B, `cache-first` finds the 3 written above, so it needs no request and the callback has
  // run by the time `rerender` returns. The 2 written for A is missing from the calls, because no
  // query was answered with it.
  expect(onCompleted.mock.calls).toEqual([[{ price: 1 }], [{ price: 1 }], [{ price: 3 }]]);
});

test.each([true, undefined])(
  'a refetch counts as loading only with `notifyOnNetworkStatusChange`: %p',
  async (notifyOnNetworkStatusChange) => {
    const { wrapper } = setUp([price(1)]);
    // One pair for each render, since the loading state in between is gone once the promise has
    // resolved.
    const seen: [boolean, boolean][] = [];
    const { result } = renderHook(
      () => {
        const query = useQuery<Price>(PRICE, { notifyOnNetworkStatusChange });
        seen.push([query.loading, query.queryStatus.initialLoading]);
        return query;
      },
      { wrapper },
    );
    await waitFor(() => expect(result.current.data).toBeDefined());
    // `splice(0)` returns the renders so far and empties `seen`, so that the expectations after
    // the refetch don't meet the `[true, true]` of the first load.
    const initial = seen.splice(0);
    await act(() => result.current.refetch());
    expect(initial).toContainEqual([true, true]);
    // With `true` this looks for `[true, false]`, and with `undefined` for `[false, false]`.
    // `initialLoading` stays false in both cases, as there are data already.
    expect(seen).toContainEqual([Boolean(notifyOnNetworkStatusChange), false]);
    expect(seen).not.toContainEqual([true, true]);
  },
);

test('a refused query fails in the result, the callback and the promise', async () => {
  const { wrapper } = setUp([{ errors: [{ message: 'refused' }] }]);
  const onError = jest.fn();
  const { result } = renderHook(() => useQuery<Price>(PRICE, { onError }), { wrapper });
  await waitFor(() => expect(onError).toHaveBeenCalledWith(result.current.error));
  expect(result.current.error).toBeInstanceOf(QueryError);
  await act(() => expect(result.current.refetch()).rejects.toBeInstanceOf(QueryError));
  // The first call comes from mounting and the second from the refetch, which gets the same
  // refusal.
  expect(onError).toHaveBeenCalledTimes(2);
});

test('with the error policy "all", the data stay when a refetch fails, and during the next one', async () => {
  const { wrapper } = setUp([price(1)]);
  const { result, rerender } = renderHook(
    ({ symbol }) =>
      useQuery<Price>(PRICE, {
        errorPolicy: 'all',
        fetchPolicy: 'cache-and-network',
        variables: { symbol },
      }),
    { wrapper, initialProps: { symbol: 'A' } },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  // This replaces the prepared answers for the rest of the test. Only the request with
  // `mockReturnValueOnce` below is an exception.
  jest.mocked(fetch).mockRejectedValue(new Error('offline'));
  await act(() => result.current.refetch().catch(() => {}));
  expect(result.current).toMatchObject({
    data: { price: 1 },
    error: { message: expect.stringContaining('offline') },
  });
  // The next try isn't answered yet.
  jest.mocked(fetch).mockReturnValueOnce(new Promise(() => {}));
  // `void` keeps the promise from `act`, which would otherwise wait forever for an answer that
  // never comes.
  await act(async () => void result.current.refetch());
  // Apollo has dropped the data at this point, so `useQuery` reads them from the cache. As it then
  // has data, the refetch counts as quiet and `loading` is false.
  expect(result.current).toMatchObject({ data: { price: 1 }, error: undefined, loading: false });
  rerender({ symbol: 'B' });
  await waitFor(() => expect(result.current.loading).toBe(false));
  // The request for B fails as well, and the cache has nothing for B. The price of A must not
  // appear in its place, because the kept data are read with the current variables.
  expect(result.current.data).toBeUndefined();
});

/**
 * Without an argument the status is undefined. The tests below expect another try after that and
 * after 500, but not after 403.
 */
const failure = (status?: number) => ({
  errors: [{ message: 'failed', extensions: { response: { status } } }],
});

const reconnect = () =>
  act(async () => {
    for (const isOnline of [false, true]) {
      // The property has to change before the event is sent, so that a listener that reads
      // `navigator.onLine` finds the state that the event announces.
      jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
      dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
    }
  });

test('a failed query runs again when the network is back, once for all who show it', async () => {
  // One answer for each expected request: the first load fails, the try after the return fails
  // with 500, and the last try gets the price.
  const { requests, wrapper } = setUp([failure(), failure(500), price(1)]);
  const onError = jest.fn();
  const { result } = renderHook(
    () => [useQuery<Price>(PRICE, { onError }), useQuery<Price>(PRICE)],
    { wrapper },
  );
  await waitFor(() => expect(onError).toHaveBeenCalled());
  await reconnect();
  await waitFor(() => expect(requests).toHaveLength(2));
  // Shortly after a return, another failure is followed by another try.
  await waitFor(() => expect(result.current.map(({ data }) => data?.price)).toEqual([1, 1]));
  // Two hooks show the query, yet there are three requests and not six, so they share each one.
  // `onError` has one call, which means that the failed second try isn't reported again.
  expect(requests).toHaveLength(3);
  expect(onError).toHaveBeenCalledTimes(1);
});

/**
 * Declaring `$offset` is what makes `useQuery` take this for a query with pages. `PRICE` has no
 * such variable, so the same list counts as whole there.
 */
const PAGE = gql`
  query ($offset: Int) {
    price(offset: $offset)
  }
`;
const list = { data: { price: [1] } };
type Options = { context?: object; query?: typeof PAGE; skip?: boolean };

// `count` is the total of requests. Mounting and the refetch make two in every row, so 2 means
// that nothing followed the return of the network, and 3 means one more try.
test.each<[string, count: number, answers: object[], Options]>([
  ['not if the API has refused it', 2, [failure(403)], {}],
  ['not if it shows a list that may have further pages', 2, [list, failure()], { query: PAGE }],
  ['also if it shows a whole list', 3, [list, failure()], {}],
  ['not if its screen has stopped waiting', 2, [failure()], { context: { timeLimit: 1000 } }],
  ['not if it is skipped by now', 2, [failure()], { skip: true }],
])('a failed query runs again: %s', async (_, count, answers, { query = PRICE, ...options }) => {
  const { requests, wrapper } = setUp(answers);
  // `skip` comes after the spread options and is undefined at first, so the query runs even in the
  // row that sets it. It takes effect with `rerender(options)`, after the failure.
  const { result, rerender } = renderHook(
    ({ skip }: { skip?: boolean }) => useQuery<Price>(query, { ...options, skip }),
    { wrapper, initialProps: {} },
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  await act(() => result.current.refetch().catch(() => {}));
  expect(result.current.error).toBeDefined();
  rerender(options);
  await reconnect();
  expect(requests).toHaveLength(count);
});

test('a refused mutation fails in the result and the promise', async () => {
  const { wrapper } = setUp([{ errors: [{ message: 'refused' }] }]);
  const { result } = renderHook(() => useMutation(gql`mutation { sell }`), { wrapper });
  await act(() => expect(result.current[0]()).rejects.toBeInstanceOf(QueryError));
  expect(result.current[1].error).toBeInstanceOf(QueryError);
});

test('a skipped query sends no request and calls nothing back', async () => {
  const { requests, wrapper } = setUp([price(1)]);
  const onCompleted = jest.fn();
  const { result, rerender } = renderHook(
    ({ skip }) => useQuery<Price>(PRICE, { skip, onCompleted }),
    { wrapper, initialProps: { skip: true } },
  );
  // A skipped query mustn't look like a loading one, or a screen would wait for an answer that
  // nobody has requested.
  expect(result.current).toMatchObject({ loading: false, data: undefined });
  expect(requests).toEqual([]);
  rerender({ skip: false });
  await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));
  rerender({ skip: true });
  // The price was loaded and is still in the cache, but skipping again has to hide it.
  expect(result.current.data).toBeUndefined();
});

test('requests a further page once at a time, and marks it for the cache rules', async () => {
  const merge = jest.fn((_, incoming) => incoming);
  // With `keyArgs: false`, all pages go to one cache entry, so `merge` is called for every answer
  // and its calls tell which requests were stored.
  const { wrapper } = setUp([price(1)], { queries: { price: { keyArgs: false, merge } } });
  const { result } = renderHook(
    () => useQuery<Price>(PRICE, { fetchPolicy: 'cache-first', variables: { symbol: 'A' } }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toBeDefined());
  const fetchMore = () => result.current.fetchMore({ variables: { offset: 20 } });
  // Both calls have the same variables and start before either is answered, so the second gets the
  // promise of the first. A second request would show as a third call of `merge`.
  await act(() => Promise.all([fetchMore(), fetchMore()]));
  // The third argument of a merge function holds the variables of the request. `operation: 0` in
  // the expectation is the mark that `fetchMore` adds.
  const variables = merge.mock.calls.map(
    (call) => (call as unknown as [0, 0, { variables: object }])[2].variables,
  );
  expect(variables).toEqual([{ symbol: 'A' }, { symbol: 'A', offset: 20, operation: 0 }]);
});

test('a page that arrives while a change is only expected isn’t loading any more', async () => {
  const POSTS = gql`
    query ($offset: Int) {
      posts(offset: $offset) {
        id
        likes
      }
    }
  `;
  const toPage = (id: number) => ({ data: { posts: [{ __typename: 'Post', id, likes: 0 }] } });
  const merge = (held: object[] = [], page: object[]) => [...held, ...page];
  const queries = { posts: { keyArgs: false, merge } } as const;
  const { queryClient, wrapper } = setUp([toPage(1), toPage(2)], { queries });
  // Without `notifyOnNetworkStatusChange`, `useQuery` would report false while a page loads
  // anyway, and the test couldn't notice a loading state that gets stuck.
  const options = { fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true } as const;
  const { result } = renderHook(() => useQuery<{ posts: object[] }>(POSTS, options), { wrapper });
  await waitFor(() => expect(result.current.data?.posts).toHaveLength(1));
  // `Post:1` is the id under which the cache holds the first post, made from its `__typename` and
  // `id`.
  const like = { id: 'Post:1', fields: { likes: () => 1 } };
  act(() =>
    queryClient.getCache().recordOptimisticTransaction((layer) => void layer.modify(like), 'like'),
  );
  // The layer named `like` is never removed, so the second page arrives while the change is still
  // pending.
  await act(() => result.current.fetchMore({ variables: { offset: 1 } }));
  await waitFor(() => expect(result.current.data?.posts).toHaveLength(2));
  expect(result.current.loading).toBe(false);
});

test('a failed page can be requested again after another list was shown', async () => {
  const { result, rerender } = renderHook(({ list }) => useFailedPage(list, 10), {
    initialProps: { list: 'first' },
  });
  // `result.current` is read at the time of the call, so each page is reported for the list shown
  // at that moment.
  const watch = (page: Promise<unknown>) => act(() => result.current[1](page).catch(() => {}));
  await watch(Promise.reject(new Error('cut')));
  rerender({ list: 'second' });
  await watch(Promise.resolve());
  expect(result.current[0]).toBe(false);
  rerender({ list: 'first' });
  // The success of the second list must not clear the failure of the first one, so the state has
  // to be kept by list.
  expect(result.current[0]).toBe(true);
});

test('emptying the cache updates queries that only read it, and repeats no request', async () => {
  const { requests, queryClient, wrapper } = setUp([price(1)]);
  const { result } = renderHook(
    () => ({
      query: useQuery<Price>(PRICE, { fetchPolicy: 'cache-and-network' }),
      cached: useCacheSelector<Price, object>(PRICE),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.cached?.price).toBe(1));
  await act(() => queryClient.clearCache());
  await waitFor(() => expect(result.current.cached).toBeNull());
  const options = { context: FOR_SCREENS, fetchPolicy: 'network-only' } as const;
  // Not awaited, so that the cache is emptied while the request is on its way. The query must
  // still get its answer.
  const running = queryClient.query<Price, object>(PRICE, options);
  await act(() => queryClient.clearCache());
  expect((await running).data?.price).toBe(1);
  // Leaves time for an unwanted request to be sent before they are counted. The two expected ones
  // are that of the mounted query and that of `queryClient.query`.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(requests).toHaveLength(2);
});

test('a session that ends while queries are mounted causes no loop of requests', async () => {
  const refusal = { errors: [{ message: '', extensions: { response: { status: 401 } } }] };
  // Emptying the cache on a refusal is what could start a loop, if mounted queries responded with
  // new requests that are refused in turn. `queryClient` is assigned on the next line, before any
  // request can call this.
  const onUnauthorized = jest.fn(() => queryClient.clearCache());
  const { requests, queryClient, wrapper } = setUp([refusal], {}, onUnauthorized);
  const { result } = renderHook(
    () =>
      ['A', 'B'].map((symbol) =>
        useQuery<Price>(PRICE, { fetchPolicy: 'cache-and-network', variables: { symbol } }),
      ),
    { wrapper },
  );
  await waitFor(() => expect(result.current.every(({ error }) => error)).toBe(true));
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(onUnauthorized).toHaveBeenCalledTimes(2);
  // The counts are taken after a pause, since a loop would have raised them further by then.
  expect(requests).toHaveLength(4);
});

test('a lazy query calls back for every run, except those replaced by a newer one', async () => {
  const { wrapper } = setUp([price(1), price(2)]);
  const onCompleted = jest.fn();
  const onError = jest.fn();
  const { result } = renderHook(
    () =>
      useLazyQuery<Price>(PRICE, {
        fetchPolicy: 'network-only',
        nextFetchPolicy: 'cache-only',
        onCompleted,
        onError,
      }),
    { wrapper },
  );
  const [run] = result.current;
  await act(() => run({ variables: { symbol: 'A' } }));
  await act(() => run({ variables: { symbol: 'A' } }));
  // The run for C replaces the one for B, whose promise may reject, hence `allSettled`. Neither
  // `onCompleted` nor `onError` may hear of B.
  await act(() => Promise.allSettled(['B', 'C'].map((symbol) => run({ variables: { symbol } }))));
  // The second run calls back with 1, although a second request would have got 2, so
  // `nextFetchPolicy` made it read the cache. The 2 belongs to C.
  expect(onCompleted.mock.calls).toEqual([[{ price: 1 }], [{ price: 1 }], [{ price: 2 }]]);
  expect(onError).not.toHaveBeenCalled();
  expect(result.current[0]).toBe(run);
});
