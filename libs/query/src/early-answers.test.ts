/** @jest-environment node */
import { startServer } from '@korvane/testing';
import { GraphqlClient, gql, keepEarlyAnswer } from '.';

const THING = gql`
  query getThing($code: String!, $full: Boolean = false) {
    thing(code: $code, full: $full)
  }
`;

/** The page has asked for "x" in German with token A; the application asks now. */
const setUp = async (answer: Promise<object>) => {
  const { url, close } = await startServer((_request, response) => {
    response.writeHead(200, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ data: { thing: 'now' } }));
  });
  const identity = { 'accept-language': 'de', Authorization: 'Token A' };
  const variables = { full: false, code: 'x' };
  keepEarlyAnswer({ operationName: 'getThing', variables, identity, answer });
  const headers = { ...identity };
  const client = new GraphqlClient(url, { headers: () => headers }).getClient();
  const read = async (code: string) => {
    const { data } = await client.query<{ thing: string }>({ query: THING, variables: { code } });
    return data?.thing;
  };
  return { close, headers, read };
};

afterEach(() => {
  globalThis.earlyAnswers = undefined;
});

test('the same query with the same token uses an early answer once', async () => {
  const { close, headers, read } = await setUp(Promise.resolve({ data: { thing: 'early' } }));
  const other = await read('y');
  headers.Authorization = 'Token B';
  const otherToken = await read('x');
  headers.Authorization = 'Token A';
  expect([other, otherToken, await read('x'), await read('x')]).toEqual([
    'now',
    'now',
    'early',
    'now',
  ]);
  close();
});

test('repeats a request of the page that has failed', async () => {
  const { close, read } = await setUp(Promise.reject(new Error('offline')));
  expect(await read('x')).toBe('now');
  close();
});
