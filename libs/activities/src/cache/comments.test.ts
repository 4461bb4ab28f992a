/** @jest-environment node */
import { gql, QueryClientCache } from '@korvane/query';
import { cacheResolvers } from '../cache-resolvers';

const LIST = gql`
  query ($offset: Int, $limit: Int) {
    list: getComments(parent: 1, offset: $offset, limit: $limit) {
      count
      nextOffset @client
      results {
        id
      }
    }
  }
`;

type Answer = { list: { nextOffset: number; results: { id: number }[] } };

test('a comment added or deleted between two pages moves the start of the next page', () => {
  const cache = new QueryClientCache({
    typePolicies: { ...cacheResolvers.types, Query: { fields: cacheResolvers.queries } },
  });
  const write = (ids: number[], offset?: number) => {
    const results = ids.map((id) => ({ __typename: 'ActivityComment', id }));
    const list = { __typename: 'ActivityCommentListResponse', count: 9, results };
    cache.writeQuery({ query: LIST, variables: { offset, limit: 3 }, data: { list } });
  };
  const read = () => {
    const { list } = cache.readQuery<Answer>({ query: LIST }) ?? {};
    return [list?.results.map(({ id }) => id).join(''), list?.nextOffset];
  };
  write([1, 2, 3], 0);
  expect(read()).toEqual(['123', 3]);
  write([1, 2, 3, 9]);
  expect(read()).toEqual(['1239', 3]);
  cache.evict({ id: 'ActivityComment:2' });
  expect(read()).toEqual(['139', 2]);
  write([4, 5, 6], 2);
  expect(read()).toEqual(['139456', 5]);
  write([7, 8, 9], 5);
  expect(read()).toEqual(['13945678', 8]);
});
