import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

type Treat = (request: IncomingMessage, response: ServerResponse, body: string) => void;

/** A server on this machine that treats each request with this function. */
export const startServer = async (treat: Treat) => {
  const server = createServer(async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    treat(request, response, body);
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    /** Also what is still waiting for an answer ends. */
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
};
