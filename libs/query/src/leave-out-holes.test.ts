/** @jest-environment node */
import { startServer } from '@korvane/testing';
import { GraphqlClient, gql, QueryClient } from '.';

type Request = { variables: { offset: number; limit: number } };

const setUp = async (answer: (request: Request) => object) => {
  const requests: Request[] = [];
  const { url, close } = await startServer((_, response, body) => {
    const request = JSON.parse(body);
    requests.push(request);
    response.writeHead(200, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ data: answer(request) }));
  });
  const cacheResolvers = { queries: { getComments: { keyArgs: false } } } as const;
  const client = new QueryClient(new GraphqlClient(url, { cacheResolvers }));
  return { client, close, requests };
};

test('only lists of objects lose their null entries', async () => {
  const query = gql`
    query {
      post: getActivity {
        ...Texts
        ... on Activity {
          media {
            url
          }
        }
      }
      prices {
        value
        values
      }
    }
    fragment Texts on Activity {
      delta
      notes: comments {
        likes {
          name
        }
      }
    }
  `;
  const answer = (...holes: null[]) => ({
    post: {
      __typename: 'Activity',
      delta: { ops: [null, { insert: 'a' }] },
      media: [...holes],
      notes: [...holes, { __typename: 'C', likes: [{ __typename: 'L', name: 'b' }, ...holes] }],
    },
    prices: [{ __typename: 'P', value: null, values: [1, null, 2] }, ...holes],
  });
  const { client, close } = await setUp(() => answer(null));
  const { data } = await client.query(query);
  close();
  expect(data).toEqual(answer());
});

test('pages with null entries neither repeat nor skip others', async () => {
  const query = gql`
    query ($offset: Int, $limit: Int) {
      list: getComments(offset: $offset, limit: $limit) {
        results {
          id
        }
      }
    }
  `;
  // Each "-" no longer exists.
  const stored = [...'-ab--c-----def-'].map((id) => (id === '-' ? null : { __typename: 'C', id }));
  const { client, close, requests } = await setUp(({ variables: { offset, limit } }) => ({
    list: { __typename: 'List', results: stored.slice(offset, offset + limit) },
  }));
  const pages: string[] = [];
  for (let page: string | undefined; page !== ''; ) {
    const variables = { limit: 3, offset: pages.join('').length };
    const { data } = await client.query<{ list: { results: { id: string }[] } }, object>(query, {
      variables,
    });
    page = data?.list.results.map(({ id }) => id).join('') ?? '';
    pages.push(page);
  }
  close();
  expect(pages).toEqual(['ab', 'c', 'd', 'ef', '']);
  expect(requests.map(({ variables }) => variables.offset)).toEqual([0, 3, 6, 9, 12, 15]);
});
