import assert from 'node:assert/strict';
import { once } from 'node:events';
import { after, test } from 'node:test';
import { WebSocket } from 'ws';
import { startSandbox } from '../server.ts';
import { control } from '../testing/ask.ts';
import type { Quote } from './board.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());
const address = `${sandbox.url.replace('http', 'ws')}/quotes/ws`;

test('subscribers get the last price, then what is published, until they unsubscribe', async () => {
  const socket = new WebSocket(address);
  const received: Quote[] = [];
  socket.on('message', (data) => received.push(JSON.parse(String(data))));
  const receive = async (count: number) => {
    while (received.length < count) {
      await once(socket, 'message');
    }
  };
  await once(socket, 'open');
  const publish = (isin: string, value: number) =>
    control(sandbox.url, 'quotes', { isin, currency: 'USD', value });
  const send = (type: string, ...isins: string[]) =>
    socket.send(JSON.stringify({ type, items: isins.map((isin) => ({ isin, currency: 'USD' })) }));

  for (const malformed of ['{', 'null', '{"type":"subscribe","items":[null,{"isin":7}]}']) {
    socket.send(malformed);
  }
  send('subscribe', 'US0378331005', 'XX0000000001');
  await receive(1);
  await publish('US5949181045', 1);
  await publish('XX0000000001', 2);
  await publish('US0378331005', 3);
  await receive(3);
  send('unsubscribe', 'US0378331005');
  // Answered with the last price, which tells that the message before it was read too.
  send('subscribe', 'XX0000000001');
  await receive(4);
  await publish('US0378331005', 4);
  await publish('XX0000000001', 5);
  await receive(5);

  const dropped = once(socket, 'close');
  await control(sandbox.url, 'sockets/drop');
  await dropped;
  const [computed, ...published] = received;
  assert.ok(computed && computed.value > 10 && !Number.isNaN(Date.parse(computed.timestamp)));
  assert.deepEqual(
    published.map(({ isin, value }) => [isin, value]),
    [
      ['XX0000000001', 2],
      ['US0378331005', 3],
      ['XX0000000001', 2],
      ['XX0000000001', 5],
    ],
  );
});

test('pages from elsewhere get no quotes', async () => {
  const socket = new WebSocket(address, { origin: 'https://example.org' });
  const [error] = await once(socket, 'error');
  assert.match(String(error), /403/);
});
