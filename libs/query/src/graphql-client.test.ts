/** @jest-environment node */
import type { IncomingHttpHeaders } from 'node:http';
import { refusal, startServer } from '@korvane/testing';
import { GraphqlClient, gql, QueryClient, QueryError } from '.';

const success = { data: { me: { id: '1', __typename: 'User' } } };

type Answer = { httpStatus?: number; data?: object; errors?: object[] };
type Session = { locale: string; token?: string; endings: number; onRequest?: () => void };

/** A server that gives these answers in turn, and a client of somebody who is signed in. */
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
    client.query<{ me: { id: string } }, object>(gql`{ me { id } }`, { context: { headers } });
  const change = () => client.mutate(gql`mutation { follow }`);
  return { requests, session, ask, change, close };
};

test('headers are read when a request is sent, but a token of its own counts more', async () => {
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
  ['in an answer', refusal({}, 401)],
  ['under a status line that says so too', { httpStatus: 401, ...refusal({}, 401) }],
])(
  'a token refused %s ends the session once, and the question is repeated without it',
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

test('a late refusal doesn’t end the session that has begun since', async () => {
  const { session, ask, close } = await setUp(refusal({}, 401), success);
  session.onRequest = () => {
    session.token = 'Token of somebody else';
  };
  await ask();
  close();
  expect(session.endings).toBe(0);
});

test.each([
  ['somebody', 'nobody', 'Token t', undefined],
  ['somebody', 'somebody else', 'Token t', 'Token of somebody else'],
  ['a guest', 'who has signed in', undefined, 'Token t'],
])('what %s has asked is answered for %s since', async (_, __, before, token) => {
  const { requests, session, ask, close } = await setUp(success, { data: { me: { id: '2' } } });
  session.token = before;
  session.onRequest = () => {
    session.token = token;
  };
  const { data } = await ask();
  close();
  expect(data?.me.id).toBe('2');
  expect(requests.map((headers) => headers.authorization)).toEqual([before, token]);
});

test.each([
  ['answered', { data: { follow: true } }, ['Token t']],
  ['refused', refusal({}, 401), ['Token t', undefined]],
])('a change that is %s after its session isn’t sent for the next one', async (_, answer, sent) => {
  const { requests, session, change, close } = await setUp(answer, { data: { follow: true } });
  session.onRequest = () => {
    session.token = 'Token of somebody else';
  };
  await change();
  close();
  expect(requests.map((headers) => headers.authorization)).toEqual(sent);
});

test.each([
  ['a guest who is refused', [refusal({}, 401), refusal({}, 401)], 1],
  ['any other refusal', [refusal({}, 400)], 0],
  ['a status line without an explanation', [{ httpStatus: 401 }], 0],
])('%s gets the failure, never another try', async (_, answers: Answer[], endings) => {
  const { requests, session, ask, close } = await setUp(...answers);
  const error = await ask().catch((failure) => failure);
  close();
  expect(error).toBeInstanceOf(QueryError);
  expect(error.graphQLErrors).toMatchObject(answers.at(-1)?.errors ?? []);
  expect(Boolean(error.networkError)).toBe(!answers.at(-1)?.errors);
  expect(requests).toHaveLength(answers.length);
  expect(session.endings).toBe(endings);
});

test('what was asked before a change and is answered after it is asked again, each time', async () => {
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
  const context = { isToldElsewhere: true };
  for (const round of rounds) {
    await Promise.race([round.question.promise, question]);
    round.change.resolve(await client.mutate(gql`mutation { follow }`, { context }));
  }
  const { data } = await question;
  close();
  expect(data?.me.id).toBe('2');
});

test.each([
  ['the page’s own origin hears', (url: string) => url, 'a'],
  ['another one, which may not expect it, doesn’t hear', () => 'https://app.example/', undefined],
])('%s under which key a change is sent', async (_, getPage, expected) => {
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
