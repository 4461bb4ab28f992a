/** @jest-environment node */
import { gql, QueryClientCache } from '.';

const POSTS = gql`
  query {
    posts {
      code
      pinned
      profile {
        id
        username
      }
    }
  }
`;

const post = (code: number, pinned: boolean, username: string) => ({
  __typename: 'Activity',
  code,
  pinned,
  profile: { __typename: 'Profile', id: username.length, username },
});

const setUp = (...posts: object[]) => {
  const cache = new QueryClientCache({
    typePolicies: {
      Query: { fields: { posts: { merge: false } } },
      Activity: { keyFields: ['code'] },
    },
  });
  cache.writeQuery({ query: POSTS, data: { posts } });
  return cache;
};

const codes = (cache: QueryClientCache, filter?: Record<string, unknown>) =>
  cache
    .findReferencesWhere({ __typename: 'Activity', filter })
    .map((reference) => JSON.parse(reference.__ref.replace('Activity:', '')).code);

test.each([
  ['all objects, in the order in which they were stored', undefined, [1, 2, 3]],
  ['objects by the fields of others', { pinned: true, profile: { username: 'ada' } }, [1]],
  ['no object by a value of another type', { pinned: 1 }, []],
  ['no object by the id of another', { profile: 3 }, []],
])('finds %s', (_, filter, expected) => {
  const cache = setUp(post(1, true, 'ada'), post(2, true, 'grace'), post(3, false, 'ada'));
  expect(codes(cache, filter)).toEqual(expected);
});

test('finds nothing when no object of a type is cached', () => {
  const cache = setUp();
  expect(cache.findReferenceWhere({ __typename: 'Activity' })).toBeNull();
  expect(codes(cache)).toEqual([]);
});

test('finds no evicted objects, and those of an optimistic answer only until that is removed', () => {
  const cache = setUp(post(1, true, 'ada'), post(2, true, 'ada'));
  cache.evict({ id: 'Activity:{"code":1}' });
  cache.recordOptimisticTransaction(
    () => cache.writeQuery({ query: POSTS, data: { posts: [post(-1, true, 'ada')] } }),
    'new post',
  );
  expect(codes(cache)).toEqual([2, -1]);
  cache.removeOptimistic('new post');
  expect(codes(cache)).toEqual([2]);
});

test('removing an optimistic answer restores the objects that it evicted', () => {
  const cache = setUp(post(1, true, 'ada'));
  const before = cache.extract();
  const id = 'Activity:{"code":1}';
  cache.recordOptimisticTransaction(() => cache.evict({ id }), 'deletion');
  cache.gc();
  expect(codes(cache)).toEqual([]);
  cache.removeOptimistic('deletion');
  expect(cache.extract(true)).toEqual(before);
});

test('reads a field that searches a type again when an object of that type is stored', () => {
  const cache = setUp();
  const read = () => cache.findReferenceWhere({ __typename: 'Activity' });
  cache.policies.addTypePolicies({ Query: { fields: { first: { read } } } });
  const query = gql`
    query {
      first {
        code
      }
    }
  `;
  const onChange = jest.fn();
  cache.watch({ query, optimistic: true, immediate: true, callback: onChange });
  cache.writeQuery({ query: POSTS, data: { posts: [post(1, true, 'ada')] } });
  expect(onChange.mock.lastCall[0].result).toEqual({ first: { __typename: 'Activity', code: 1 } });

  cache.deleteTypePolicy('Query', 'first');
  expect(cache.hasReadTypePolicy('Query', 'first')).toBe(false);
});

test('finds objects of a restored cache', () => {
  const content = setUp(post(1, true, 'ada')).extract();
  expect(codes(setUp().restore(content))).toEqual([1]);
});

test('reads objects with the main fragment of a document', () => {
  const cache = setUp(post(1, true, 'ada'), post(2, false, 'grace'));
  const fragment = gql`
    fragment Post on Activity {
      code
      profile {
        ...Author
      }
    }
    fragment Author on Profile {
      username
    }
  `;
  expect(cache.readFragmentWhere({ fragment, filter: { pinned: true } })).toMatchObject([
    { code: 1, profile: { username: 'ada' } },
  ]);
});

describe('safeModify', () => {
  test('changes the fields that have a modifier', () => {
    const cache = setUp(post(1, false, 'ada'));
    const fields = { pinned: () => true, code: null };
    expect(cache.safeModify({ __typename: 'Activity', keyFields: { code: 1 }, fields })).toBe(true);
    expect(codes(cache, { pinned: true })).toEqual([1]);
  });

  test.each([{}, { id: null }])('changes nothing without a key: %j', (keyFields) => {
    const cache = setUp(post(1, false, 'ada'));
    const before = cache.extract();
    const fields = jest.fn(() => null);
    expect(cache.safeModify({ __typename: 'Profile', keyFields, fields })).toBe(false);
    expect(cache.extract()).toEqual(before);
  });
});

test('forgets cached reads without calling watchers, which still receive later changes', () => {
  const cache = setUp(post(1, true, 'ada'));
  const read = () => cache.readQuery({ query: POSTS });
  const before = read();
  const onChange = jest.fn();
  cache.watch({ query: POSTS, optimistic: true, immediate: true, callback: onChange });
  cache.forgetReads();
  expect(read()).not.toBe(before);
  expect(read()).toEqual(before);
  expect(onChange).toHaveBeenCalledTimes(1);
  cache.writeQuery({ query: POSTS, data: { posts: [post(1, false, 'ada')] } });
  expect(onChange).toHaveBeenCalledTimes(2);
});
