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
  ['everything, in the order in which it came', undefined, [1, 2, 3]],
  ['equal fields, also behind references', { pinned: true, profile: { username: 'ada' } }, [1]],
  ['no value that only looks equal', { pinned: 1 }, []],
  ['no reference by a plain value', { profile: 3 }, []],
])('finds %s', (_, filter, expected) => {
  const cache = setUp(post(1, true, 'ada'), post(2, true, 'grace'), post(3, false, 'ada'));
  expect(codes(cache, filter)).toEqual(expected);
});

test('a type of which nothing is cached has no objects', () => {
  const cache = setUp();
  expect(cache.findReferenceWhere({ __typename: 'Activity' })).toBeNull();
  expect(codes(cache)).toEqual([]);
});

test('what left the cache is no longer found, what an optimistic answer brings only while it holds', () => {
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

test('an eviction by an optimistic answer is taken back with it', () => {
  const cache = setUp(post(1, true, 'ada'));
  const before = cache.extract();
  const id = 'Activity:{"code":1}';
  cache.recordOptimisticTransaction(() => cache.evict({ id }), 'deletion');
  cache.gc();
  expect(codes(cache)).toEqual([]);
  cache.removeOptimistic('deletion');
  expect(cache.extract(true)).toEqual(before);
});

test('a field that searches a type is read again when an object of that type comes', () => {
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
  const hear = jest.fn();
  cache.watch({ query, optimistic: true, immediate: true, callback: hear });
  cache.writeQuery({ query: POSTS, data: { posts: [post(1, true, 'ada')] } });
  expect(hear.mock.lastCall[0].result).toEqual({ first: { __typename: 'Activity', code: 1 } });

  cache.deleteTypePolicy('Query', 'first');
  expect(cache.hasReadTypePolicy('Query', 'first')).toBe(false);
});

test('restored content is found too', () => {
  const content = setUp(post(1, true, 'ada')).extract();
  expect(codes(setUp().restore(content))).toEqual([1]);
});

test('objects are read through the fragment that the document is about', () => {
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

  test.each([{}, { id: null }])('leaves everything alone without a key: %j', (keyFields) => {
    const cache = setUp(post(1, false, 'ada'));
    const before = cache.extract();
    const fields = jest.fn(() => null);
    expect(cache.safeModify({ __typename: 'Profile', keyFields, fields })).toBe(false);
    expect(cache.extract()).toEqual(before);
  });
});

test('what was read can be forgotten: nobody hears of that, and later changes are told', () => {
  const cache = setUp(post(1, true, 'ada'));
  const read = () => cache.readQuery({ query: POSTS });
  const before = read();
  const hear = jest.fn();
  cache.watch({ query: POSTS, optimistic: true, immediate: true, callback: hear });
  cache.forgetReads();
  expect(read()).not.toBe(before);
  expect(read()).toEqual(before);
  expect(hear).toHaveBeenCalledTimes(1);
  cache.writeQuery({ query: POSTS, data: { posts: [post(1, false, 'ada')] } });
  expect(hear).toHaveBeenCalledTimes(2);
});
