import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendJson, sendText } from '../http/router.ts';

/** An input for a broker's form and its result. */
export interface BrokerWay {
  typed: Readonly<Record<string, string>>;
  /** Explains the input on the page. */
  meaning: string;
  /** The API's code for the result. */
  answer: string;
  /** The result in the broker's application, and the number of requests until it is known. */
  confirmation?: { status: 'DENY' | 'SUCCESS' | 'TIMEOUT'; questions: number };
}

const password = 'sandbox';
const phone = '0151 23456789';

/** The accepted inputs, by broker and step of the form. All others are refused. */
export const BROKER_WAYS = {
  bitpanda: {
    login: [
      { typed: { api_key: 'sandbox-key' }, answer: 'NO_ERROR', meaning: 'connects the account' },
      {
        typed: { api_key: 'sandbox-key-without-rights' },
        answer: 'SCOPE_ERROR',
        meaning: 'may not read balances and transactions',
      },
    ],
  },
  scalable: {
    login: [
      {
        typed: { email: 'confirm@example.com', password },
        answer: 'TWO_FA_VALIDATION',
        confirmation: { status: 'SUCCESS', questions: 2 },
        meaning: 'is confirmed in the broker’s application after a moment',
      },
      {
        typed: { email: 'known@example.com', password },
        answer: 'NO_ERROR',
        meaning: 'connects the account at once',
      },
      {
        typed: { email: 'deny@example.com', password },
        answer: 'TWO_FA_VALIDATION',
        confirmation: { status: 'DENY', questions: 1 },
        meaning: 'is refused in the broker’s application',
      },
      {
        typed: { email: 'late@example.com', password },
        answer: 'TWO_FA_VALIDATION',
        confirmation: { status: 'TIMEOUT', questions: 2 },
        meaning: 'isn’t confirmed in time',
      },
      {
        typed: { email: 'silent@example.com', password },
        answer: 'TWO_FA_VALIDATION',
        confirmation: { status: 'TIMEOUT', questions: Number.POSITIVE_INFINITY },
        meaning: 'is never confirmed; the form gives up after a minute',
      },
      {
        typed: { email: 'nobody@example.com', password },
        answer: 'INVALID_EMAIL',
        meaning: 'is unknown to the broker',
      },
      {
        typed: { email: 'broken@example.com', password },
        answer: 'UNEXPECTED_ERROR',
        meaning: 'gets an unexpected error of the broker',
      },
    ],
  },
  'trade-republic': {
    login: [
      { typed: { phone, pin: '1234' }, answer: 'NO_ERROR', meaning: 'gets a code' },
      { typed: { phone, pin: '1111' }, answer: 'INVALID_PIN', meaning: 'is refused: wrong PIN' },
      {
        typed: { phone, pin: '2222' },
        answer: 'INVALID_PHONE',
        meaning: 'is refused: wrong phone number',
      },
      {
        typed: { phone, pin: '3333' },
        answer: 'TOO_MANY_LOGINS',
        meaning: 'is refused: too many attempts',
      },
    ],
    code: [
      { typed: { code: '2468' }, answer: 'NO_ERROR', meaning: 'connects the account' },
      { typed: { code: '1111' }, answer: 'LOGIN_EXPIRED', meaning: 'comes too late' },
      {
        typed: { code: '3333' },
        answer: 'TOO_MANY_LOGINS',
        meaning: 'is refused: too many attempts',
      },
    ],
  },
} as const satisfies Record<string, Record<string, readonly BrokerWay[]>>;

/** The first one that matches all given values. */
export function findWay(
  ways: readonly BrokerWay[],
  given: Record<string, string>,
): BrokerWay | undefined {
  return ways.find(({ typed }) =>
    Object.entries(given).every(([field, text]) => typed[field] === text.trim()),
  );
}

export const BROKER_WAYS_PATH = '/broker-ways/';

/** Sends the accepted inputs, which the page with the broker's form lists. */
export function sendBrokerWays(_: IncomingMessage, response: ServerResponse, path: string) {
  const broker = path.replace(BROKER_WAYS_PATH, '');
  return Object.hasOwn(BROKER_WAYS, broker)
    ? sendJson(response, 200, BROKER_WAYS[broker as keyof typeof BROKER_WAYS])
    : sendText(response, 404, 'The sandbox doesn’t simulate this broker.');
}
