/** @jest-environment node */
import {
  continuousBiDirectionalPaginator,
  getBasePaginator,
  getSimplePaginator,
  gql,
  isHasMore,
  QueryClientCache,
} from '.';

const PAGE = gql`
  query ($offset: Int, $limit: Int) {
    list(offset: $offset, limit: $limit) {
      count
      hasMore
      results {
        id
      }
    }
  }
`;
const COUNT = gql`
  query {
    list(offset: 0, limit: 0) {
      count
    }
  }
`;

type Request = { offset?: number; limit?: number };
type Step = [Request, number[]];

const numbers = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** A cache that has stored these pages of a list of 30, one after the other. */
const receive = (merge: ReturnType<typeof getSimplePaginator>, steps: Step[]) => {
  const cache = new QueryClientCache({
    typePolicies: {
      Query: { fields: { list: { keyArgs: false, merge } } },
      List: { fields: { hasMore: (stored = null) => stored } },
    },
  });
  for (const [variables, ids] of steps) {
    const results = ids.map((id) => ({ __typename: 'Item', id }));
    const data = { list: { __typename: 'List', count: 30, results } };
    cache.writeQuery({ query: PAGE, variables, data });
  }
  return cache;
};

type List = { list: { count: number; hasMore: boolean; results: { id: number }[] } };
const read = (cache: QueryClientCache) => cache.readQuery<List>({ query: PAGE })?.list;
const ids = (cache: QueryClientCache) => read(cache)?.results.map(({ id }) => id);

const first: Step = [{ offset: 0, limit: 10 }, numbers(1, 10)];
const byReference = { uniqBy: '__ref' };

test.each([
  [
    'simple: appends a page',
    getSimplePaginator(),
    [first, [{ offset: 10 }, [11, 12]]],
    numbers(1, 12),
  ],
  [
    'simple: appends a page at the end, whatever its offset is',
    getSimplePaginator(),
    [first, [{ offset: 7 }, [11]]],
    numbers(1, 11),
  ],
  [
    'simple: the first page replaces the list',
    getSimplePaginator(),
    [first, [{ offset: 0 }, [2]]],
    [2],
  ],
  [
    'simple: a page without an offset replaces the list',
    getSimplePaginator(),
    [first, [{}, [2]]],
    [2],
  ],
  [
    'simple: keeps a repeated entry at its first place',
    getSimplePaginator(byReference),
    [first, [{ offset: 10 }, [9, 10, 11]]],
    numbers(1, 11),
  ],
  [
    'simple: keeps duplicates without `uniqBy`',
    getSimplePaginator(),
    [first, [{ offset: 10 }, [10, 11]]],
    [...numbers(1, 10), 10, 11],
  ],
  [
    'base: puts a page at its offset',
    getBasePaginator(byReference),
    [first, [{ offset: 5 }, [16, 17]]],
    [1, 2, 3, 4, 5, 16, 17],
  ],
  [
    'base: the first page replaces the list',
    getBasePaginator(byReference),
    [first, [{ offset: 0 }, [2]]],
    [2],
  ],
  [
    'window: adds the missing first page',
    continuousBiDirectionalPaginator,
    [
      [{ offset: 7, limit: 10 }, numbers(8, 17)],
      [{ offset: 0, limit: 7 }, numbers(1, 7)],
    ],
    numbers(1, 17),
  ],
  [
    'window: appends a page',
    continuousBiDirectionalPaginator,
    [
      [{ offset: 7 }, numbers(8, 10)],
      [{ offset: 10 }, [10, 11]],
    ],
    numbers(8, 11),
  ],
  [
    'window: a page after a gap replaces the list',
    continuousBiDirectionalPaginator,
    [first, [{ offset: 20 }, [21, 22]]],
    [21, 22],
  ],
  [
    'window: a page without an offset replaces the list',
    continuousBiDirectionalPaginator,
    [first, [{}, [3, 1]]],
    [3, 1],
  ],
  [
    'window: a page without an offset keeps the start of the window',
    continuousBiDirectionalPaginator,
    [
      [{ offset: 2 }, [3]],
      [{}, [3, 4]],
      [{ offset: 0, limit: 2 }, [1, 2]],
    ],
    [1, 2, 3, 4],
  ],
  [
    'window: a first page with another limit replaces the list',
    continuousBiDirectionalPaginator,
    [
      [{ offset: 7 }, [8]],
      [{ offset: 0, limit: 10 }, [1]],
    ],
    [1],
  ],
] as [string, ReturnType<typeof getSimplePaginator>, Step[], number[]][])(
  '%s',
  (_, merge, steps, expected) => {
    expect(ids(receive(merge, steps))).toEqual(expected);
  },
);

test.each([
  ['the first page', [], true],
  ['the last page', numbers(11, 30), false],
  ['a page without new entries', [10], false],
])('base: `hasMore` after %s', (_, page, expected) => {
  const next: Step[] = page.length > 0 ? [[{ offset: 10 }, page]] : [];
  const cache = receive(getBasePaginator(byReference), [first, ...next]);
  expect(read(cache)?.hasMore).toBe(expected);
});

test('entries that were removed from the cache don’t shift the next page', () => {
  const cache = receive(getBasePaginator(byReference), [first]);
  cache.evict({ id: 'Item:1' });
  const list = { __typename: 'List', count: 29, results: [{ __typename: 'Item', id: 11 }] };
  cache.writeQuery({ query: PAGE, variables: { offset: 9 }, data: { list } });
  expect(ids(cache)).toEqual(numbers(2, 11));
});

test.each([false, true])(
  'an answer with only a count keeps the list, refetched: %p',
  (overwrite) => {
    const cache = receive(getBasePaginator(byReference), [first]);
    cache.writeQuery({
      query: COUNT,
      data: { list: { __typename: 'List', count: 31 } },
      overwrite,
    });
    expect(read(cache)).toMatchObject({ count: 31, hasMore: true, results: { length: 10 } });
  },
);

test.each([
  [10, 10, true],
  [9, 10, false],
  [3, undefined, true],
])('%d entries for a limit of %p: more may follow, %p', (received, limit, expected) => {
  expect(isHasMore(received, limit)).toBe(expected);
});
