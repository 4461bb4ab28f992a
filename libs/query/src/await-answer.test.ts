/** @jest-environment node */
import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { setTimeout as sleep } from 'node:timers/promises';
import { startServer } from '@korvane/testing';
import { GraphqlClient, getErrorText, gql, isAnswerMissing, mayBeDone, QueryClient } from '.';
import { getTimeLimit, SLOW_FIELDS } from './time-limits';

/** Sends one mutation to a server that handles it with `treat`. */
const book = async (treat: (response: ServerResponse) => void, timeLimit?: number) => {
  const bookings: string[] = [];
  const { url, close } = await startServer((_, response, body) => {
    bookings.push(body);
    treat(response);
  });
  const client = new QueryClient(new GraphqlClient(url));
  const outcome = client.mutate(gql`mutation { book }`, { context: { timeLimit } });
  const error = await outcome.then(
    () => undefined,
    (failure) => failure,
  );
  close();
  return { error, bookings };
};

const answer = (status: number, text: string) => (response: ServerResponse) =>
  response.writeHead(status, { 'content-type': 'application/json' }).end(text);
const breakOff = (response: ServerResponse) =>
  response.writeHead(200, { 'content-length': 99 }).write('{"data":', () => response.destroy());

const REFUSAL = '{"errors":[{"message":"no","extensions":{"response":{"status":400}}}]}';

test.each([
  ['never comes', () => {}, true, true],
  ['is cut off', breakOff, true, true],
  ['is lost with the connection', (response: ServerResponse) => response.destroy(), true, true],
  ['is lost behind a gateway', answer(504, 'Gateway Timeout'), true, true],
  ['is a refusal', answer(400, REFUSAL), false, false],
  ['is a failure of the server', answer(500, 'Oops'), false, true],
  ['is an error without a status', answer(200, '{"errors":[{"message":"no"}]}'), false, true],
])('a mutation whose answer %s is sent once and fails', async (_, treat, isMissing, isPossible) => {
  const { error, bookings } = await book(treat, 300);
  expect(error.name).toBe('QueryError');
  expect([isAnswerMissing(error), mayBeDone(error)]).toEqual([isMissing, isPossible]);
  expect(getErrorText(error)).toMatch(isMissing ? /answer/ : /no|500/);
  expect(bookings).toHaveLength(1);
});

test('waits for a slow answer until the time limit of its operation', async () => {
  const answerLate = (response: ServerResponse) =>
    void setTimeout(() => answer(200, '{"data":{"book":true}}')(response), 100);
  expect((await book(answerLate, 5000)).error).toBeUndefined();
  expect((await book(answerLate, 20)).error.message).toContain('20 ms');
});

test('waits for an answer while parts of it arrive', async () => {
  const answerInPieces = (pieces: string[]) => async (response: ServerResponse) => {
    response.writeHead(200, { 'content-type': 'application/json', 'content-length': 22 });
    for (const piece of pieces) {
      response.write(piece);
      await sleep(200);
    }
  };
  expect((await book(answerInPieces(['{"da', 'ta":{', '"book":', 'true}}']), 300)).error).toBe(
    undefined,
  );
  expect((await book(answerInPieces(['{"da', 'ta":{']), 300)).error.message).toContain('300 ms');
});

test('gives requests to brokers and for figures of portfolios more time, but not lists', () => {
  const schema = readFileSync('libs/gql/schema/remote.schema.graphql', 'utf8');
  expect([...SLOW_FIELDS].filter((field) => !RegExp(`^  ${field}[(:]`, 'm').test(schema))).toEqual(
    [],
  );
  const usual = getTimeLimit(gql`{ me { id } }`);
  expect(getTimeLimit(gql`mutation { connection: loginBitpanda { id } }`)).toBe(9 * usual);
  expect(getTimeLimit(gql`{ dashboards: getDashboards { uuid } }`)).toBe(usual);
});

test('the answer to a mutation that fails offline doesn’t count as missing, because it wasn’t sent', async () => {
  const browser = jest.replaceProperty(globalThis, 'navigator', { onLine: false } as Navigator);
  const { error } = await book((response) => response.destroy());
  browser.restore();
  expect(error.name).toBe('QueryError');
  expect([isAnswerMissing(error), mayBeDone(error)]).toEqual([false, false]);
});
