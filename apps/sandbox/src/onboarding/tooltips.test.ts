/*
 * Stores steps of a tour through the API, one of them twice, and then reads them back with
 * different filters.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

test('a step of a tour is stored once, and empty filters match everything', async () => {
  const token = await signIn(sandbox.url, 'new@example.com');
  for (const name of ['first', 'second', 'first']) {
    const payload = `{ category: "portfolio", name: "${name}", viewed: true }`;
    await ask(sandbox.url, `mutation { createTooltip(payload: ${payload}) { name } }`, token);
  }
  // Each row holds the filter, the expected `count` before paging, and the names on the page.
  // Storing `first` again moved it behind `second`, so offset 1 gives `first` while the count is
  // still 2.
  const filters: [string, number, string[]][] = [
    ['name: "", name__in: [], category__in: [], limit: 1, offset: 1', 2, ['first']],
    ['category: "portfolio", name__in: ["second"]', 1, ['second']],
    ['category: "post_creation"', 0, []],
    ['viewed: false', 0, []],
  ];
  for (const [filter, count, names] of filters) {
    const query = `{ getTooltips(${filter}) { count results { name } } }`;
    const { data } = await ask(sandbox.url, query, token);
    const results = names.map((name) => ({ name }));
    assert.deepEqual(data, { getTooltips: { count, results } });
  }
});
