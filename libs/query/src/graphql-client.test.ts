/** @jest-environment node */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gql } from '@apollo/client';
import { GraphqlClient, QueryClient, QueryError } from '.';

const refusal = (status: number) => ({
  errors: [{ message: 'refused', extensions: { response: { status } } }],
});
const success = { data: { me: { id: '1', __typename: 'User' } } };

/** A server that gives these answers in turn, and a client whose token ends when it is refused. */
const setUp = async (...answers: object[]) => {
  const requests: IncomingHttpHeaders[] = [];
  const server = createServer((request, response) => {
    requests.push(request.headers);
    response.setHeader('content-type', 'application/json');
    response.end(JSON.stringify(answers.shift()));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));

  const session = { locale: 'en', endings: 0 };
  const client = new QueryClient(
    new GraphqlClient(`http://127.0.0.1:${(server.address() as AddressInfo).port}`, {
      headers: () => ({ 'accept-language': session.locale, Authorization: 'Token t' }),
      onUnauthorized: () => {
        session.endings += 1;
      },
    }),
  );
  const ask = () => client.query<{ me: { id: string } }, Record<string, never>>(gql`{ me { id } }`);
  return { requests, session, ask, close: () => server.close() };
};

test('headers are read when a request is sent', async () => {
  const { requests, session, ask, close } = await setUp(success, success);
  await ask();
  session.locale = 'de';
  await ask();
  close();
  expect(requests.map((headers) => headers['accept-language'])).toEqual(['en', 'de']);
});

test('a refused token ends the session once and the question is repeated as a guest', async () => {
  const { requests, session, ask, close } = await setUp(refusal(401), success);
  const { data } = await ask();
  close();
  expect(data?.me.id).toBe('1');
  expect(requests.map((headers) => headers.authorization)).toEqual(['Token t', undefined]);
  expect(requests[1]?.['accept-language']).toBe('en');
  expect(session.endings).toBe(1);
});

test.each([
  ['a guest who is refused', [refusal(401), refusal(401)], 1],
  ['any other refusal', [refusal(400)], 0],
])('%s gets the failure, never another try', async (_, answers, endings) => {
  const { requests, session, ask, close } = await setUp(...answers);
  const error = await ask().catch((failure) => failure);
  close();
  expect(error).toBeInstanceOf(QueryError);
  expect(error.graphQLErrors[0].extensions).toEqual(answers.at(-1)?.errors[0]?.extensions);
  expect(requests).toHaveLength(answers.length);
  expect(session.endings).toBe(endings);
});
