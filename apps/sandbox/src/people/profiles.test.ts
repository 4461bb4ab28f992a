/*
 * Starts one sandbox server on a temporary data folder and checks profiles and their pictures
 * through its API and plain HTTP. The tests share that server, and the reset before each one
 * restores the same accounts, so a test can rely on names such as clara.brandt whatever ran before
 * it. Pictures take two steps: a mutation creates an upload with an address, and a PUT to that
 * address brings the content. Several tests also list the uploads folder, because an answer of 404
 * alone wouldn't prove that a file is gone from the disk.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, faultsOf, signIn, statusOf } from '../testing/ask.ts';

/**
 * The tests compare the complete list of files in `uploads`, so the folder must belong to this run
 * alone.
 */
const dataFolder = mkdtempSync(join(tmpdir(), 'sandbox-'));
const sandbox = await startSandbox({ dataFolder });
const { url } = sandbox;
// The server is closed first, so that it no longer uses the folder when that is removed.
after(async () => {
  await sandbox.close();
  rmSync(dataFolder, { recursive: true });
});
// The promise is returned, so that a test only begins when the reset is done.
beforeEach(() => control(url, 'reset'));

/**
 * With latin1, each character becomes one byte. In UTF-8, \x89 would become two bytes, and the
 * content would no longer begin with the signature of a PNG.
 */
const picture = Buffer.from('\x89PNG\r\n\x1a\nand the rest of it', 'latin1');

/**
 * Only creates the upload. Nothing is sent until the test calls `put`, and each call sends the
 * same content to the same address again, so that tests can check missing and repeated arrivals.
 */
async function upload(token: string, content: Buffer) {
  const query = 'mutation { createFileUpload(filename: "me.png") { upload_id upload_url } }';
  const { data } = await ask(url, query, token);
  assert.ok(data);
  const { upload_id, upload_url } = data.createFileUpload as Record<
    `upload_${'id' | 'url'}`,
    string
  >;
  const put = () => fetch(upload_url, { method: 'PUT', body: new Uint8Array(content) });
  return { id: upload_id, put, url: upload_url };
}

// GraphQL runs the fields of a mutation in order, so the refused name comes before the change of
// the first name. Reading `me` afterwards shows that the second field had no effect either.
test('a change with a taken name changes nothing else', async () => {
  const token = await signIn(url, 'fresh@example.com');
  const query = `mutation {
    createProfile(payload: { username: "clara.brandt" }) { id }
    updateUser(payload: { first_name: "Clara" }) { id }
  }`;
  assert.equal(statusOf(await ask(url, query, token)), 400);
  assert.deepEqual((await ask(url, '{ me { first_name } }', token)).data?.me, {
    first_name: 'Mira',
  });
});

// The order matters: the account has no profile until `create('mira')` succeeds. After that, even
// the free and well-formed name mira2 is refused, because an account can have only one profile.
test('the onboarding creates a profile with a unique name', async () => {
  const token = await signIn(url, 'fresh@example.com');
  const create = (username: string) =>
    ask(
      url,
      `mutation { createProfile(payload: { username: "${username}" }) { username } }`,
      token,
    );
  const check = async (username: string) =>
    (await ask(url, `{ checkUsername(username: "${username}") { exists valid } }`, token)).data
      ?.checkUsername;

  assert.deepEqual((await ask(url, '{ getMyProfile { id } }', token)).data, { getMyProfile: null });
  // Names are compared without regard to case, so Clara.Brandt finds clara.brandt. In the next
  // line, the space makes the name invalid, although nobody holds it.
  assert.deepEqual(await check('Clara.Brandt'), { exists: true, valid: true });
  assert.deepEqual(await check('mira novak'), { exists: false, valid: false });
  assert.deepEqual(faultsOf(await create('Clara.Brandt')), {
    username: 'This user name is taken.',
  });
  assert.equal(statusOf(await create('mira')), undefined);
  assert.equal(statusOf(await create('mira2')), 400);
  const { data } = await ask(url, '{ getMyProfile { first_name is_public username } }', token);
  assert.deepEqual(data?.getMyProfile, { first_name: 'Mira', is_public: false, username: 'mira' });
});

/**
 * Each row is one attempt to change henrik.lund, with the expected error status, or undefined if
 * it must succeed. The owner fails only with a taken name (400), another member fails altogether
 * (403), and a moderator may change the description but not the visibility.
 */
const changes: [who: string, payload: string, status: number | undefined][] = [
  ['private', 'is_public: true', undefined],
  ['private', 'username: "clara.brandt"', 400],
  ['demo', 'is_public: true', 403],
  ['moderator', 'description: "Removed"', undefined],
  ['moderator', 'is_public: true', 403],
];

for (const [who, payload, status] of changes) {
  test(`${who} may ${status ? 'not ' : ''}set ${payload} in a private profile`, async () => {
    const token = await signIn(url, `${who}@example.com`);
    const query = `mutation {
      updateProfile(username: "henrik.lund", payload: { ${payload} }) { id }
    }`;
    assert.equal(statusOf(await ask(url, query, token)), status);
  });
}

test('a picture is uploaded once, visible to all, and deleted with the next one', async () => {
  const token = await signIn(url);
  const setAvatar = (id: string) =>
    ask(url, `mutation { uploadProfileAvatar(username: "clara.brandt", file: "${id}") }`, token);
  const first = await upload(token, picture);
  // The upload exists, but its content was not sent yet, so it can't become a picture.
  assert.deepEqual(faultsOf(await setAvatar(first.id)), { file: 'No picture has arrived.' });
  const answers = await Promise.all([first.put(), first.put()]);
  // Either of the two simultaneous requests can win, so the statuses are sorted before they are
  // compared.
  assert.deepEqual(answers.map(({ status }) => status).sort(), [204, 409]);
  assert.equal((await first.put()).status, 409);
  assert.equal((await setAvatar(first.id)).data?.uploadProfileAvatar, first.url);

  const query = `{ getProfile(username: "clara.brandt") {
    avatarThumbnails(configs: [{ width: 115, height: 115, mode: CROP }]) { url config { width } }
  } }`;
  // Asked without a token, to show that guests get the picture, too.
  const { data } = await ask(url, query);
  const avatarThumbnails = [{ config: { width: 115 }, url: first.url }];
  assert.deepEqual(data, { getProfile: { avatarThumbnails } });
  const shown = await fetch(first.url);
  assert.equal(shown.headers.get('content-type'), 'image/png');
  assert.deepEqual(Buffer.from(await shown.arrayBuffer()), picture);

  const second = await upload(token, picture);
  // The content must have arrived before the next line, or the upload would be refused as in the
  // first attempt above.
  await second.put();
  await setAvatar(second.id);
  assert.equal((await fetch(first.url)).status, 404);
  // Stored files are named by their upload id, so this shows that only the second one is left.
  assert.deepEqual(readdirSync(join(dataFolder, 'uploads')), [second.id]);
});

test('a file that is used for both pictures is kept until neither needs it', async () => {
  const token = await signIn(url);
  const { id, put, url: address } = await upload(token, picture);
  await put();
  const change = (name: string, file = '') =>
    ask(url, `mutation { ${name}(username: "clara.brandt"${file}) }`, token);
  await change('uploadProfileAvatar', `, file: "${id}"`);
  await change('uploadProfileBackground', `, file: "${id}"`);
  await change('deleteProfileAvatar');
  // The background still uses the file. Only the next deletion removes its last use, and the
  // address then answers 404.
  assert.equal((await fetch(address)).status, 200);
  await change('deleteProfileBackground');
  assert.equal((await fetch(address)).status, 404);
});

test('a file that arrives after its owner was deleted isn’t stored', async () => {
  const sent = await upload(await signIn(url), picture);
  // With this header, the server confirms the request before the body is sent. That gives the test
  // a moment at which the upload has begun but its content is still missing.
  const headers = { 'content-length': picture.length, expect: '100-continue' };
  const sending = request(sent.url, { headers, method: 'PUT' });
  // Node would otherwise hold the headers back until the body is written, and the event awaited
  // below would not come.
  sending.flushHeaders();
  await once(sending, 'continue');
  await control(url, 'reset');
  sending.end(picture);
  const [response] = await once(sending, 'response');
  // `resume` discards the body of the answer, so that the connection doesn't wait for a reader,
  // and returns the response itself.
  assert.equal(response.resume().statusCode, 404);
  assert.deepEqual(readdirSync(join(dataFolder, 'uploads')), []);
});

test('the files of a deleted account are deleted, too', async () => {
  const token = await signIn(url);
  const sent = await upload(token, picture);
  assert.equal((await sent.put()).status, 204);
  await ask(url, 'mutation { deleteUser(payload: { reason: "" }) }', token);
  assert.deepEqual(readdirSync(join(dataFolder, 'uploads')), []);
});

test('only pictures, documents and tables are accepted, and only pictures are displayed', async () => {
  const token = await signIn(url);
  // The last content is plain text and one byte longer than 20 MiB (20,971,521 bytes), so it is
  // refused for its size and not for its type.
  const cases: [Buffer, number][] = [
    [Buffer.from('%PDF-1.7'), 204],
    [Buffer.from('date;isin\n'), 204],
    [Buffer.from('MZ\0\0'), 415],
    [Buffer.alloc(20 * 1024 * 1024 + 1, 'a'), 413],
  ];
  for (const [content, status] of cases) {
    const sent = await upload(token, content);
    assert.equal((await sent.put()).status, status);
    // Reading answers 404 in each case, even for the two files that were accepted with 204.
    assert.equal((await fetch(sent.url)).status, 404);
  }
});
