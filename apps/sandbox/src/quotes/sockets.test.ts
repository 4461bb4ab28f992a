/*
 * Tests the quote socket with a real client against one sandbox, while the control requests set
 * the time and publish prices. The clock is put back before each test, so new prices only arise
 * when a test moves it or publishes one. Each test waits until a certain number of messages has
 * arrived and then compares the whole list, which also reveals messages that should not have been
 * sent.
 */
import assert from 'node:assert/strict';
import { once } from 'node:events';
import { after, beforeEach, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { WebSocket } from 'ws';
import { startSandbox } from '../server.ts';
import { ask, control, signIn } from '../testing/ask.ts';
import type { PublishedQuote } from './board.ts';

const APPLE = 'US0378331005';
const sandbox = await startSandbox();
after(() => sandbox.close());
// Prices don't change while the clock is stopped.
beforeEach(() => control(sandbox.url, 'reset', { now: '2026-03-04T12:00:00Z' }));
/**
 * Only the first http is replaced, which turns http into ws and https into wss.
 */
const address = `${sandbox.url.replace('http', 'ws')}/quotes/ws`;

async function connect() {
  const socket = new WebSocket(address);
  // Collects everything from the start, so that no message is lost between two calls of receive.
  const received: PublishedQuote[] = [];
  socket.on('message', (data) => received.push(JSON.parse(String(data))));
  await once(socket, 'open');
  return {
    received,
    socket,
    async receive(count: number) {
      // The count is for all messages since the connection opened, not for new ones. The listener
      // that fills the list was added first, so the list has already grown when this wait ends.
      while (received.length < count) {
        await once(socket, 'message');
      }
    },
    send(type: string, currency: string, ...isins: string[]) {
      socket.send(JSON.stringify({ type, items: isins.map((isin) => ({ isin, currency })) }));
    },
  };
}

test('subscribers get the last price, then what is published, until they unsubscribe', async () => {
  const { received, receive, send, socket } = await connect();
  const publish = (isin: string, value: number) =>
    control(sandbox.url, 'quotes', { isin, currency: 'USD', value });

  // None of these may close the connection or cause an answer. The subscription that follows on
  // the same socket proves it.
  for (const malformed of ['{', 'null', '{"type":"subscribe","items":[null,{"isin":7}]}']) {
    socket.send(malformed);
  }
  // Only the first listing has a price yet, so one message arrives. The unknown isin is subscribed
  // too and gets its first message when a price is published for it.
  send('subscribe', 'USD', APPLE, 'XX0000000001');
  await receive(1);
  // Nobody has subscribed to this one, so it must not appear in the list.
  await publish('US5949181045', 1);
  await publish('XX0000000001', 2);
  await publish(APPLE, 3);
  await receive(3);
  send('unsubscribe', 'USD', APPLE);
  // The answer shows that the former message was read as well.
  send('subscribe', 'USD', 'XX0000000001');
  // Subscribing again sends the stored price 2 once more, as the fourth message.
  await receive(4);
  await publish(APPLE, 4);
  await publish('XX0000000001', 5);
  await receive(5);

  // The wait begins before the request, because the close event could otherwise pass unnoticed.
  const dropped = once(socket, 'close');
  await control(sandbox.url, 'sockets/drop');
  await dropped;
  const [computed, ...published] = received;
  assert.ok(computed && computed.value > 10 && !Number.isNaN(Date.parse(computed.timestamp)));
  assert.deepEqual(
    published.map(({ isin, value }) => [isin, value]),
    [
      ['XX0000000001', 2],
      [APPLE, 3],
      ['XX0000000001', 2],
      ['XX0000000001', 5],
    ],
  );
});

test('prices follow the clock in every currency, but not those that were published', async () => {
  const moveTo = (time: string) => control(sandbox.url, 'clock', { now: `2026-03-04T${time}Z` });
  await control(sandbox.url, 'quotes', { isin: 'ETH', currency: 'EUR', value: 7 });
  const { received, receive, send, socket } = await connect();
  send('subscribe', 'EUR', 'BTC', 'ETH');
  send('subscribe', 'JPY', 'BTC');
  // One message for each of the three subscriptions. Each later move of the clock adds two, for
  // BTC in both currencies, while ETH stays at 7: 3, 5, 7.
  await receive(3);
  await moveTo('12:00:02');
  await receive(5);
  await moveTo('12:00:04');
  await receive(7);
  const { data } = await ask(
    sandbox.url,
    '{ getInstrument(symbol: "BTC") { lastValue(currency: "EUR") { value } } }',
  );
  // Longer than the interval in which changes are sent.
  await wait(400);
  socket.terminate();

  assert.deepEqual(received.map(({ currency, isin }) => `${isin} ${currency}`).sort(), [
    ...Array(3).fill('BTC EUR'),
    ...Array(3).fill('BTC JPY'),
    'ETH EUR',
  ]);
  const values = received.flatMap(({ currency, isin, value }) =>
    isin === 'BTC' && currency === 'EUR' ? [value] : [],
  );
  assert.ok(Math.max(...values) / Math.min(...values) < 1.01);
  // The query and the socket must agree on the price at the same moment.
  assert.deepEqual(data?.getInstrument, { lastValue: { value: values.at(-1) } });
});

test('subscriptions last over midnight, and the new day is measured against the last close', async () => {
  const moveTo = (now: string) => control(sandbox.url, 'clock', { now });
  // Midnight falls on 23:00 UTC here, so the clock moves from two seconds before it to two seconds
  // after it.
  const midnight = '2026-03-04T23:00:00Z';
  await moveTo('2026-03-04T22:59:58Z');
  const { received, receive, send, socket } = await connect();
  send('subscribe', 'EUR', 'BTC');
  await receive(1);
  const token = await signIn(sandbox.url);
  const readCloses = async () => {
    const query = `{
      days: getAggregatedDashboardIntradayPerformance(currency: "EUR", isin: "BTC") {
        eodValue { timestamp value } quote { value }
      }
    }`;
    const { data } = await ask(sandbox.url, query, token);
    assert.ok(data);
    const [day] = data.days as { eodValue: PublishedQuote; quote: PublishedQuote }[];
    assert.ok(day);
    return day;
  };
  const before = await readCloses();
  await moveTo('2026-03-04T23:00:02Z');
  // The second message arrives without a new subscription, although the day has changed.
  await receive(2);
  const after = await readCloses();
  socket.terminate();

  // ISO times are compared as text. Any time on 4 March is longer than the bare date and sorts
  // after it, so the first close must be from an earlier day.
  assert.ok(before.eodValue.timestamp < '2026-03-04' && after.eodValue.timestamp < midnight);
  assert.notEqual(after.eodValue.value, before.eodValue.value);
  // In four seconds, prices hardly change.
  assert.ok(Math.abs(after.eodValue.value / before.quote.value - 1) < 0.005);
  assert.equal(after.quote.value, received[1]?.value);
});

test('pages of other sites get no quotes', async () => {
  const socket = new WebSocket(address, { origin: 'https://example.org' });
  // The client reports a refused upgrade as an error that names the status.
  const [error] = await once(socket, 'error');
  assert.match(String(error), /403/);
});
