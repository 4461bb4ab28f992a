/*
 * Checks that the sandbox passes HTTP requests and web sockets on to a development server, played
 * here by a local server that echoes what it gets. The test's steps build on each other: a request
 * and a socket while the echo server runs, then a request after it has closed, and last the
 * closing of the sandbox.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { after, test } from 'node:test';
import { WebSocket, WebSocketServer } from 'ws';
import { startSandbox } from '../server.ts';

const server = createServer((request, response) => {
  // The status 201 can't be mistaken for a default 200, and the header repeats method and address
  // as they arrived.
  response.writeHead(201, { 'x-asked': `${request.method} ${request.url}` });
  request.pipe(response);
});
new WebSocketServer({ server }).on('connection', (socket, { url }) =>
  socket.on('message', (data) => socket.send(`${url} ${data}`)),
);
await once(server.listen(0, '127.0.0.1'), 'listening');
const { port } = server.address() as AddressInfo;
const sandbox = await startSandbox({ developmentOrigin: `http://127.0.0.1:${port}` });
const closeServer = () => {
  server.close();
  server.closeAllConnections();
};
// The test closes both, unless it fails.
after(() => {
  closeServer();
  return sandbox.close();
});

test('the application of the development server is served at the usual address, with its updates', async () => {
  const page = await fetch(`${sandbox.url}/a.bundle?b=1`, { method: 'POST', body: 'text' });
  assert.deepEqual(
    [page.status, page.headers.get('x-asked'), await page.text()],
    [201, 'POST /a.bundle?b=1', 'text'],
  );
  // Without the echo server's header, the answer must come from the sandbox itself.
  const flags = await fetch(`${sandbox.url}/proxy`);
  assert.equal(flags.headers.get('x-asked'), null);

  const socket = new WebSocket(`${sandbox.url}/hot`);
  await once(socket, 'open');
  socket.send('hello');
  const [answer] = await once(socket, 'message');
  assert.equal(String(answer), '/hot hello');

  // Upgraded connections survive closeAllConnections, so the socket stays open for the last step.
  closeServer();
  const early = await fetch(`${sandbox.url}/portfolio`);
  assert.equal(early.status, 503);
  assert.match(await early.text(), /http-equiv="refresh"/);

  // A restart closes the connections of open pages.
  const isDisconnected = once(socket, 'close');
  await sandbox.close();
  await isDisconnected;
});
