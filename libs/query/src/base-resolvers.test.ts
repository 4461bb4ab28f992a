/** @jest-environment node */
import { getBaseDeleteResolver, gql, QueryClientCache } from '.';

const POSTS = gql`
  query {
    posts {
      id
      media {
        id
      }
    }
  }
`;
const DELETE = gql`
  mutation ($id: Int, $post: Int) {
    deletePost(id: $id, post: $post)
  }
`;

const setUp = (merge = getBaseDeleteResolver('Activity')) => {
  const cache = new QueryClientCache({
    typePolicies: {
      Mutation: { fields: { deletePost: { merge } } },
    },
  });
  const posts = [1, 2].map((id) => ({
    __typename: 'Activity',
    id,
    media: { __typename: 'Media', id: id * 10 },
  }));
  cache.writeQuery({ query: POSTS, data: { posts } });
  const remove = (variables: object) =>
    cache.write({
      dataId: 'ROOT_MUTATION',
      query: DELETE,
      variables,
      result: { deletePost: true },
    });
  const getObjects = () => Object.keys(cache.extract(true)).filter((id) => !id.startsWith('ROOT'));
  return { cache, remove, getObjects };
};

const FIRST = ['Activity:1', 'Media:10'];
const SECOND = ['Activity:2', 'Media:20'];

test.each([
  ['found by its arguments', undefined, { id: 1 }, SECOND],
  [
    'found by mapped arguments',
    getBaseDeleteResolver('Activity', ({ args }) => ({ id: args?.post })),
    { post: 1 },
    SECOND,
  ],
  ['only if its arguments name one', undefined, { post: 1 }, [...FIRST, ...SECOND]],
])('a deletion removes an object %s, and what only it refers to', (_, merge, variables, left) => {
  const { cache, remove, getObjects } = setUp(merge);
  remove(variables);
  expect(getObjects().sort()).toEqual([...left].sort());
  expect(Object.values(cache.extract().ROOT_MUTATION ?? {})).toContain(true);
});

test('an optimistic deletion that is undone restores all objects', () => {
  const { cache, remove, getObjects } = setUp();
  cache.recordOptimisticTransaction(() => remove({ id: 1 }), 'deletion');
  expect(cache.readQuery({ query: POSTS })).toMatchObject({ posts: [{ id: 1 }, { id: 2 }] });
  expect(cache.readQuery({ query: POSTS }, true)).toMatchObject({ posts: [{ id: 2 }] });
  cache.removeOptimistic('deletion');
  expect(getObjects().sort()).toEqual([...FIRST, ...SECOND].sort());
});
