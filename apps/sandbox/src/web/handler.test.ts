/*
 * Requests files from a running sandbox whose web folder is a temporary directory, and checks
 * status, headers and content. The tests share this folder and run in order: the first needs it to
 * be missing, the second creates it, and the later ones add or rewrite scripts in it. The folder
 * and the sandbox are removed at the end.
 */
import assert from 'node:assert/strict';
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { brotliCompressSync } from 'node:zlib';
import { startSandbox } from '../server.ts';

const folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
const webFolder = join(folder, 'web');
const sandbox = await startSandbox({ webFolder });
after(async () => {
  await sandbox.close();
  rmSync(folder, { recursive: true });
});

const page = '<!doctype html><title>Application</title>';
/**
 * Has 2300 bytes, which is above the 1024 from which content is compressed. The page above is
 * shorter and is sent as it is.
 */
const script = 'console.log("Korvane");'.repeat(100);

test('without a build, the page says how to make one', async () => {
  const response = await fetch(sandbox.url);
  assert.equal(response.status, 503);
  assert.match(await response.text(), /npm start/);
});

test('the files of the built application are served, and no others', async () => {
  mkdirSync(join(webFolder, '_expo'), { recursive: true });
  writeFileSync(join(webFolder, 'index.html'), page);
  writeFileSync(join(webFolder, '_expo', 'entry-1a2b.js'), script);
  writeFileSync(join(folder, 'secret.txt'), 'secret');
  // The link lies inside the served folder and its target outside, so only a comparison of real
  // paths can reject it.
  symlinkSync(join(folder, 'secret.txt'), join(webFolder, 'link.txt'));

  // Each entry has an address, a status, the content and the cache rule. Addresses that name no
  // file get the page, even `/u/node.js`, but a missing script gets 404 instead of HTML.
  const answers: [string, number, string?, string?][] = [
    ['/', 200, page, 'no-store'],
    ['/portfolio/7?tab=dividends', 200, page, 'no-store'],
    ['/profile/clara.brandt', 200, page, 'no-store'],
    ['/u/node.js', 200, page, 'no-store'],
    ['/_expo/entry-1a2b.js', 200, script, 'public, max-age=31536000, immutable'],
    ['/_expo/entry-old.js', 404],
    ['/..%2fsecret.txt', 404],
    ['/link.txt', 404],
    ['/%zz', 404],
  ];
  // An entry without a cache rule expects that the header is absent.
  for (const [path, status, content, cacheControl = null] of answers) {
    const response = await fetch(sandbox.url + path);
    const text = await response.text();
    assert.deepEqual([path, response.status], [path, status]);
    assert.equal(response.headers.get('cache-control'), cacheControl);
    // Without expected content, the text is compared with itself, so just the status and header
    // count.
    assert.equal(text, content ?? text);
  }
});

test('the editor, whose page has no origin, gets its fonts', async () => {
  const response = await fetch(`${sandbox.url}/mobile-fonts/fonts/Inter-Regular.woff2`);
  assert.equal(response.headers.get('content-type'), 'font/woff2');
  assert.equal(response.headers.get('access-control-allow-origin'), '*');
});

test('files that the build has compressed are sent unchanged', async () => {
  const file = join(webFolder, '_expo', 'entry-3c4d.js');
  writeFileSync(file, script);
  // The compressed file deliberately holds other text than the script, which shows which of the
  // two was sent.
  writeFileSync(`${file}.br`, brotliCompressSync('compressed by the build'));
  const headers = { 'accept-encoding': 'br' };
  const response = await fetch(`${sandbox.url}/_expo/entry-3c4d.js`, { headers });
  assert.equal(await response.text(), 'compressed by the build');
});

test('text is compressed in a format that the browser accepts, and updated after a new build', async () => {
  const file = join(webFolder, '_expo', 'entry-1a2b.js');
  // The second content has the same file name, so a compressed copy kept from the first pass would
  // fail the comparison.
  for (const content of [script, `${script}// changed`]) {
    writeFileSync(file, content);
    for (const [accepted, encoding] of [
      ['gzip, br', 'br'],
      ['gzip', 'gzip'],
      ['identity', null],
    ] as const) {
      const headers = { 'accept-encoding': accepted };
      const response = await fetch(`${sandbox.url}/_expo/entry-1a2b.js`, { headers });
      assert.equal(response.headers.get('content-encoding'), encoding);
      // fetch has already decompressed the body here, so all three formats must give the same
      // text.
      assert.equal(await response.text(), content);
    }
  }
});
