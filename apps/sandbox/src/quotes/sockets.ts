/*
 * Sends quotes to WebSocket clients that have subscribed to listings. A quote takes one of three
 * ways: at once when someone subscribes, at once when it is published on the board, and on a timer
 * when a computed price has changed. All three end in send, which notes the value in the client's
 * subscriptions, and the timer compares against that note to avoid repeats. The HTTP server stays
 * outside and hands its upgrade requests to accept.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import {
  isListing,
  listingKey,
  type PublishedQuote,
  type QuoteBoard,
  type QuoteKey,
} from './board.ts';

const MAX_MESSAGE_BYTES = 256 * 1024;
const MAX_SUBSCRIPTIONS = 5000;
/**
 * How often changed prices are sent. Each price changes about once a second, at different times.
 */
const BEAT_MS = 250;

export interface QuoteSockets {
  accept(request: IncomingMessage, socket: Duplex, head: Buffer): void;
  drop(): void;
}

/** The subscriptions of one client, with the value that was sent last. */
type Subscriptions = Map<string, { listing: QuoteKey; value?: number }>;

export function createQuoteSockets(quotes: QuoteBoard): QuoteSockets {
  const server = new WebSocketServer({ noServer: true, maxPayload: MAX_MESSAGE_BYTES });
  const visitors = new Map<WebSocket, Subscriptions>();
  let beat: NodeJS.Timeout | undefined;

  // Every client is offered the quote, and send drops it for those without that subscription.
  quotes.listen((quote) => {
    for (const [socket, wanted] of visitors) {
      send(socket, wanted, quote);
    }
  });

  function sendChanges() {
    for (const [socket, wanted] of visitors) {
      for (const { listing, value } of wanted.values()) {
        const quote = quotes.latest(listing);
        // The value is undefined until something was sent, so a listing that gets its first price
        // later is sent then.
        if (quote && quote.value !== value) {
          send(socket, wanted, quote);
        }
      }
    }
  }

  /** The timer only runs while there are subscriptions. */
  function keepBeat() {
    const isWanted = [...visitors.values()].some(({ size }) => size > 0);
    if (!isWanted) {
      clearInterval(beat);
    }
    // A running timer is kept, so further subscriptions don't start a second one. It's set to
    // undefined after clearing, or the next subscription would keep the stopped timer.
    beat = isWanted ? (beat ?? setInterval(sendChanges, BEAT_MS)) : undefined;
  }

  server.on('connection', (socket) => {
    const wanted: Subscriptions = new Map();
    visitors.set(socket, wanted);
    socket.on('close', () => {
      visitors.delete(socket);
      keepBeat();
    });
    // The close event follows. Without this listener, an oversized message would end the process.
    socket.on('error', () => {});
    socket.on('message', (data) => {
      // Unreadable messages have no items, so they change nothing and the connection stays open.
      const { type, items } = parseMessage(String(data));
      for (const listing of items) {
        if (type === 'unsubscribe') {
          wanted.delete(listingKey(listing));
        } else if (type === 'subscribe' && wanted.size < MAX_SUBSCRIPTIONS) {
          // Replacing an existing entry forgets the value sent last. The limit is checked for each
          // item: of 6000 different listings in one message, the first 5000 are kept.
          wanted.set(listingKey(listing), { listing });
          const latest = quotes.latest(listing);
          if (latest) {
            send(socket, wanted, latest);
          }
        }
      }
      keepBeat();
    });
  });

  return {
    accept(request, socket, head) {
      // With noServer, ws doesn't emit the connection event itself. Without this call, the
      // listener above would never run.
      server.handleUpgrade(request, socket, head, (opened) => server.emit('connection', opened));
    },
    drop() {
      for (const socket of server.clients) {
        // Ends the connection without a closing handshake. The close event still follows and
        // removes the client's subscriptions.
        socket.terminate();
      }
    },
  };
}

function send(socket: WebSocket, wanted: Subscriptions, quote: PublishedQuote) {
  const subscription = wanted.get(listingKey(quote));
  if (subscription) {
    subscription.value = quote.value;
    socket.send(JSON.stringify(quote));
  }
}

function parseMessage(text: string): { type?: unknown; items: QuoteKey[] } {
  try {
    const message = JSON.parse(text);
    // Filters item by item, so one malformed listing doesn't spoil the valid ones beside it.
    const items = Array.isArray(message?.items) ? message.items.filter(isListing) : [];
    return { type: message?.type, items };
  } catch {
    return { items: [] };
  }
}
