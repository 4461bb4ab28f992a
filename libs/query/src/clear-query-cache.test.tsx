import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  GraphqlClient,
  gql,
  QueryClient,
  QueryProvider,
  useClearQueryCacheOnUnmount,
  useQuery,
} from '.';

const COMMENTS = gql`
  query ($parent: Int, $offset: Int) {
    comments(parent: $parent, offset: $offset) {
      id
    }
  }
`;

test.each([
  [
    'the list with its key arguments',
    { args: { parent: 1, offset: 5 }, keyArgs: ['parent'] },
    ['Comment:2'],
  ],
  [
    'the list without its omitted arguments',
    { args: { parent: 1, offset: 5 }, omitArgs: ['offset'] },
    ['Comment:2'],
  ],
  ['every list if it names no arguments', {}, []],
])('a screen that closes clears %s, and requests nothing', async (_, options, left) => {
  globalThis.fetch = jest.fn();
  const queryClient = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: { queries: { comments: { keyArgs: ['parent'] } } } }),
  );
  const cache = queryClient.getCache();
  for (const id of [1, 2]) {
    const data = { comments: [{ __typename: 'Comment', id }] };
    cache.writeQuery({ query: COMMENTS, variables: { parent: id }, data });
  }
  const { unmount } = renderHook(
    () => {
      useClearQueryCacheOnUnmount({ queryName: 'comments', ...options });
      return useQuery(COMMENTS, { fetchPolicy: 'cache-first', variables: { parent: 1 } });
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <QueryProvider queryClient={queryClient}>{children}</QueryProvider>
      ),
    },
  );
  unmount();
  expect(Object.keys(cache.extract()).filter((id) => id !== 'ROOT_QUERY')).toEqual(left);
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  expect(fetch).not.toHaveBeenCalled();
});
