import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { sendHtml } from '../http/router.ts';

const STARTING = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Korvane</title>
<meta http-equiv="refresh" content="1"><p>The development server is starting …</p>`;

/**
 * Forwards requests for the application to the development server, so that its version has the same
 * address and API as the built one.
 */
export function createDevelopment(origin: string) {
  const handOn = ({ headers, method, url }: IncomingMessage) =>
    request(origin, { headers, method, path: url });

  return {
    answer(asked: IncomingMessage, response: ServerResponse) {
      const handedOn = handOn(asked)
        .on('response', (answer) => {
          response.writeHead(answer.statusCode ?? 502, answer.headers);
          answer.pipe(response);
        })
        .on('error', () => {
          if (response.headersSent) response.destroy();
          else sendHtml(response, 503, STARTING);
        });
      asked.pipe(handedOn);
    },
    /** Forwards web sockets, through which the development server sends updates. */
    upgrade(asked: IncomingMessage, socket: Duplex, head: Buffer) {
      handOn(asked)
        .on('upgrade', ({ rawHeaders }, other, first) => {
          const headers = rawHeaders.map((text, index) => text + (index % 2 ? '\r\n' : ': '));
          socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
          socket.write(first);
          other.write(head);
          other.on('error', () => socket.destroy());
          socket.on('close', () => other.destroy());
          socket.pipe(other).pipe(socket);
        })
        .on('error', () => socket.destroy())
        .end();
    },
  };
}
