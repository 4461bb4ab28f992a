import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { isListing, type Listing, listingKey, type QuoteBoard } from './board.ts';

const MAX_MESSAGE_BYTES = 256 * 1024;
const MAX_SUBSCRIPTIONS = 5000;

export interface QuoteSockets {
  accept(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  drop(): void;
}

export function createQuoteSockets(quotes: QuoteBoard): QuoteSockets {
  const server = new WebSocketServer({ noServer: true, maxPayload: MAX_MESSAGE_BYTES });
  const subscriptions = new Map<WebSocket, Set<string>>();

  quotes.listen((quote) => {
    const message = JSON.stringify(quote);
    for (const [socket, wanted] of subscriptions) {
      if (wanted.has(listingKey(quote))) {
        socket.send(message);
      }
    }
  });

  server.on('connection', (socket) => {
    const wanted = new Set<string>();
    subscriptions.set(socket, wanted);
    socket.on('close', () => subscriptions.delete(socket));
    // The close event follows; without a listener an oversized message would end the process.
    socket.on('error', () => {});
    socket.on('message', (data) => {
      const { type, items } = parseMessage(String(data));
      for (const item of items) {
        if (type === 'unsubscribe') {
          wanted.delete(listingKey(item));
        } else if (type === 'subscribe' && wanted.size < MAX_SUBSCRIPTIONS) {
          wanted.add(listingKey(item));
          const latest = quotes.latest(item);
          if (latest) {
            socket.send(JSON.stringify(latest));
          }
        }
      }
    });
  });

  return {
    accept(request, socket, head) {
      server.handleUpgrade(request, socket, head, (opened) => server.emit('connection', opened));
    },
    drop() {
      for (const socket of server.clients) {
        socket.terminate();
      }
    },
  };
}

function parseMessage(text: string): { type?: unknown; items: Listing[] } {
  try {
    const message = JSON.parse(text);
    const items = Array.isArray(message?.items) ? message.items.filter(isListing) : [];
    return { type: message?.type, items };
  } catch {
    return { items: [] };
  }
}
