import assert from 'node:assert/strict';
import type { Mail } from '../mail/outbox.ts';
import { SEED_PASSWORD } from '../seed/accounts.ts';

export interface Answer {
  data?: Record<string, unknown> | null;
  errors?: { message: string; extensions: { response: { status: number; body: unknown } } }[];
}

interface Extra {
  headers?: Record<string, string>;
  variables?: Record<string, unknown>;
}

/** Sends a GraphQL request as the application does. */
export async function ask(
  url: string,
  query: string,
  token?: string,
  { headers, variables }: Extra = {},
): Promise<Answer> {
  const response = await fetch(url, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      ...(token && { authorization: `Token ${token}` }),
      ...headers,
    },
    body: JSON.stringify({ query, variables }),
  });
  return (await response.json()) as Answer;
}

export function statusOf(answer: Answer): number | undefined {
  return answer.errors?.[0]?.extensions.response.status;
}

/** The faults of the input fields; undefined if the input was accepted. */
export function faultsOf(answer: Answer): unknown {
  return answer.errors?.[0]?.extensions.response.body;
}

export async function signIn(
  url: string,
  email = 'demo@example.com',
  headers: Extra['headers'] = {},
): Promise<string> {
  const query = signInQuery({ email, password: SEED_PASSWORD });
  const { data } = await ask(url, query, undefined, { headers });
  assert.ok(data, `Signing in as ${email} failed.`);
  const { token } = data.getToken as { token: string };
  return token;
}

export function signInQuery(credentials: Record<string, string>): string {
  const fields = Object.entries(credentials).map(([name, text]) => `${name}: "${text}"`);
  return `{ getToken(payload: { ${fields.join(', ')} }) { token } }`;
}

/** Uses one of the controls under `/sandbox/`. */
export function control(url: string, name: string, input: unknown = {}): Promise<Response> {
  return fetch(`${url}/sandbox/${name}`, { method: 'POST', body: JSON.stringify(input) });
}

export async function readOutbox(url: string): Promise<Mail[]> {
  return (await (await fetch(`${url}/sandbox/outbox`)).json()) as Mail[];
}
