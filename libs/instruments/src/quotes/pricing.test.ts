/**
 * @jest-environment node
 * @jest-environment-options {"customExportConditions": ["node"]}
 */
import { createConnection } from './connection';
import { Pricing, type Quote } from './pricing';
import { startQuotesServer } from './testing/quotes-server';

const setUp = async () => {
  const server = await startQuotesServer();
  const pricing = new Pricing(createConnection(server.url));
  return {
    server,
    pricing,
    /** Subscribes and records the quotes that arrive, for example "A 1". */
    listen(...isins: string[]) {
      const heard: string[] = [];
      const listener = ({ isin, value }: Quote) => void heard.push(`${isin} ${value}`);
      const items = isins.map((isin) => ({ isin, currency: 'EUR' }));
      const subscribe = () => pricing.subscribe(items, listener);
      subscribe();
      return { heard, subscribe, leave: () => pricing.unsubscribe(listener) };
    },
    close() {
      pricing.pause();
      server.close();
    },
  };
};

const until = async (condition: () => boolean) => {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
};

test('subscribes once for several listeners, and unsubscribes after the last one', async () => {
  const { server, listen, pricing, close } = await setUp();
  const first = listen('A', 'B');
  const second = listen('B', 'C');
  await until(() => server.asked.length === 2);
  server.quote('B', 1);
  await until(() => second.heard.length === 1);

  const late = listen('B');
  first.leave();
  // A component whose list changes unsubscribes from all of it and subscribes again.
  second.leave();
  second.subscribe();
  await until(() => server.asked.length === 3);
  server.quote('A', 2);
  server.quote('C', 3);
  await until(() => second.heard.includes('C 3'));
  pricing.unsubscribe(() => {});
  close();

  expect(server.asked).toEqual(['connected', 'subscribe A,B,C', 'unsubscribe A']);
  expect(first.heard).toEqual(['B 1']);
  expect(late.heard).toEqual(['B 1']);
});

test('keeps the newest price, and ignores invalid messages', async () => {
  const { server, listen, close } = await setUp();
  const { heard } = listen('A', 'B');
  await until(() => server.asked.length === 2);
  for (const message of ['{', 'null', '{"isin":"A","currency":"EUR","value":null}']) {
    server.send(message);
  }
  server.quote('A', 1, 20);
  server.quote('A', 2, 19);
  server.quote('X', 3);
  server.quote('B', 4);
  await until(() => heard.includes('B 4'));
  close();
  expect(heard).toEqual(['A 1', 'B 4']);
});

test('reconnects after growing delays, and subscribes to what is still needed', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const { server, listen, close } = await setUp();
  const staying = listen('A');
  const leaving = listen('B');
  await until(() => server.asked.length === 2);

  const lostAt = Date.now();
  server.drop();
  leaving.leave();
  await until(() => server.asked.length === 5);
  const backAt = Date.now();
  server.drop();
  await until(() => server.asked.length === 8);
  const waits = [backAt - lostAt, Date.now() - backAt];
  server.quote('A', 1);
  await until(() => staying.heard.length === 1);
  close();

  const again = ['gone', 'connected', 'subscribe A'];
  expect(server.asked).toEqual(['connected', 'subscribe A,B', ...again, ...again]);
  expect(waits[0]).toBeGreaterThanOrEqual(245);
  expect(waits[1]).toBeGreaterThanOrEqual(495);
});

test('closes the connection when paused, and subscribes to everything when resumed', async () => {
  const { server, listen, pricing, close } = await setUp();
  const { heard } = listen('A');
  await until(() => server.asked.length === 2);
  server.quote('A', 1);
  await until(() => heard.length === 1);
  pricing.pause();
  await until(() => server.asked.length === 3);
  const late = listen('A', 'B');
  pricing.resume();
  await until(() => server.asked.length === 5);
  server.quote('B', 2);
  await until(() => late.heard.includes('B 2'));
  close();
  expect(server.asked.slice(2)).toEqual(['gone', 'connected', 'subscribe A,B']);
  // The price from before the pause isn't sent, because it may be out of date.
  expect(late.heard).toEqual(['B 2']);
});
