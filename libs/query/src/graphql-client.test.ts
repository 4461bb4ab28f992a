/** @jest-environment node */
import type { IncomingHttpHeaders } from 'node:http';
import { refusal, startServer } from '@korvane/testing';
import { FOR_SCREENS, GraphqlClient, gql, QueryClient, QueryError } from '.';

const success = { data: { me: { id: '1', __typename: 'User' } } };

type Answer = { httpStatus?: number; data?: object; errors?: object[] };
type Session = { locale: string; token?: string; endings: number; onRequest?: () => void };

/** A server that gives these answers in turn, and the client of a signed-in member. */
const setUp = async (...answers: Answer[]) => {
  const requests: IncomingHttpHeaders[] = [];
  const session: Session = { locale: 'en', token: 'Token t', endings: 0 };
  const { url, close } = await startServer((request, response) => {
    requests.push(request.headers);
    session.onRequest?.();
    const { httpStatus = 200, ...answer } = answers.shift() ?? {};
    response.writeHead(httpStatus, { 'content-type': 'application/json' });
    response.end(JSON.stringify(answer));
  });

  const client = new QueryClient(
    new GraphqlClient(url, {
      headers: () => ({
        'accept-language': session.locale,
        ...(session.token && { Authorization: session.token }),
      }),
      onUnauthorized: () => {
        session.endings += 1;
      },
    }),
  );
  const ask = (headers?: object) =>
    client.query<{ me: { id: string } }, object>(gql`{ me { id } }`, {
      context: { ...FOR_SCREENS, headers },
    });
  const change = () => client.mutate(gql`mutation { follow }`);
  return { client, requests, session, ask, change, close };
};

test('reads headers when a request is sent, but keeps a token that the request brings', async () => {
  const { requests, session, ask, close } = await setUp(success, success);
  await ask({ Authorization: 'Token own', 'accept-language': 'fr' });
  Object.assign(session, { locale: 'de', token: 'Token next' });
  await ask();
  close();
  expect(requests).toMatchObject([
    { 'accept-language': 'en', authorization: 'Token own' },
    { 'accept-language': 'de', authorization: 'Token next' },
  ]);
});

test.each([
  ['in the answer', refusal({}, 401)],
  ['in the answer and by the HTTP status', { httpStatus: 401, ...refusal({}, 401) }],
])(
  'a token refused %s ends the session once, and the query is repeated without it',
  async (_, answer) => {
    const { requests, session, ask, close } = await setUp(answer, success);
    const { data } = await ask();
    close();
    expect(data?.me.id).toBe('1');
    expect(requests.map((headers) => headers.authorization)).toEqual(['Token t', undefined]);
    expect(requests[1]?.['accept-language']).toBe('en');
    expect(session.endings).toBe(1);
  },
);

test('a refused token doesn’t end the session of another member who has signed in since', async () => {
  const { session, ask, close } = await setUp(refusal({}, 401), success);
  session.onRequest = () => {
    session.token = 'Token of another member';
  };
  await ask();
  close();
  expect(session.endings).toBe(0);
});

test.each([
  ['a member signs out', ['Token t', undefined]],
  ['another member signs in', ['Token t', 'Token of another member']],
  ['a guest signs in', [undefined, 'Token t']],
  ['a guest signs in and out again', [undefined, 'Token t', undefined]],
])('repeats a query when %s before its answer', async (_, tokens) => {
  const answers = tokens.map((_token, id) => ({ data: { me: { id: `${id}` } } }));
  const { requests, session, ask, close } = await setUp(...answers);
  const [first, ...next] = tokens;
  session.token = first;
  session.onRequest = () => {
    if (next.length > 0) session.token = next.shift();
  };
  const { data } = await ask();
  close();
  expect(data?.me.id).toBe(answers.at(-1)?.data.me.id);
  expect(requests.map((headers) => headers.authorization)).toEqual(tokens);
});

test.each([
  ['answered', { data: { follow: true } }, ['Token t']],
  ['refused', refusal({}, 401), ['Token t', undefined]],
])('a mutation %s after its session isn’t sent in the next session', async (_, answer, sent) => {
  const { requests, session, change, close } = await setUp(answer, { data: { follow: true } });
  session.onRequest = () => {
    session.token = 'Token of another member';
  };
  await change();
  close();
  expect(requests.map((headers) => headers.authorization)).toEqual(sent);
});

test('a mutation whose session has just ended is repeated without the token, and its answer is used', async () => {
  const { session, change, client, close } = await setUp(refusal({}, 401), {
    data: { follow: true },
  });
  // Another request was refused first.
  session.onRequest = () => {
    session.token = undefined;
    client.clearCache();
    session.onRequest = undefined;
  };
  expect((await change()).data).toEqual({ follow: true });
  close();
});

test.each([
  ['a second refusal, without the token', [refusal({}, 401), refusal({}, 401)], 1],
  ['any other refusal', [refusal({}, 400)], 0],
  ['an HTTP status without errors in the answer', [{ httpStatus: 401 }], 0],
])('a query fails after %s', async (_, answers: Answer[], endings) => {
  const { requests, session, ask, close } = await setUp(...answers);
  const error = await ask().catch((failure) => failure);
  close();
  expect(error).toBeInstanceOf(QueryError);
  expect(error.graphQLErrors).toMatchObject(answers.at(-1)?.errors ?? []);
  expect(Boolean(error.networkError)).toBe(!answers.at(-1)?.errors);
  expect(requests).toHaveLength(answers.length);
  expect(session.endings).toBe(endings);
});

test('repeats a query each time a mutation was answered while it was under way', async () => {
  const rounds = [1, 2].map(() => ({
    question: Promise.withResolvers<void>(),
    change: Promise.withResolvers<unknown>(),
  }));
  let made = 0;
  const { url, close } = await startServer(async (_, response, body) => {
    const known = made;
    if (body.includes('mutation')) made += 1;
    else rounds[known]?.question.resolve();
    if (made === known) await rounds[known]?.change.promise;
    response.writeHead(200, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ data: { follow: true, me: { id: `${known}` } } }));
  });
  const client = new QueryClient(new GraphqlClient(url));
  const question = client.query<{ me: { id: string } }, object>(gql`{ me { id } }`);
  const context = { changesOtherQueries: true };
  for (const round of rounds) {
    await Promise.race([round.question.promise, question]);
    round.change.resolve(await client.mutate(gql`mutation { follow }`, { context }));
  }
  const { data } = await question;
  close();
  expect(data?.me.id).toBe('2');
});

test.each([
  ['sends an idempotency key to the page’s own origin', (url: string) => url, '', 'a'],
  ['sends no idempotency key to another origin', () => 'https://app.example/', '', undefined],
  ['sends it if the other origin allows it', () => 'https://app.example/', '1', 'a'],
])('%s', async (_, getPage, setting, expected) => {
  process.env.EXPO_PUBLIC_IDEMPOTENCY_KEYS = setting;
  const keys: unknown[] = [];
  const { url, close } = await startServer((request, response) => {
    keys.push(request.headers['idempotency-key']);
    response.writeHead(200, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ data: { follow: true } }));
  });
  Object.assign(globalThis, { location: new URL(getPage(url)) });
  const client = new QueryClient(new GraphqlClient(url));
  await client.mutate(gql`mutation { follow }`, { context: { idempotencyKey: 'a' } });
  close();
  expect(keys).toEqual([expected]);
});
