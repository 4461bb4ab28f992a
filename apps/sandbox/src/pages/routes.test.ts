/*
 * Collects the addresses that the English texts link to, requests each from a running sandbox, and
 * expects a heading followed by a paragraph.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import { REPOSITORY, startSandbox } from '../server.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const TABLES = `${REPOSITORY}libs/translations/src/en/`;

test('every page to which the application’s texts link exists', async () => {
  const source = readdirSync(TABLES)
    .map((file) => readFileSync(TABLES + file, 'utf8'))
    .join('\n');
  const articles = [...source.matchAll(/: article\('(.+?)'\)/g)].map(([, id]) => `/articles/${id}`);
  const addresses = [...source.matchAll(/\$\{\w+_URL\}(\/[^`$]+)`/g)].map(([, path]) => path ?? '');
  // If the notation in the tables changed, the patterns could find nothing, and the loop below
  // would pass without a single request.
  assert.ok(articles.length > 0 && addresses.length > 0);
  for (const address of [...articles, ...addresses]) {
    const response = await fetch(sandbox.url + address);
    assert.match(await response.text(), /<h1>.+<\/h1>\n<p>/, address);
  }
});
