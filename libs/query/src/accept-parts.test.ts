/** @jest-environment node */
import { startServer } from '@korvane/testing';
import { GraphqlClient, gql, isPartOfEntry, QueryClient, QueryError } from '.';

const NOTICES = gql`
  query {
    notices {
      results {
        id
        context {
          id
        }
      }
    }
  }
`;
const NOTICE = { __typename: 'Notice', id: 1, context: null };
const IN_ENTRY = ['notices', 'results', 0, 'context'];

const ID_IN_ENTRY = ['notices', 'results', 1, 'id'];
const list = (results: (object | null)[] | null) => ({ __typename: 'Notices', results });

test.each([
  ['without a part of an entry', [IN_ENTRY], list([NOTICE]), 1],
  ['without an entry', [IN_ENTRY], list([null, NOTICE]), 1],
  ['unless the whole list has failed', [['notices']], null, undefined],
  ['unless every entry has failed', [IN_ENTRY], list([null, null]), undefined],
  ['unless another part has failed as well', [IN_ENTRY, ['other']], list([NOTICE]), undefined],
  // The API removes everything around a required field that has failed.
  ['unless a required entry has failed', [ID_IN_ENTRY], list(null), undefined],
  ['unless an entry of a required list has failed', [ID_IN_ENTRY], null, undefined],
])('a list is useful %s', async (_, paths, notices, length) => {
  const { url, close } = await startServer((_request, response) => {
    response.writeHead(200, { 'content-type': 'application/json' });
    const errors = paths.map((path) => ({ message: 'failed', path }));
    response.end(JSON.stringify({ data: { notices }, errors }));
  });
  const client = new QueryClient(new GraphqlClient(url));
  const context = { isOptional: isPartOfEntry };
  const answer = await client
    .query<{ notices: { results: object[] } }, object>(NOTICES, { context })
    .catch((error) => error);
  close();
  if (length) expect(answer.data.notices.results).toHaveLength(length);
  else expect(answer).toBeInstanceOf(QueryError);
});
