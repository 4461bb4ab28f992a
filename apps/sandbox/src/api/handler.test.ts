import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createAnswerRules } from '../answer-rules.ts';
import { createClock } from '../clock.ts';
import { openData } from '../data.ts';
import { createEventLog } from '../events/log.ts';
import { createMarket } from '../market/market.ts';
import { createQuoteBoard } from '../quotes/board.ts';
import type { Answer } from '../testing/ask.ts';
import { fail } from './errors.ts';
import { createApiHandler } from './handler.ts';
import { createApiSchema } from './schema.ts';

const clock = createClock();
const market = createMarket();
const services = {
  answers: createAnswerRules(),
  clock,
  events: createEventLog(),
  market,
  quotes: createQuoteBoard(clock, market),
  ...openData(undefined, clock, market),
};
const schema = createApiSchema(
  'type Query { broken: Int, later: Int, taken: Int }',
  [
    {
      open: {
        broken() {
          throw new Error('secret detail');
        },
        taken: () => fail(400, 'Please correct the form.', { email: ['Already taken.'] }),
      },
    },
  ],
  () => undefined,
);
const handler = createApiHandler(schema, services);

const failures: [string, number, RegExp, unknown][] = [
  ['{"query":"{ taken }"}', 400, /^Please correct the form/, { email: ['Already taken.'] }],
  ['{"query":"{ later }"}', 501, /^not built yet: later$/, {}],
  ['{"query":"{ broken }"}', 500, /^Something went wrong/, {}],
  ['{"query":"{ unknown }"}', 400, /^Cannot query field "unknown"/, {}],
  ['{"query":"{"}', 400, /^Syntax Error/, {}],
  ['{', 400, /invalid JSON/, {}],
];

for (const [body, status, message, details] of failures) {
  test(`${body} fails with an error in the API’s format`, async (context) => {
    const log = context.mock.method(console, 'error', () => {});
    const headers = { 'content-type': 'application/json' };
    const response = await handler.fetch('http://localhost/', { method: 'POST', headers, body });
    const text = await response.text();
    const [error] = (JSON.parse(text) as Answer).errors ?? [];
    assert.equal(response.status, 200);
    assert.match(error?.message ?? '', message);
    assert.deepEqual(error?.extensions, {
      response: { status, body: details, message: error?.message },
    });
    assert.doesNotMatch(text, /secret detail/);
    // Errors that a developer must correct are also logged.
    assert.equal(log.mock.callCount(), status < 500 ? 0 : 1);
  });
}
