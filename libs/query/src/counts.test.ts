import { InMemoryCache } from '@apollo/client';
import { gql } from '.';
import { addToCount, COUNT } from './counts';

const POST = gql`
  query {
    post {
      id
      comments
    }
  }
`;

test.each([
  // The API's number was the same as before, so it doesn't include the new comment.
  [7, 8],
  [8, 8],
])(
  'after a refetch that has brought %d, a late answer to a new comment leads to %d',
  async (...row) => {
    const [refetched, expected] = row;
    const cache = new InMemoryCache({ typePolicies: { Post: { fields: { comments: COUNT } } } });
    const write = (comments: number, overwrite = false) =>
      cache.writeQuery({
        query: POST,
        data: { post: { __typename: 'Post', id: 1, comments } },
        overwrite,
      });
    jest.useFakeTimers();
    write(7);
    jest.advanceTimersByTime(1000);
    const since = Date.now();
    jest.advanceTimersByTime(1000);
    write(refetched, true);
    cache.modify({ id: 'Post:1', fields: { comments: addToCount(1, since) } });
    jest.useRealTimers();
    expect(cache.readQuery({ query: POST })).toMatchObject({ post: { comments: expected } });
  },
);
