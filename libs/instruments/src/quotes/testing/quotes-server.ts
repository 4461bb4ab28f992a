import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import type { Quote } from '../pricing';

/** A local quotes service that records the messages it gets. */
export const startQuotesServer = async () => {
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  const asked: string[] = [];
  server.on('connection', (socket) => {
    asked.push('connected');
    socket.on('close', () => asked.push('gone'));
    socket.on('message', (data) => {
      const { type, items } = JSON.parse(String(data));
      asked.push(`${type} ${items.map(({ isin }: Quote) => isin)}`);
    });
  });
  await once(server, 'listening');

  const send = (message: string) => {
    for (const client of server.clients) client.send(message);
  };
  return {
    url: `ws://127.0.0.1:${(server.address() as AddressInfo).port}`,
    asked,
    send,
    quote: (isin: string, value: number, second = 0) =>
      send(JSON.stringify({ isin, currency: 'EUR', value, timestamp: new Date(second * 1000) })),
    drop() {
      for (const client of server.clients) client.terminate();
    },
    close() {
      this.drop();
      server.close();
    },
  };
};
